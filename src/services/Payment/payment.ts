import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ContractPaymentSummary } from '~/services/Payment/paymentRequest';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** Yuan; what was typed travels as text. */
type Amount = number | string | null;
type Text = string | null;
type List<Row> = readonly Row[] | null;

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

export const isOfRequest = (source: PaymentRecord['source']) => String(source) === '2';

export const getPaymentList = (query: PageQuery) =>
  post<PageResult<PaymentRecord> | null>('/contract/app/cost/payment/page/v1', query);
export const getPaymentDetail = (query: { id: string }) =>
  get<PaymentRecordDetail | null>('/contract/app/cost/payment/get/v1', query);
export const getPaymentDetailRequest = (query: { applyOrderNo: string }) =>
  post<PaymentRecordDetail | null>('/contract/payment/list/v2', query);
export const getConfirmHistory = (id: string) => post<ConfirmHistory>('/contract/paymentConfirm/history/v1', { id });
export const getPaymentRequestDetails = (query: { applyUuid: string }) =>
  post<BatchPaymentRequest | null>('/contract/applyPayment/batch/get/v1', query);
