import type { PageQuery, PageResult } from '../framework/PagedListStore';
import { post } from '../utils/ApiClient';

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

/** Functions that the company's account may have, by their codes. */
export type TenantPermission = Partial<Record<'piecemeal_create' | 'inquiry_cashProcurement', unknown>>;

export const getInvoiceList = (params: PageQuery) =>
  post<PageResult<InvoiceRow> | null>('/contract/budget/invoice/page/v5', params);
export const getPiecemealList = (params: PageQuery) =>
  post<PageResult<PurchaseDocument> | null>('/category/procurement/called/list', params);
export const getPurchaseList = (params: PageQuery) =>
  post<PageResult<PurchaseDocument> | null>('/contract/material/purchase/reimburseList', params);

export const getTenantHasPermission = (codes: readonly (keyof TenantPermission)[]) =>
  post<TenantPermission | null>('/auth/app/resource/tenantHasPermission', { codes });
