import type { PageQuery, PageResult } from '../framework/PagedListStore';
import { post } from '../utils/ApiClient';
import type { MaterialRow } from './material';

/** An invoice as reimbursements list it. */
export interface InvoiceRow {
  id: string;
  invoiceDate?: string;
  number?: string;
  /** With tax. */
  billingAmountTax?: number;
  counterPartyName?: string;
}

/** A small purchase that can be reimbursed. */
export interface PurchaseDocument {
  id: string;
  /** 1 is a purchase order, anything else a purchase registered later. */
  type?: number;
  calledDate?: string;
  purchaseAmount?: number;
  supplierName?: string;
  materialNameJoin?: string;
}

/** Cash that the person holds to pay small expenses from. */
export interface PettyCashReserve {
  id: string;
  /** What it was given for. */
  purpose?: string;
  /** Everything given so far. */
  accumulatedAmount?: number;
  /** What is left. */
  balance?: number;
}

/** A small expense that somebody on site paid in cash. */
export interface CashUseRecord {
  id: string;
  itemName?: string;
  date?: string;
  count?: string;
  price?: string;
  totalPrice?: string;
  /** 1 when it was paid from a reserve. */
  isPettyPay?: number;
}

/** An approved small purchase, whose buyer wants the money back. */
export interface PiecemealOrder {
  projectId?: string;
  projectName?: string;
  supplierId?: string;
  supplierName?: string;
  items?: readonly MaterialRow[] | null;
}

/** Functions that the company's account may have, by their codes. */
export type TenantPermission = Partial<Record<'piecemeal_create' | 'inquiry_cashProcurement', unknown>>;

export const getInvoiceList = (params: PageQuery) =>
  post<PageResult<InvoiceRow> | null>('/contract/budget/invoice/page/v5', params);
export const getPiecemealList = (params: PageQuery) =>
  post<PageResult<PurchaseDocument> | null>('/category/procurement/called/list', params);
export const getPurchaseList = (params: PageQuery) =>
  post<PageResult<PurchaseDocument> | null>('/contract/material/purchase/reimburseList', params);
export const getCashList = (params: PageQuery) =>
  post<PageResult<CashUseRecord> | null>('/contract/cashUse/page/v1', params);

export const getPettyCashSumList = (params: { attribute: number; projectId?: string }) =>
  post<readonly PettyCashReserve[] | null>('/contract/pettyCashSum/listByUserId/v1', params);

export const getTenantHasPermission = (codes: readonly (keyof TenantPermission)[]) =>
  post<TenantPermission | null>('/auth/app/resource/tenantHasPermission', { codes });
