import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';

/** The materials that a project needs by a date. */
export interface PurchasePlan {
  id?: string;
  projectId?: string | null;
  projectName?: string | null;
  /** Its name; screens write 采购计划单 after it. */
  subjectName?: string | null;
  arrivalDate?: string | null;
  infoList?: readonly MaterialRow[] | null;
  remarks?: string | null;
  status?: number | null;
  statusText?: string | null;
  gmtCreate?: string | null;
  creatorName?: string | null;
  /** How many materials, suppliers that have quoted, and purchase orders. */
  countSize?: number | null;
  quoteAmount?: number | null;
  purchaseAmount?: number | null;
  showFinishBtn?: string | boolean | null;
  /** The service's default values travel along unread. */
  [field: string]: unknown;
}

/** The numbers on the tabs of plans and of orders; only plans have the first. */
export interface TabCounts {
  purchaseCount?: number | null;
  unHandleCount?: number | null;
  handledCount?: number | null;
}

export const getPlanCreate = (plan: PurchasePlan) =>
  post<string | null>('/contract/material/machine/share/addOrEdit/v1', plan);
export const getPlanList = (query: PageQuery) =>
  post<PageResult<PurchasePlan> | null>('/contract/material/machine/share/page/v2', query);
/** The approved plans from which something is still to be ordered. */
export const getWaitList = (query: PageQuery) =>
  post<PageResult<PurchasePlan> | null>('/contract/material/machine/share/app/awaitPage', query);
export const getPlanDetail = (params: { id: string }) =>
  post<PurchasePlan | null>('/contract/material/machine/share/get/v1', params);
export const getPlanCancel = (params: { id: string }) => get('/contract/material/machine/share/cancel', params);
export const getPlanDelete = (params: { id: string }) => get('/contract/material/machine/share/remove', params);
export const getPlanOrderApproval = (plan: PurchasePlan) =>
  post('/contract/material/machine/share/start/process/v1', plan);
export const getPlanDefaultInfo = <Info = Record<string, unknown>>(params: { id?: string; projectId?: string }) =>
  post<Info | null>('/contract/material/machine/share/getInfo/v1', params);
export const getPlanCount = (filters: object) =>
  post<TabCounts | null>('/contract/material/machine/share/count/v2', filters);
export const getPlanFinish = (params: { id: string }) => get('/contract/material/machine/share/finish', params);
