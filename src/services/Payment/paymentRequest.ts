import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ApprovalFlowNode } from '~/services/Approval/approval';
import { getBudgetList } from '~/services/Contract/contract';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import type { PayScope } from '~/services/Payment/payRequest';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

// Requests of the first version; those of the second are in `payRequest.ts`.

/** Yuan; what was typed travels as text. */
type Amount = number | string | null;
type Text = string | null;
type List<Row> = readonly Row[] | null;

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

export const getContractList = (query: object) => getBudgetList<SupplierContract>(query);
export const getPlanDetail = (query: PayScope) =>
  post<ContractPaymentSummary | null>('/contract/app/apply/payment/getPlanDetail/v1', query);
export const getBankList = (query: { type?: number }) =>
  post<List<PayingBank>>('/contract/app/bank/listGroupByOpenBank/v1', query);
export const commitApplyPayment = (request: PaymentRequest) =>
  post<{ id?: Text } | null>('/contract/app/apply/payment/add/v1', request);
export const commitApplyPaymentDraft = (request: PaymentRequest) => post('/contract/apply/payment/add/v1', request);
export const getApplyPaymentDraft = (query: object) => post('/contract/apply/payment/getDraft/v1', query);

export const getPaymentRequestList = (query: PageQuery) =>
  post<PageResult<PaymentRequest> | null>('/contract/app/apply/payment/page/v2', query);
export const getPaymentRequestDetail = (query: { id: string }) =>
  post<PaymentRequest | null>('/contract/app/apply/payment/get/v1', query);
export const getApplyUsers = (query: { projectId?: string }) =>
  post<List<{ applyUserName?: Text }>>('/contract/apply/payment/applyUserNameList/v1', query);

export const getSettlementList = (query: PageQuery) =>
  post<PageResult<SettlementShare> | null>('/contract/settlement/list/v1', query);
export const getStatementSalary = (query: PayScope & { statusList: readonly number[]; applySelected: boolean }) =>
  post<{ list?: List<WageSettlementSheet> } | null>('/contract/laborWage/list/v1', query);
export const getStatementSalaryDetail = (query: { id: string }) =>
  get<WageSettlementSheet | null>('/contract/laborWage/get/v1', query);
