import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ApprovalFlowNode } from '~/services/Approval/approval';
import type { MaterialRow } from '~/services/Material/material';
import type { OtherFeeItem, PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { getPlanDefaultInfo } from '~/services/Procurement/purchasePlan';
import { get, post } from '~/utils/ApiClient';

type Figure = number | string | null;
/** 1 or "1" for yes. */
type Flag = number | string | null;
type List<Row> = readonly Row[] | null;

interface InProject {
  projectId?: string;
}
type ById = InProject & { id: string };

interface SupplierContact {
  supplierName?: string | null;
  contactName?: string | null;
  contactPhone?: string | null;
}

// Inquiry by category

export interface InquirySubject {
  inquirySubjectId: string;
  inquirySubjectName?: string | null;
  /** How many materials it holds. */
  countSize?: number | null;
}

export interface InquirySubjectGroup {
  /** 3 待询价, 4 已询价, 1 不可询价. */
  type?: number | null;
  listVO?: List<InquirySubject>;
}

export interface InquiryMaterial {
  supplierMaterial: string;
  name?: string | null;
  specificationType?: string | null;
  unit?: string | null;
  inquiryConsumption?: Figure;
  remarks?: string | null;
  /** 1 and 2 wait to be confirmed, 3 and 4 are confirmed. */
  inquiryStatus?: number | null;
}

export interface InquiryCategoryNode {
  id: string;
  title?: string | null;
  /** Goes back as `number` when materials are moved here. */
  description?: string | null;
  child?: List<InquiryCategoryNode>;
  /** Kept on the device. */
  isOpen?: boolean;
  parentItem?: InquiryCategoryNode;
}

type BySubject = InProject & { inquirySubjectId: string };

export interface MaterialMove extends BySubject {
  supplierMaterialList: readonly string[];
  inquirySubjectName?: string | null;
  number?: string | null;
}

export const getInquiryList = (params: InProject) =>
  post<List<InquirySubjectGroup>>('/contract/material/machine/inquiry/subject/list/v2', params);
export const getInquiryDetail = (params: BySubject) =>
  post<List<InquiryMaterial>>('/contract/material/machine/list/v3', params);
export const getConfirmCategorys = (params: InProject) =>
  post<List<InquirySubject>>('/contract/material/machine/inquiry/subject/list/v1', params);
export const getConfirmMaterials = getInquiryDetail;
export const getNoCategoryMaterials = (params: InProject) =>
  post<List<InquiryMaterial>>('/contract/material/machine/inquiry/list/v1', params);
export const getSelectCategorys = (params: { parentId: number | string }) =>
  post<List<InquiryCategoryNode>>('/category/tree/v1', params);
export const subMaterialCategory = (move: MaterialMove) => post('/contract/material/machine/batch/move/v4', move);
export const postMaterialInfo = (material: InProject & InquiryMaterial & { inquirySubjectName?: string | null }) =>
  post('/contract/material/machine/inquiry/update/v1', material);
export const updateInquiry = (params: BySubject & { inquiryStatus: number }) =>
  post('/contract/material/machine/inquiry/update/status/v1', params);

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

/** The quotes on a purchase order. */
export interface QuoteMatrix {
  itemList?: List<QuoteMaterialRow>;
  supplierList?: List<QuoteSupplier>;
}

/** The quotes on an enquiry sheet. */
export interface QuoteComparison extends Pick<EnquirySheet, 'name' | 'status'> {
  infoList?: List<QuoteMaterialRow>;
  supplierList?: List<QuoteSupplier>;
}

// Quotes on purchase orders

/** A purchase order as it is put out for quotes. */
export interface PurchaseOrderEnquiry {
  id: string;
  subjectName?: string | null;
  confirmDate?: string | null;
  /** 1 for a piecemeal order. */
  isSporadic?: number | null;
  /** How many suppliers have quoted, and how many materials it has. */
  quoteAmount?: number | null;
  countSize?: number | null;
  /** 1 审批中, 2 已驳回, 3 审批通过, 4 已指定. */
  quoteAuditStatus?: number | null;
  /** 0 until it has been shared. */
  isShare?: number | null;
}

export interface ShareInfo {
  shareList?: List<{ shareTime?: string | null }>;
  quoteAuditStatus?: number | null;
}

/** One supplier's quote on a purchase order. */
export interface OrderQuote extends SupplierContact {
  remarks?: string | null;
  itemList?: List<MaterialRow>;
}

/** The quotes that were taken from one supplier (定价单). */
export interface PricingSheet {
  id: string;
  /** Tells apart the sheets of an order. */
  supplierItemIds?: string | null;
  supplierName?: string | null;
  /** None or 0 while open, 1 审批中, 2 已驳回, 3 已通过, 4 已指定. */
  status?: number | null;
  processId?: string | null;
  itemList?: List<MaterialRow>;
}

export interface PricingSheetEntry {
  processId: string;
  fixedName?: string | null;
  subjectName?: string | null;
  supplierName?: string | null;
  approvalTime?: string | null;
}

export interface PricingSheetDetail extends OrderQuote {
  purchaseOrderId?: string | null;
  purchaseInfo?: Partial<
    Record<
      'purchaseCompany' | 'purchaseContactName' | 'purchaseContactPhone' | 'projectName' | 'deliveryAddress',
      string | null
    >
  > | null;
}

type ByOrder = InProject & { purchaseOrderId: string };
type NamedProject = InProject & { projectName?: string };

export type OrderQuoteQuery = ById & { purchaseOrderId?: string; isEdit: boolean };
export type SentOrderQuote = OrderQuote & NamedProject & { id?: string; purchaseOrderId?: string };
export type PricingApproval = ByOrder & NamedProject & { id: string; approver: readonly ApprovalFlowNode[] };
/** Names a pricing sheet by its lines. */
export type PricingRemoval = NamedProject & { ids: readonly MaterialRow['id'][] };

export const getEnquiryDateList = (params: InProject) =>
  post<List<PurchaseOrderEnquiry>>('/contract/material/machine/share/dateList/v1', params);
export const getMachineShareList = (params: ById) =>
  post<(SupplierContact & { infoList?: List<MaterialRow> }) | null>('/contract/material/machine/share/get/v1', params);
export const getQuoteList = (params: ByOrder) => post<QuoteMatrix | null>('/contract/app/quote/itemList/v1', params);
export const getAddQuoteList = (quote: SentOrderQuote) => post('/contract/app/quote/add/v1', quote);
export const getQuoteInfoList = (params: OrderQuoteQuery) =>
  get<OrderQuote | null>('/contract/app/quote/get/v1', params);
export const getConfirmAppoint = (params: ByOrder & Pick<QuoteMatrix, 'itemList'>) =>
  post('/contract/app/quote/confirmAppoint/v1', params);
export const getFixedQuote = (params: ByOrder) => post<List<PricingSheet>>('/contract/app/quote/fixed/get/v1', params);
export const getQuoteApproval = (params: PricingApproval) => post('/contract/app/quote/startApproval/v1', params);
export const getRemoveQuote = (params: PricingRemoval) => post('/contract/app/quote/fixed/remove/v1', params);
export const getProcurementEnquiryDetail = (params: { shareId: string }) =>
  post<List<MaterialRow>>('/contract/material/machine/procure/list/v1', params);
export const getShareInfo = (params: ById) => getPlanDefaultInfo<ShareInfo>(params);
export const getQuoteFixedList = (params: InProject) =>
  post<List<PricingSheetEntry>>('/contract/app/quote/fixed/supplier/list/v1', params);
export const getQuoteFixedDetail = (params: InProject & { processId: string }) =>
  post<PricingSheetDetail | null>('/contract/app/quote/fixed/process/get/v1', params);
/** Records one share of a purchase order. */
export const getMachineShare = (params: { id: string }) => get('/contract/material/machine/share/v1', params);

// Enquiry sheets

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
