import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';
import type { CallOrder } from './callMaterial';
import type { SupplierRecord } from './supplier';

export { addMaterialTrilateral as addNewMaterial } from './materialApply';

export interface TenderPlanMaterial {
  materialName?: string | null;
  category?: readonly { categoryName?: string | null }[] | null;
  brand?: string | null;
  specification?: string | null;
  unit?: string | null;
  quantity?: number | null;
}

/** A purchase that is published, bid for and awarded. */
export interface TenderPlan {
  planId: string;
  planName?: string | null;
  gmtCreate?: string | null;
  /** 1 bought by the company, 2 by the project. */
  planWay?: number | null;
  /** Of list rows; the detail has `statusInfo`. */
  status?: number | null;
  statusInfo?: { status?: number | null } | null;
  firstCategoryName?: string | null;
  supplier?: { supplierName?: string | null } | null;
  projects?: readonly { name?: string | null }[] | null;
  publisher?: { username?: string | null; position?: string | null } | null;
  materialListing?: { materials?: readonly TenderPlanMaterial[] | null } | null;
}

/** Which purchases of a project go through an approval; 1 is yes. */
export interface MaterialApprovalSetting {
  callMaterialApproval?: number | null;
  [setting: string]: unknown;
}

export const getPurchaseRecords = (query: PageQuery) =>
  post<PageResult<TenderPlan> | null>('/procurement/app/plan/page/v1', query);
export const getPurchaseDetails = (params: { planId: string }) =>
  get<TenderPlan | null>('/procurement/app/plan/get/v1', params);

export const commitLittleProcurementApply = (apply: object) => post('/category/app/piecemeal/apply/add/v1', apply);
export const littleMaterialList = (query: PageQuery) =>
  post<PageResult<MaterialRow> | null>('/category/material/online/page/v1', query);

export const getMaterialOrigin = (params: { projectId?: string }) =>
  post<number | string | null>('/contract/material/summary/get/origin/v1', params);
export const getMaterialApprovalSetting = (projectId: string | undefined) =>
  get<MaterialApprovalSetting | null>('/category/procurement/approval/setting/detail', { projectId });

// Call orders and piecemeal purchases share these endpoints; `source` tells them apart.
export const calledCreate = (order: object) => post<string | null>('/category/procurement/called/create', order);
export const calledUpdate = (order: object) => post<string | null>('/category/procurement/called/update', order);
export const calledUndo = (params: { id: string }) => get('/category/procurement/called/undo', params);
export const calledUndoV2 = (params: { id: string }) => get('/category/procurement/called/delete', params);
export const calledInvalid = (params: { id: string }) => get('/category/procurement/called/invalid', params);
export const getCalledList = <Row = CallOrder>(query: PageQuery) =>
  post<PageResult<Row> | null>('/category/procurement/called/list', query);
export const getWatiReceiveList = getCalledList;
export const getCalledDetail = <Order = CallOrder>(params: { id: string }) =>
  get<Order | null>('/category/procurement/called/detail', params);
export const getCalledApprovalDetail = (params: { approvalId: string }) =>
  get<CallOrder | null>('/category/procurement/called/detail/approval/id', params);
export const getCalledUserList = (params: object) => get('/category/procurement/called/user/list', params);

export const getSupplierInfo = (params: object) =>
  get<SupplierRecord | null>('/organization/app/supplier/client/get/v1', params);

export const getStatisticalBySupplier = (query: object) =>
  post('/category/procurement/receipt/v3/statistical/supplier', query);
export const getStatisticalByMaterial = (query: object) =>
  post('/category/procurement/receipt/v3/statistical/material', query);
export const receiptList = (query: PageQuery) => post('/category/procurement/receipt/v4/list', query);
export const registerReceipt = (receipt: object) => post('/category/procurement/receipt/v4/register', receipt);
