import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ProjectOption } from '~/services/Workbench/home';
import { get, post } from '~/utils/ApiClient';

type Text = string | null;
type Count = number | null;

/** A menu or action entry that the signed-in person may use; `scheme` is its permission code. */
export interface ResourceNode {
  scheme?: string | null;
  children?: ResourceNode[] | null;
}

/** A single right; the service writes it as a boolean or as text. */
export interface RightAnswer {
  hasPermission?: boolean | string | null;
}

type Figure = number | string | null;

/** One figure of a row. Amounts come in ten thousands of yuan. */
export interface FundsItem {
  title?: Text;
  funds?: Figure;
  unit?: Text;
  color?: Text;
  /** A sign that joins it to the figure before. */
  operator?: Text;
  /** What it is of the figure before, in percent. */
  ratio?: Figure;
  backgroundColor?: Text;
}

export interface DashboardBar {
  title?: string;
  count?: Figure;
  children?: { label?: string; value?: Figure; color?: string; desc?: string }[];
}

/** What a part of a card shows; which fields it has depends on the part. */
export interface SliceData {
  num?: Figure;
  /** Links behind a count and behind a report. */
  scheme?: Text;
  schema?: Text;
  detail?: readonly { name?: Text; caption?: Text }[] | null;

  total?: { totalName?: Text; totalUnit?: Text; totalNum?: Figure } | null;
  list?: readonly FundsItem[] | null;
  bars?: readonly DashboardBar[] | null;
  leftNum?: Figure;
  rightNum?: Figure;
  leftText?: Text;
  rightText?: Text;
  unit?: Text;
  hintText?: Text;

  surplusDays?: Figure;
  totalDays?: Figure;
  theoreticalCost?: Figure;
  actualCost?: Figure;
  costSaving?: Figure;
  dateExplainInt?: Count;
  capitalStatusInt?: Count;
}

export interface DashboardSlice {
  id?: string;
  code?: Text;
  title?: Text;
  data?: SliceData | null;
  children?: readonly DashboardSlice[] | null;
}

/** A card of figures that the service computes for a company or a project; `code` tells its kind. */
export interface DashboardCard {
  code: string;
  title?: Text;
  slices?: readonly DashboardSlice[] | null;
}

/** A part of a card that was chosen for the home page. */
export interface HomeModulePart {
  title?: Text;
  code?: Text;
  children?: readonly HomeModulePart[] | null;
}

/** A card that was chosen for the home page; of some cards single parts are chosen. */
export interface HomeModuleEntry {
  title?: Text;
  code: string;
  slices?: readonly HomeModulePart[] | null;
}

export interface Dashboard {
  cards?: readonly DashboardCard[] | null;
  /** The modules chosen for the home page, in their order. */
  common?: readonly HomeModuleEntry[] | null;
}

/** One road of a project's business, such as from the request for material to its payment. */
export interface BusinessFlow {
  /** "material", "labor", "machine", "lease" or "professional". */
  type: string;
  label?: Text;
  nodeCount?: Count;
  /** Nodes for which nobody is responsible. */
  personnelCount?: Count;
  billCount?: Count;
  exceptionCount?: Count;
}

export interface FlowNode {
  id: string;
  label?: Text;
  nodeType?: Text;
  /** People responsible for the node. */
  personnelCount?: Count;
  exceptionCount?: Count;
  billCount?: Count;
  billName?: Text;
  unit?: Text;
  /** Whether documents are made here; perhaps as a text. */
  hasOrder?: boolean | Text;
}

export interface FlowException {
  orderId: string;
  date?: Text;
  users?: readonly { username?: Text }[] | null;
  source?: Text;
  /** Link to the source. */
  scheme?: Text;
  /** "settlement" marks a settlement sheet. */
  businessType?: Text;
  reason?: Text;
}

export interface FlowPerson {
  userId: string;
  orgName?: Text;
  positionName?: Text;
  /** Documents that the person has made, and what they are called. */
  count?: Count;
  label?: Text;
}

type FlowQuery = { projectId?: string; type: string };

export const getTree = (params?: object, options?: { isSilent?: boolean }) =>
  get<ResourceNode[] | null>('/auth/app/resource/tree/v2', params, options);
export const getHasPermission = (params: { code: string; projectId?: string }, options?: { isSilent?: boolean }) =>
  get<RightAnswer | null>('/auth/app/resource/hasPermission', params, options);
export const getProjectList = (params: { code: string }) =>
  get<ProjectOption[] | null>('/auth/app/resource/getProjectByResCode', params);
/** Who may set up accounts and permissions. */
export const getListUserByPermission = (params: { code: string }) =>
  get<object[] | null>('/auth/companyUser/listUserByPermission', params, { isSilent: true });

/** The company's cards, or a project's. */
export const getDataCenter = (params: { projectId?: string }) =>
  get<Dashboard | null>('/auth/mobile/dashboard/cards', params);
export const editCommonList = (body: { common: readonly HomeModuleEntry[]; projectId?: string }) =>
  post('/auth/mobile/dashboard/set', body);

export const getSuperviseTabList = (params: { projectId?: string }) =>
  get<BusinessFlow[] | null>('/office/supervise3/statistic/collect', params);
export const getSuperviseTabFlowList = (params: FlowQuery) =>
  get<FlowNode[] | null>('/office/supervise3/statistic/flow', params);
export const getSuperviseTabFlowExceptionList = (query: PageQuery) =>
  post<PageResult<FlowException> | null>('/office/supervise3/statistic/flow/exception', query);
export const getFlowPersonnelList = (params: FlowQuery & { nodeType?: Text }) =>
  get<FlowPerson[] | null>('/office/supervise3/statistic/flow/personnel', params);

/** Nothing before the service has told. */
export const isGranted = (answer: RightAnswer | null | undefined) =>
  answer?.hasPermission == null ? undefined : String(answer.hasPermission) === 'true';
