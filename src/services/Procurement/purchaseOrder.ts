import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';
import type { TabCounts } from './purchasePlan';

/** Freight, a discount or the like; it counts as sign × amount. */
export interface OtherFeeItem {
  /** 1 adds, -1 deducts. */
  sumSymbol?: number | string | null;
  name?: string | null;
  amount?: number | string | null;
}

/** Materials bought from one supplier, perhaps against a plan. */
export interface PurchaseOrder {
  id?: string;
  projectId?: string | null;
  projectName?: string | null;
  /** Screens write 采购单 after it. */
  name?: string | null;
  arrivalDate?: string | null;
  supplierId?: string | null;
  supplierName?: string | null;
  contactName?: string | null;
  contactPhone?: string | null;
  /** 1 专票, 2 普票, 0 无发票. */
  invoiceType?: number | string | null;
  invoiceTypeText?: string | null;
  invoiceTaxRate?: number | string | null;
  infoList?: readonly MaterialRow[] | null;
  otherFees?: readonly OtherFeeItem[] | null;
  totalPrice?: number | string | null;
  /** The materials' part of the total: sent under the first name, answered under the second. */
  materialTotalPrice?: number | string | null;
  materialTotal?: number | string | null;
  remarks?: string | null;
  /** 1 零星采购, 2 大宗采购. */
  type?: number | string | null;
  purchasePlanId?: string | null;
  purchasePlanName?: string | null;
  status?: number | null;
  countSize?: number | null;
  gmtCreate?: string | null;
  creatorName?: string | null;
  inquiryId?: string | null;
  processId?: string | null;
  reimburseProcessId?: string | null;
  applyPaymentId?: string | null;
  /** The service's default values travel along unread. */
  [field: string]: unknown;
}

export const getProcCreate = (order: PurchaseOrder) =>
  post<string | null>('/contract/material/purchase/addOrEdit', order);
export const getProcDetail = (params: { id: string }) =>
  post<PurchaseOrder | null>('/contract/material/purchase/get', params);
export const getProcList = (query: PageQuery) =>
  post<PageResult<PurchaseOrder> | null>('/contract/material/purchase/page', query);
export const getProcCount = (filters: object) => post<TabCounts | null>('/contract/material/purchase/count', filters);
export const getProcRemove = (params: { id: string }) => get('/contract/material/purchase/remove', params);
