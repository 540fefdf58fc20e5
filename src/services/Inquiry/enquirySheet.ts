import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import type { OtherFeeItem, PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { get, post } from '~/utils/ApiClient';

type Figure = number | string | null;
/** 1 or "1" for yes. */
type Flag = number | string | null;
type List<Row> = readonly Row[] | null;

interface InProject {
  projectId?: string;
}
type ById = InProject & { id: string };

export interface SupplierContact {
  supplierName?: string | null;
  contactName?: string | null;
  contactPhone?: string | null;
}

// Quotes side by side, on a purchase order or an enquiry sheet

/** One supplier's price for one material. */
export interface QuoteLine {
  id?: string | null;
  supplierMaterial?: string | null;
  quotePrice?: Figure;
  /** The lowest price for the material, and how far this one lies above it. */
  minPrice?: Figure;
  diffPrice?: Figure;
  isAppoint?: Flag;
  /** The price has been changed. */
  isEdit?: Flag;
  /** Ticked on the device. */
  isSelect?: boolean;
}

export interface QuoteMaterialRow extends MaterialRow {
  /** On a purchase order that of its pricing sheet; on an enquiry sheet 1 once it has been purchased. */
  status?: Figure;
  /** A supplier has been appointed for it. */
  isAppoint?: Flag;
  /** In the order of the suppliers. */
  quoteList?: List<QuoteLine | null>;
}

export interface QuoteSupplier {
  /** Of the supplier's quote. */
  id: string;
  supplierName?: string | null;
  /** 2 for a quote entered offline. */
  source?: Figure;
  totalPrice?: Figure;
  /** These only on enquiry sheets. */
  gmtModified?: string | null;
  otherFees?: List<OtherFeeItem>;
  invoiceType?: Figure;
  invoiceTaxRate?: Figure;
}

/** The quotes on an enquiry sheet. */
export interface QuoteComparison extends Pick<EnquirySheet, 'name' | 'status'> {
  infoList?: List<QuoteMaterialRow>;
  supplierList?: List<QuoteSupplier>;
}

/** Asks suppliers for the prices of some materials. */
export interface EnquirySheet extends SupplierContact {
  id?: string;
  projectId?: string | null;
  projectName?: string | null;
  /** Screens write 询价单 after it. */
  name?: string | null;
  /** 0 待询价, 1 询价中, 2 已完成. */
  status?: number | null;
  arrivalDate?: string | null;
  supplierId?: string | null;
  infoList?: List<MaterialRow>;
  needRemarks?: string | null;
  purchasePlanId?: string | null;
  purchasePlanName?: string | null;
  gmtCreate?: string | null;
  /** In lists: how many materials, suppliers that have quoted, and purchase orders. */
  materialCount?: number | null;
  quoteAmount?: number | null;
  purchaseCount?: number | null;
}

/** One supplier's quote on an enquiry sheet. */
export interface SupplierQuote
  extends SupplierContact,
    Pick<EnquirySheet, 'id' | 'projectId' | 'projectName' | 'arrivalDate' | 'infoList' | 'needRemarks'>,
    Pick<QuoteSupplier, 'totalPrice' | 'otherFees' | 'invoiceType' | 'invoiceTaxRate'> {
  /** The enquiry sheet. */
  purchaseOrderId?: string | null;
  remarks?: string | null;
}

export interface EnquiryCounts {
  toCount?: number | null;
  inCount?: number | null;
  completeCount?: number | null;
}

export interface ComparisonQuery extends ById {
  /** Shows it as it led to this purchase order. */
  purchaseId?: string;
  /** 0 leaves out the materials that have a supplier. */
  isAppointDisplay?: 0 | 1;
}

export type QuoteAppointment = { id: string; itemIds: readonly QuoteLine['supplierMaterial'][] };

export const getInquirySheetShare = (query: PageQuery) =>
  post<PageResult<EnquirySheet> | null>('/contract/app/inquirySheet/v1/page', query);
export const getEnquiryDetail = (params: ById) => get<EnquirySheet | null>('/contract/app/inquirySheet/v1/get', params);
export const getEnquiryPurchaseList = (params: ById) =>
  get<List<PurchaseOrder>>('/contract/app/supplierQuote/v4/purchase/list', params);
export const getDefaultInfo = (params: InProject) =>
  get<EnquirySheet | null>('/contract/app/inquirySheet/v1/getDefault', params);
/** Changes the sheet when it has an id. */
export const getEnquiryCreate = (sheet: EnquirySheet) =>
  post<EnquirySheet | null>('/contract/app/inquirySheet/v1/add', sheet);
export const getEnquiryShareId = (params: { id: string }) =>
  post<string | null>('/contract/app/inquirySheet/v1/share', params);
export const getEnquiryCompare = (params: ComparisonQuery) =>
  post<QuoteComparison | null>('/contract/app/supplierQuote/v4/compare', params);
export const getQuoteDetail = (params: ById) => get<SupplierQuote | null>('/contract/app/supplierQuote/v4/get', params);
export const getQuoteCreate = (quote: SupplierQuote) => post('/contract/app/supplierQuote/v4/add', quote);
export const getPurchaseList = getEnquiryPurchaseList;
export const getAppointId = (params: QuoteAppointment) =>
  post<string | null>('/contract/app/supplierQuote/v4/appoint', params);
/** An appointed quote, as the purchase order that follows from it. */
export const getAppointInfo = (params: { id: string }) =>
  get<PurchaseOrder | null>('/contract/app/supplierQuote/v4/appoint/get', params);
export const getEnquiryDelete = (params: { id: string }) => post('/contract/app/inquirySheet/v1/remove', params);
export const getTotalCount = (params: InProject & { name?: string }) =>
  post<EnquiryCounts | null>('/contract/inquirySheet/v1/count', params);
export const getEnquiryDone = (params: ById) => post('/contract/app/inquirySheet/v1/complete', params);
