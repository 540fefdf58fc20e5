import type { ApprovalFlowNode } from '~/services/Approval/approval';
import type { MaterialRow } from '~/services/Material/material';
import { getPlanDefaultInfo } from '~/services/Procurement/purchasePlan';
import { get, post } from '~/utils/ApiClient';
import type { QuoteMaterialRow, QuoteSupplier, SupplierContact } from './enquirySheet';

type List<Row> = readonly Row[] | null;

interface InProject {
  projectId?: string;
}
type ById = InProject & { id: string };

/** The quotes on a purchase order. */
export interface QuoteMatrix {
  itemList?: List<QuoteMaterialRow>;
  supplierList?: List<QuoteSupplier>;
}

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
