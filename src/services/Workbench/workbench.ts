import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';
import type { EntranceItem } from './home';

/** The kinds of common entries. */
export const AllCommons = Object.freeze({ Approval: 'approval', Company: 'company', Project: 'project' } as const);

export type CommonKind = (typeof AllCommons)[keyof typeof AllCommons];

/** The service titles and fills its groups in two ways. */
export interface EntranceGroup {
  label?: string | null;
  name?: string | null;
  list?: readonly EntranceItem[] | null;
  children?: readonly EntranceItem[] | null;
}

export interface HealthProjectRecord {
  projectId: string;
  projectName?: string | null;
  managementType?: number | string | null;
  /** 1 directly managed, 2 joint, 3 completed. */
  proType?: number | null;
  /** 1 优秀, 2 良好, 3 危险. */
  capitalStatusInt?: number | null;
  projectCapitalStatus?: string | null;
  /** 1 正常, 2 有风险, 3 延期. */
  dateExplainInt?: number | null;
  projectDateExplain?: string | null;
}

export interface HealthProjects {
  allProjectDCVOs?: HealthProjectRecord[] | null;
}

type Figure = number | string | null;
type Figures = Readonly<Record<string, Figure | undefined>>;

/** Money is in ten thousands of yuan, ratios are fractions. */
export interface ProjectSummary {
  capital?: Figures | null;
  funds?: Figures | null;
  income?: Figures | null;
  cost?: Figures | null;
  owned?: {
    ownedEngineeringFunds?: Figure;
    unpaidSettlementFunds?: Figure;
    ownedInvoiceFunds?: Figure;
    otherOwnedFunds?: Figure;
    otherOwnedList?: readonly { subjectName?: string | null; amount?: Figure }[] | null;
  } | null;
  /** What was paid by kind of cost. */
  distribute?: { data?: readonly { name?: string | null; value?: Figure }[] | null; totalPayment?: Figure } | null;
}

export interface ExceptionCountRecord {
  attribute?: string | null;
  name?: string | null;
  countInt?: number | null;
}

export interface ExceptionCounts {
  listVO?: ExceptionCountRecord[] | null;
}

export interface FootprintRecord {
  id: string;
  gmtCreate?: string | number | null;
  message?: string | null;
  businessTypeName?: string | null;
}

type InProject = { projectId?: string };

export const getListByCompany = () => get<HealthProjects | null>('/contract/app/cost/workBench/listByCompany/v1');
export const getListByUser = () => get<HealthProjects | null>('/contract/app/cost/workBench/listByUser/v1');
export const getWorkbenchDirect = (params: InProject) =>
  get<ProjectSummary | null>('/contract/app/Workbench/direct/get/v1', params);
export const getWorkbenchAssociate = (params: InProject) =>
  get<ProjectSummary | null>('/contract/app/Workbench/associate/get/v1', params);
export const getWorkbenchException = (params: InProject) =>
  get<ExceptionCounts | null>('/organization/app/exception/count/listProjectNoType/v1', params);
export const getListFootprint = (query: PageQuery) =>
  post<PageResult<FootprintRecord> | null>('/message/company/operation/page', query);
export const getEntranceList = (params?: InProject) =>
  get<EntranceGroup[] | null>('/auth/app/resource/entrance/list', params);
export const getQuickEntranceList = (params?: object) =>
  get<EntranceItem[] | null>('/auth/app/resource/quickEntrance', params);
export const getApprovalEntranceList = () => get<EntranceGroup[] | null>('/auth/back/approval/auth/tree');
export const getEditCommonEntrance = (body: InProject & { list: string[] }) =>
  post<object | null>('/auth/app/resource/entrance/edit/v2', body);
