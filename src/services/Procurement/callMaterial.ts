import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';

/** Where the goods go, and who has ordered them. */
export interface CallDefaults {
  calledDate?: string | null;
  callUserId?: string | null;
  callUserName?: string | null;
  deliveryAllAddress?: string | null;
  purchaseUnitContact?: string | null;
  purchaseUnitPhone?: string | null;
  customProjectName?: string | null;
  purchaseUnitName?: string | null;
}

export interface SupplierOrderFields extends CallDefaults {
  id?: string;
  orderId?: string;
  callOrderName?: string | null;
  projectId?: string | null;
  projectName?: string | null;
  supplierId?: string | null;
  supplierName?: string | null;
  supplierContact?: string | null;
  supplierPhone?: string | null;
  itemsList?: readonly MaterialRow[] | null;
  remark?: string | null;
  approvalId?: string | null;
  /** The day under which lists group it. */
  date?: string | null;
}

/** Asks a supplier to bring material. The first version is known by `id`, the second by `orderId`. */
export interface CallOrder extends SupplierOrderFields {
  /** 2 a call order, 1 a piecemeal purchase. */
  source?: number | null;
  approachDate?: string | null;
  approver?: readonly object[];
  status?: number | null;
  creatorName?: string | null;
  receiptOrderId?: string | null;
  materialTypeNum?: number | null;
  materialNameJoin?: string | null;
  shareUrl?: string | null;
}

type OrderKey = { orderId: string };

export const getCallDefaultValue = (params: { projectId?: string }) =>
  get<(CallDefaults & { itemList?: unknown; itemsList?: unknown }) | null>(
    '/category/procurement/calledV2/defaultValue',
    params,
  );
export const getMaterialCall = (order: CallOrder) =>
  post<string | null>('/category/procurement/calledV2/create', order);
export const getMaterialCallUpdate = (order: CallOrder) =>
  post<string | null>('/category/procurement/calledV2/update', order);
export const getProcurementCalledList = (query: PageQuery) =>
  post<PageResult<CallOrder> | null>('/category/procurement/calledV2/page', query);
export const getProcurementCalledDetail = (params: OrderKey) =>
  get<CallOrder | null>('/category/procurement/calledV2/getCalledOrder', params);
export const getProcurementCalledDelete = (params: OrderKey) => get('/category/procurement/calledV2/delete', params);
