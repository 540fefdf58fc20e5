import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';
import { getMaterialApplyMaterialPage } from './materialApply';
import {
  calledCreate,
  calledUndoV2,
  calledUpdate,
  getCalledDetail,
  getCalledList,
  type MaterialApprovalSetting,
} from './procurement';

type Figure = number | string | null;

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

/** One material of a project. */
export interface MaterialQuery {
  supplierMaterial?: string | null;
  projectId?: string;
}

export interface WaitInfo {
  supplierMaterial?: string | null;
  materialName?: string | null;
  specification?: string | null;
  unitName?: string | null;
  waitPurchaseCount?: Figure;
  purchaseCount?: Figure;
  appliedCount?: Figure;
}

export interface PurchasedInfo {
  materialName?: string | null;
  specification?: string | null;
  count?: Figure;
  unitName?: string | null;
}

/** A quantity that won't be bought after all. */
export interface AbortRecord {
  quantity?: Figure;
  unitName?: string | null;
  gmtCreate?: string | null;
  userName?: string | null;
  remark?: string | null;
}

export interface AbortDetail extends Omit<PurchasedInfo, 'count'> {
  quantity?: Figure;
  list?: readonly AbortRecord[] | null;
}

export interface NewAbort extends MaterialQuery, AbortRecord {
  materialName?: string | null;
  specification?: string | null;
  purchaseCount?: Figure;
}

type MaterialPage = PageResult<MaterialRow> | null;

export const todoMaterialList = (query: PageQuery) =>
  post<MaterialPage>('/contract/purchase/piecemeal/waitPurchase/v2', query);
export const getProcurementedList = getMaterialApplyMaterialPage;
export const getProcurementedListV2 = (query: PageQuery) =>
  post<MaterialPage>('/contract/apply/material/item/pages/v2', query);
export const waitPurchasePageHeader = (query: object) =>
  post<object | null>('/contract/purchase/piecemeal/waitPurchasePageHeader/v1', query);
export const getWaitDetailInfo = (query: MaterialQuery) =>
  post<WaitInfo | null>('/contract/app/apply/material/applyMaterialDetail/v1', query);
export const getProcurementedDetail = (query: MaterialQuery) =>
  post<PurchasedInfo | null>('/contract/purchase/piecemeal/piecemealUnionContractDetail/v1', query);
export const appliedList = (query: PageQuery) =>
  post<MaterialPage>('/contract/app/apply/material/applyRecordPage/v1', query);
export const contractApprovalList = (query: PageQuery) => post('/contract/budget/material/countAssort/page/v1', query);
export const getShareId = (params: { ids: readonly string[] }) =>
  post<string | null>('/contract/apply/material/share/v1', params);

export const abortList = (query: PageQuery) => post<MaterialPage>('/contract/applyMaterialAbort/page/v1', query);
export const getProcurementAbortDetail = (query: MaterialQuery) =>
  post<AbortDetail | null>('/contract/applyMaterialAbort/detail/v1', query);
export const addAbort = (abort: NewAbort) => post('/contract/applyMaterialAbort/add/v1', abort);
export const addListAbort = (params: { ids: readonly string[]; projectId?: string }) =>
  post('/contract/apply/material/cancelPurchase/v1', params);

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
export const getApprovalSetting = (params: { projectId?: string }) =>
  post<MaterialApprovalSetting | null>('/category/procurement/approval/setting/detail', params);
