import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';
import type { CallOrder } from './callMaterial';

/** A few materials bought on the spot and registered afterwards. */
export interface PiecemealPurchase {
  id?: string;
  projectId?: string | null;
  projectName?: string | null;
  supplierId?: string | null;
  supplierName?: string | null;
  contactUser?: string | null;
  contactPhone?: string | null;
  /** 0 in cash, 1 by an account; `receiveSetting` is sent with the same value. */
  settlementMethod?: number | null;
  settlementMethodText?: string | null;
  receiveSetting?: number | null;
  approachDate?: string | null;
  remark?: string | null;
  source?: number | null;
  itemsList?: readonly MaterialRow[] | null;
  /** 1 while it may be changed or cancelled. */
  status?: number | null;
  calledDate?: string | null;
  purchaseAmount?: number | null;
  creatorName?: string | null;
  materialTypeNum?: number | null;
  materialNameJoin?: string | null;
}

/** Which purchases of a project go through an approval; 1 is yes. */
export interface MaterialApprovalSetting {
  callMaterialApproval?: number | null;
  [setting: string]: unknown;
}

export const littleMaterialList = (query: PageQuery) =>
  post<PageResult<MaterialRow> | null>('/category/material/online/page/v1', query);

export const getMaterialApprovalSetting = (projectId: string | undefined) =>
  get<MaterialApprovalSetting | null>('/category/procurement/approval/setting/detail', { projectId });
export const getApprovalSetting = (params: { projectId?: string }) =>
  post<MaterialApprovalSetting | null>('/category/procurement/approval/setting/detail', params);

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

export const purchaseList = getCalledList<PiecemealPurchase>;
export const purchasesList = (query: PageQuery) => post('/contract/purchase/piecemeal/purchasePage/v1', query);
export const getExistReceipt = (query: object) => get('/category/procurement/waiting/receipt/exist/receipt', query);
export const submitRegisterMaterial = calledCreate;
export const updateRegisterMaterial = calledUpdate;
export const getCashProcurementDetail = getCalledDetail<PiecemealPurchase>;
export const deleteProcurement = calledUndoV2;
export const getMaterialPrice = (query: object) => post('/contract/app/purchase/piecemeal/purchasePrice/v1', query);

export const getChannel = (projectId: string | undefined) =>
  post<string | boolean | null>('/contract/purchase/piecemeal/applyChannel/v1', { projectId }, { isSilent: true });
export const getPurchaseUsers = (params: { projectId?: string }) =>
  post<readonly { purchaser?: string | null }[] | null>('/contract/purchase/piecemeal/purchaseUsers/v1', params);
