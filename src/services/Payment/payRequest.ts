import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ApprovalFlowNode } from '~/services/Approval/approval';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

// Requests of the second version; those of the first are in `paymentRequest.ts`.

/** Yuan; what was typed travels as text. */
type Amount = number | string | null;
type Text = string | null;
type List<Row> = readonly Row[] | null;

/** The `contractId` of a request that is deliberately under no contract. */
export const NO_CONTRACT = '无';

export type LinkedSettlement = { id: string; name?: Text; settlementAmount?: Amount; applicableAmount?: Amount };
export type LinkedInvoice = {
  id: string;
  counterPartyName?: Text;
  billingAmountTax?: Amount;
  taxAmount?: Amount;
  invoiceDate?: Text;
};
export type LinkedPurchase = { id: string; name?: Text; totalPrice?: Amount; gmtCreate?: Text };

/** A labour team or a subcontract project. */
export interface PayChoice {
  id: string;
  name?: Text;
}

/** Saved first, and submitted for approval later. */
export interface PayRequest {
  id?: string;
  version?: Text;
  type?: number | null;
  typeText?: Text;
  /** Screens write 付款申请单 after it. */
  name?: Text;
  applyDate?: Text;
  applyUser?: Text;
  applyUserName?: Text;
  avatar?: Text;
  supplierId?: Text;
  supplierName?: Text;
  teamId?: Text;
  teamName?: Text;
  subpackageId?: Text;
  subpackageName?: Text;
  contractId?: Text;
  contractName?: Text;
  relateSettlement?: List<LinkedSettlement>;
  relateInvoice?: List<LinkedInvoice>;
  relatePurchase?: List<LinkedPurchase>;
  applyAmount?: Amount;
  isAdvanceDeduction?: number | null;
  advanceDeductionAmount?: Amount;
  actualAmount?: Amount;
  /** What is left to deduct of the advances to this payee under this contract. */
  advanceAmount?: Amount;
  expectedPaymentMethod?: number | null;
  costCategory?: number | null;
  costCategoryInfo?: List<CostCategoryLine>;
  accessories?: List<UploadedFile>;
  projectId?: Text;
  projectName?: Text;
  creatorName?: Text;
  gmtCreate?: Text;
  /** 0 saved, 1 in approval, 2 rejected, 3 approved, 4 being paid, 5 paid. */
  auditStatus?: number | null;
  processId?: Text;
  isCanEditDelete?: number | null;
}

export interface PayRequestDays {
  groupDate: List<{ date?: Text; count?: number | null }>;
}

export interface PayContract {
  id: string;
  contractCategoryName?: Text;
  signDate?: Text;
}

export interface PayContractSummary {
  contractAmount?: Amount;
  accumulateSettlementAmount?: Amount;
  /** For tax refunds: the refunds applied for. */
  accumulateApplyAmount?: Amount;
  accumulatePaymentAmount?: Amount;
  /** A fraction of 1. */
  paymentRatio?: Amount;
  accumulateInvoiceAmount?: Amount;
  specialInvoiceAmount?: Amount;
  specialInvoiceTaxAmount?: Amount;
}

/** Who is paid, under which contract; each endpoint takes its part of it. */
export interface PayScope {
  projectId?: string;
  supplierId?: string;
  teamId?: string;
  subpackageId?: string;
  contractId?: string;
  /** The request being changed, to which what it has taken is still open. */
  applyId?: string;
}

export type PayContractQuery = Pick<PayScope, 'projectId' | 'subpackageId' | 'teamId'> & { partyBId?: string };
export type PaySummaryQuery = Omit<PayScope, 'applyId'> & { type?: number; id?: string };
export type PayPurchaseQuery = Pick<PayScope, 'projectId' | 'supplierId'> & { applyPaymentId?: string };

export interface PayApprovalStart {
  id: string;
  projectId?: string;
  projectName?: string;
  approver: readonly ApprovalFlowNode[];
}

type InProject = { projectId?: string };

export const getInvoiceConfig = (query: InProject) =>
  get<number | string | null>('/contract/applyPayment/v2/invoiceConfig', query);
export const getDefault = (query: InProject & { type: number }) =>
  post<PayRequest | null>('/contract/applyPayment/v2/getDefault', query);
export const getSupplierContractSummary = (query: PaySummaryQuery) =>
  post<PayContractSummary | null>('/contract/applyPayment/v2/supplierContract/summary', query);
export const getPatContractList = <Contract = PayContract>(query: PayContractQuery) =>
  post<List<Contract>>('/contract/budget/v2/biz/simple/list/v1', query);
export const getPayInvoiceList = (query: PayScope) =>
  post<List<LinkedInvoice>>('/contract/budget/invoice/v2/biz/simple/list', query);
export const getSettlementContract = (query: PayScope) =>
  post<List<LinkedSettlement>>('/contract/settlementContract/unUsedList/v1', query);
export const getPayPurchaseList = (query: PayPurchaseQuery) =>
  post<List<LinkedPurchase>>('/contract/material/purchase/applyList', query);
export const getPayTeamList = (query: InProject) => get<List<PayChoice>>('/worker/labor/v2/team/listByProject', query);
export const getSubpackageList = (query: InProject & { subjectTypes: readonly number[] }) =>
  post<List<PayChoice>>('/contract/cost/subject/listSubjectTypes/v1', query);
export const getAdvanceAmount = (query: PayScope) => post<Amount>('/contract/app/applyPayment/v2/advanceAmount', query);

export const applyPaymentList = (query: PageQuery) =>
  post<(PageResult<PayRequest> & Partial<PayRequestDays>) | null>('/contract/app/applyPayment/v2/page', query);
export const getPayRequestDetail = (query: { id: string }) =>
  get<PayRequest | null>('/contract/app/applyPayment/v2/get', query);
/** Creates or, with an `id`, changes; answers with the id. */
export const getPayRequestCreate = (request: PayRequest) => post<Text>('/contract/app/applyPayment/v2/add', request);
export const getPayRequestRemove = (query: { id: string }) => post('/contract/app/applyPayment/v2/remove', query);
export const getPayRequestApproval = (start: PayApprovalStart) =>
  post<unknown>('/contract/app/applyPayment/v2/startProcess', start);
