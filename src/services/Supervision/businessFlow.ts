import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

type Text = string | null;
type Count = number | null;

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

export const getSuperviseTabList = (params: { projectId?: string }) =>
  get<BusinessFlow[] | null>('/office/supervise3/statistic/collect', params);
export const getSuperviseTabFlowList = (params: FlowQuery) =>
  get<FlowNode[] | null>('/office/supervise3/statistic/flow', params);
export const getSuperviseTabFlowExceptionList = (query: PageQuery) =>
  post<PageResult<FlowException> | null>('/office/supervise3/statistic/flow/exception', query);
export const getFlowPersonnelList = (params: FlowQuery & { nodeType?: Text }) =>
  get<FlowPerson[] | null>('/office/supervise3/statistic/flow/personnel', params);
