import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

type Text = string | null;
type Count = number | null;
type InProject = { projectId?: string };

export interface RiskProject {
  projectId: string;
  projectName?: Text;
  /** What the risks are called. */
  type?: readonly string[] | null;
}

export interface SuperviseCard {
  /** "project" has the projects at risk. */
  code?: Text;
  slices?: readonly { data?: { riskProjectList?: readonly RiskProject[] | null } | null }[] | null;
}

/** A switch. Whatever else the service sends with it travels back. */
export interface SuperviseConfigRow {
  code: string;
  title?: Text;
  /** 1 is on. */
  state?: Count;
}

export interface SuperviseConfig {
  /** For the company's home page. */
  companyConfig?: readonly SuperviseConfigRow[] | null;
  /** For the home page of each project. */
  projectConfig?:
    | readonly { projectId: string; projectName?: Text; bizList?: readonly SuperviseConfigRow[] | null }[]
    | null;
}

export interface FlowUser {
  userId?: Text;
  avatar?: Text;
  username?: Text;
}

export interface SuperviseFigures {
  /** Flows in which something went wrong. */
  flowCount?: Count;
  /** How often something went wrong. */
  nodeCount?: Count;
  /** People who had to do with it. */
  userCount?: Count;
  flowId?: Text;
}

export interface ExceptionNode {
  /** In the history only. */
  id?: Text;
  nodeKey?: Text;
  name?: Text;
  count?: Count;
  users?: readonly FlowUser[] | null;
}

/** One bar of a chart. */
export interface Statistic {
  label?: Text;
  value?: Count;
}

export interface SupervisionToday {
  summary?: SuperviseFigures | null;
  flows?: readonly { flowId: string; name?: Text; nodes?: readonly ExceptionNode[] | null }[] | null;
}

export interface HistoryFlow {
  flowId: string;
  name?: Text;
  /** Nodes at which something went wrong. */
  count?: Count;
  statistical?: readonly Statistic[] | null;
  nodes?: readonly ExceptionNode[] | null;
}

export interface SupervisionHistory {
  summary?: SuperviseFigures | null;
  statistical?: readonly Statistic[] | null;
  flowList?: readonly HistoryFlow[] | null;
}

export interface ExceptionPerson {
  id: string;
  userId?: Text;
  userInfo?: { userName?: Text; avatar?: Text; positionNames?: readonly string[] | null } | null;
  /** Today: the nodes at which something went wrong. */
  nodes?: readonly string[] | null;
  /** In the history: how often. */
  count?: Count;
}

export interface SupervisionHistoryPerson {
  summary?: SuperviseFigures | null;
  statistical?: readonly Statistic[] | null;
  users?: readonly ExceptionPerson[] | null;
}

export interface ExceptionMessage {
  id: string;
  /** With the tags c, b, r and d for its colours. */
  message?: Text;
  /** As it is to be shown. */
  timeFormat?: Text;
}

export interface NodeMessages {
  nodeName?: Text;
  messages?: readonly ExceptionMessage[] | null;
}

/** Today's nodes are known by their names, those of the history by their own keys. */
export interface FlowNodeQuery extends InProject {
  flowId?: string | null;
  nodeKey?: string | null;
  today?: boolean;
  start?: string;
  end?: string;
}

export interface SuperviseProjectSummary {
  projectId: string;
  projectName?: string | null;
  managementType?: number | null;
  /** How many exceptions there are. */
  count?: number | null;
}

export const getCompanySupervise = () => get<readonly SuperviseCard[] | null>('/contract/supervise/company/home');
export const getSuperviseSetting = (params?: object) =>
  get<SuperviseConfig | null>('/contract/supervise/config/get/v1', params);
export const setSuperviseEdit = (row: object) => post<object | null>('/contract/supervise/config/edit/v1', row);

export const getSupervisionToday = (params: InProject) =>
  get<SupervisionToday | null>('/office/supervise2/record/today', params);
export const getSupervisionTodayPerson = (params: InProject) =>
  get<readonly ExceptionPerson[] | null>('/office/supervise2/record/todayPerson', params);
export const getSupervisionHistory = (params: InProject) =>
  get<SupervisionHistory | null>('/office/supervise2/record/history', params);
export const getSupervisionHistoryPerson = (params: InProject) =>
  get<SupervisionHistoryPerson | null>('/office/supervise2/record/historyPerson', params);
/** Despite its name it answers what went wrong at a node of the history. */
export const getSupervisionTodayFlowNode = (params: FlowNodeQuery) =>
  get<readonly NodeMessages[] | null>('/office/supervise2/record/todayFlowNode', params);
export const getSupervisionHistoryFlowNode = (query: PageQuery) =>
  post<PageResult<ExceptionMessage> | null>('/office/supervise2/record/historyFlowNode', query);
export const getSupervisionHistoryFlowNodeStatistical = (params: FlowNodeQuery) =>
  get<readonly Statistic[] | null>('/office/supervise2/record/historyFlowNodeStatistical', params);
export const getExceptionToday = (query: PageQuery) =>
  post<PageResult<ExceptionMessage> | null>('/office/supervise2/record/flowNode', query);
export const getFlowNodePerson = (params: FlowNodeQuery) =>
  get<readonly FlowUser[] | null>('/office/supervise2/record/flowNodePerson', params);
export const getSuperviseProjectSummary = () =>
  get<readonly SuperviseProjectSummary[] | null>('/office/supervise2/record/summary-project');
