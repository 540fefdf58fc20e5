import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { getCalledList } from '~/services/Procurement/piecemeal';
import { post } from '~/utils/ApiClient';
import type { CashUseRecord } from './pettyCash';

/** An invoice as reimbursements list it. */
export interface InvoiceRow {
  id: string;
  invoiceDate?: string | null;
  number?: string | null;
  /** With tax. */
  billingAmountTax?: number | null;
  counterPartyName?: string | null;
}

/** A small purchase that can be reimbursed. */
export interface PurchaseDocument {
  id: string;
  /** 1 is a purchase order, anything else a purchase registered later. */
  type?: number | null;
  calledDate?: string | null;
  purchaseAmount?: number | null;
  supplierName?: string | null;
  materialNameJoin?: string | null;
}

/** An approved small purchase, whose buyer wants the money back. */
export interface PiecemealOrder {
  projectId?: string;
  projectName?: string;
  supplierId?: string;
  supplierName?: string;
  contactUser?: string | null;
  contactPhone?: string | null;
  arrivalDate?: string | null;
  settlementMethodText?: string | null;
  remark?: string | null;
  items?: readonly MaterialRow[] | null;
}

/** Functions that the company's account may have, by their codes. */
export type TenantPermission = Partial<Record<'piecemeal_create' | 'inquiry_cashProcurement', unknown>>;

export const getInvoiceList = (params: PageQuery) =>
  post<PageResult<InvoiceRow> | null>('/contract/budget/invoice/page/v5', params);
export const getPiecemealList = getCalledList<PurchaseDocument>;
export const getPurchaseList = (params: PageQuery) =>
  post<PageResult<PurchaseDocument> | null>('/contract/material/purchase/reimburseList', params);
export const getCashList = (params: PageQuery) =>
  post<PageResult<CashUseRecord> | null>('/contract/cashUse/page/v1', params);

export const getTenantHasPermission = (codes: readonly (keyof TenantPermission)[]) =>
  post<TenantPermission | null>('/auth/app/resource/tenantHasPermission', { codes });
