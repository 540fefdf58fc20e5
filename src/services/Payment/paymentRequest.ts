import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ApprovalFlowNode } from '~/services/Approval/approval';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import { getBudgetList } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

// Two versions live side by side: `PayRequest…` is the second, `PaymentRequest…` the first.

/** Yuan; what was typed travels as text. */
type Amount = number | string | null;
type Text = string | null;
type List<Row> = readonly Row[] | null;

export const contractCategories = {
  CONTRACT_LEASE: 1,
  CONTRACT_SUB: 2,
  CONTRACT_WORKER: 3,
  CONTRACT_MATERIAL: 4,
  CONTRACT_OTHER: 5,
  CONTRACT_CLIENT: 6,
} as const;

// Requests of the second version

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

// Requests of the first version

/** The figures of a supplier's contract that a request is checked against, and carries along. */
export interface ContractPaymentSummary {
  contractAmount?: Amount;
  accumulateSettlementAmount?: Amount;
  accumulatePayableAmount?: Amount;
  accumulatePaymentAmount?: Amount;
  /** A fraction of 1. */
  paymentRatio?: Amount;
  contractBalanceAmount?: Amount;
  contractInvoiceAmount?: Amount;
  earlyWarningAmount?: Amount;
  contractSurplusAdvanceAmount?: Amount;
  /** Applied for, and not yet paid. */
  waitPayAmount?: Amount;
}

export interface SupplierContract {
  id: string;
  contractName?: Text;
  costCategory?: number | null;
  costCategoryInfo?: List<CostCategoryLine>;
  earlyWarningAmount?: Amount;
}

/** The part of a settlement sheet that falls on one contract. */
export type SettlementShare = {
  id: string;
  settlementId?: Text;
  settlementDate?: Text;
  settlementAmount?: Amount;
  payableAmount?: Amount;
};

export type WageSettlementRow = {
  workerName?: Text;
  position?: Text;
  attendanceDays?: number | string | null;
  wageStandard?: Amount;
  payableWages?: Amount;
  actualWages?: Amount;
  bankCard?: Text;
  idCard?: Text;
  remarks?: Text;
};

export type WageSettlementSheet = {
  id: string;
  processId?: Text;
  month?: Text;
  settlementWages?: Amount;
  supplierName?: Text;
  contractName?: Text;
  teamName?: Text;
  remarks?: Text;
  detailList?: List<WageSettlementRow>;
};

export interface PayingAccount {
  bankCardNo?: Text;
  openBank?: Text;
  type?: number | null;
  typeText?: Text;
}

export interface PayingBank {
  openBank?: Text;
  category?: number | string | null;
  accountList?: List<PayingAccount>;
}

/** Sent together with its approvers. */
export interface PaymentRequest extends ContractPaymentSummary {
  id?: string;
  version?: Text;
  projectId?: Text;
  projectName?: Text;
  supplierId?: Text;
  supplierName?: Text;
  contractId?: Text;
  contractName?: Text;
  hasContract?: number | string | null;
  category?: number | null;
  isLitigation?: number | null;
  planAmount?: Amount;
  balancePlanAmount?: Amount;
  planPaymentDate?: Text;
  paymentMethod?: number | null;
  paymentMethodText?: Text;
  type?: number | null;
  typeText?: Text;
  bankCardNo?: Text;
  bankCardName?: Text;
  openBank?: Text;
  accountObj?: PayingAccount | null;
  outBankType?: number | null;
  outOpenBank?: List<PayingAccount>;
  applyAmount?: Amount;
  isDeductionAdvance?: number | null;
  advanceDeductionAmount?: Amount;
  isAdvanceDeductionActualAmount?: Amount;
  isAdvance?: number | null;
  isAdvanceText?: Text;
  entrustSupplierId?: Text;
  entrustSupplierName?: Text;
  reconciliationContractList?: List<SettlementShare>;
  reconciliationContractAmount?: Amount;
  laborWageSettlements?: List<WageSettlementSheet>;
  hasInvoice?: number | null;
  hasInvoiceText?: Text;
  costCategory?: number | null;
  costCategoryInfo?: List<CostCategoryLine>;
  paymentFile?: List<UploadedFile>;
  remark?: Text;
  operator?: Text;
  /** 1 submitted, 0 a draft. */
  status?: number | null;
  approver?: List<ApprovalFlowNode>;
  copySendMan?: List<ApprovalFlowNode>;
  auditStatus?: number | null;
  auditStatusText?: Text;
  applyUserName?: Text;
  applyTime?: Text;
  /** Of a row of the list: unless 0, it stands for the batch `applyUuid`. */
  isBatch?: number | null;
  applyUuid?: Text;
}

export type BatchPaymentLine = ContractPaymentSummary & {
  supplierName?: Text;
  applyAmount?: Amount;
  contractPaidAmount?: Amount;
  confirmAmount?: Amount;
  actualPaidAmount?: Amount;
  paymentContent?: Text;
  contractName?: Text;
  isLitigation?: number | null;
  isAdvanceText?: Text;
  hasInvoice?: number | null;
  hasInvoiceText?: Text;
  projectId?: Text;
};

/** The requests of one period, made at once against the project's funds. */
export interface BatchPaymentRequest {
  auditStatus?: number | null;
  batchAmount?: {
    prevPeriodAmount?: Amount;
    currPeriodAmount?: Amount;
    currApplyAmount?: Amount;
    projectSurplusAmount?: Amount;
    paymentFile?: List<UploadedFile>;
  } | null;
  list?: List<BatchPaymentLine>;
}

export type PlannedSupplier = { id: string; supplierId?: Text; supplierName?: Text; planAmount?: Amount };

export const getContractList = (query: object) => getBudgetList<SupplierContract>(query);
export const getPlanDetail = (query: PayScope) =>
  post<ContractPaymentSummary | null>('/contract/app/apply/payment/getPlanDetail/v1', query);
export const getBankList = (query: { type?: number }) =>
  post<List<PayingBank>>('/contract/app/bank/listGroupByOpenBank/v1', query);
export const getBankName = (query: { bankCardNo: string }) =>
  post<{ name?: Text } | null>('/contract/apply/payment/getBankName/v1', query);
export const commitApplyPayment = (request: PaymentRequest) =>
  post<{ id?: Text } | null>('/contract/app/apply/payment/add/v1', request);
export const commitApplyPaymentDraft = (request: PaymentRequest) => post('/contract/apply/payment/add/v1', request);
export const getApplyPaymentDraft = (query: object) => post('/contract/apply/payment/getDraft/v1', query);

export const getPaymentRequestSelectList = (query: PageQuery) =>
  post<PageResult<PlannedSupplier> | null>('/contract/app/paymentPlan/item/page/v1', query);
export const getPaymentRequestList = (query: PageQuery) =>
  post<PageResult<PaymentRequest> | null>('/contract/app/apply/payment/page/v2', query);
export const getPaymentRequestDetail = (query: { id: string }) =>
  post<PaymentRequest | null>('/contract/app/apply/payment/get/v1', query);
export const getPaymentRequestDetails = (query: { applyUuid: string }) =>
  post<BatchPaymentRequest | null>('/contract/applyPayment/batch/get/v1', query);
export const getApplyUsers = (query: InProject) =>
  post<List<{ applyUserName?: Text }>>('/contract/apply/payment/applyUserNameList/v1', query);

export const getSettlementList = (query: PageQuery) =>
  post<PageResult<SettlementShare> | null>('/contract/settlement/list/v1', query);
export const getStatementSalary = (query: PayScope & { statusList: readonly number[]; applySelected: boolean }) =>
  post<{ list?: List<WageSettlementSheet> } | null>('/contract/laborWage/list/v1', query);
export const getStatementSalaryDetail = (query: { id: string }) =>
  get<WageSettlementSheet | null>('/contract/laborWage/get/v1', query);

// What was paid

export interface PaymentRecord {
  id: string;
  /** 1 a payment without a request, 2 the payments of the request `applyOrderNo`. */
  source?: number | string | null;
  sourceText?: Text;
  applyOrderNo?: Text;
  supplierName?: Text;
  contractName?: Text;
  amount?: Amount;
}

/** One payment; the two sources name its fields differently. */
export interface PaymentEntry {
  amount?: Amount;
  payAmount?: Amount;
  payDate?: Text;
  paymentDate?: Text;
  remark?: Text;
  remarks?: Text;
  paymentFile?: List<{ url: string; name?: Text }>;
  payOrders?: List<string>;
}

/** Without a request it is itself the one payment. */
export interface PaymentRecordDetail extends PaymentEntry {
  supplierName?: Text;
  contractId?: Text;
  contractName?: Text;
  category?: number | null;
  applyUserName?: Text;
  isAdvanceText?: Text;
  planPaymentDate?: Text;
  applyAmount?: Amount;
  actualPaidAmount?: Amount;
  paymentList?: List<PaymentEntry>;
}

/** What has been confirmed of one payment so far. */
export interface ConfirmHistory {
  curr?: { applyAmount?: number | null; actualPaidAmount?: number | null; unpaidAmount?: number | null } | null;
  list?: { confirmDate?: string | null; confirmAmount?: number | null; confirmer?: string | null }[] | null;
}

export const isOfRequest = (source: PaymentRecord['source']) => String(source) === '2';

export const getPaymentList = (query: PageQuery) =>
  post<PageResult<PaymentRecord> | null>('/contract/app/cost/payment/page/v1', query);
export const getPaymentDetail = (query: { id: string }) =>
  get<PaymentRecordDetail | null>('/contract/app/cost/payment/get/v1', query);
export const getPaymentDetailRequest = (query: { applyOrderNo: string }) =>
  post<PaymentRecordDetail | null>('/contract/payment/list/v2', query);
export const getConfirmHistory = (id: string) => post<ConfirmHistory>('/contract/paymentConfirm/history/v1', { id });
