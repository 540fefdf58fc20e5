import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { post } from '~/utils/ApiClient';

type Figure = number | string | null;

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
export const getApplyMaterialsPage = (query: PageQuery) =>
  post<MaterialPage>('/contract/apply/material/applyMaterialsPage/v1', query);
export const getMaterialApplyMaterialPage = (query: PageQuery) =>
  post<MaterialPage>('/contract/apply/material/item/pages/v1', query);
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
export const getShareId = (params: { ids: readonly string[] }) =>
  post<string | null>('/contract/apply/material/share/v1', params);

export const abortList = (query: PageQuery) => post<MaterialPage>('/contract/applyMaterialAbort/page/v1', query);
export const getProcurementAbortDetail = (query: MaterialQuery) =>
  post<AbortDetail | null>('/contract/applyMaterialAbort/detail/v1', query);
export const addAbort = (abort: NewAbort) => post('/contract/applyMaterialAbort/add/v1', abort);
export const addListAbort = (params: { ids: readonly string[]; projectId?: string }) =>
  post('/contract/apply/material/cancelPurchase/v1', params);
