import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { getBankName } from '~/services/Expense/pettyCash';
import type { PaymentRecord } from '~/services/Payment/payment';
import * as payment from '~/services/Payment/payment';
import { getPaymentRequestSelectList, type PlannedSupplier } from '~/services/Payment/paymentPlan';
import type { PaymentRequest, SettlementShare } from '~/services/Payment/paymentRequest';
import * as paymentRequest from '~/services/Payment/paymentRequest';
import type {
  PayApprovalStart,
  PayContractQuery,
  PayPurchaseQuery,
  PayRequest,
  PayRequestDays,
  PayScope,
  PaySummaryQuery,
} from '~/services/Payment/payRequest';
import * as payRequest from '~/services/Payment/payRequest';

export interface ContractOption {
  label?: string | null;
  value: string;
  signDate?: string | null;
}

export const noContract: ContractOption = { label: payRequest.NO_CONTRACT, value: payRequest.NO_CONTRACT };

/**
 * Payment requests of both versions, and what was paid. Answers go to whoever asked and are not kept: a field here
 * would offer one payee's sheets, contracts or figures on another's request.
 */
export class PaymentRequestStore extends BaseStore {
  readonly payRequestPageStore = this.pagedInProject<PayRequest, PayRequestDays>(payRequest.applyPaymentList);
  readonly requestSelectListPageStore = this.pagedInProject<PlannedSupplier>(getPaymentRequestSelectList);
  readonly requestListPageStore = this.pagedInProject<PaymentRequest>(paymentRequest.getPaymentRequestList);
  readonly paymentListPageStore = this.pagedInProject<PaymentRecord>(payment.getPaymentList);
  readonly settlementListStore = this.pagedInProject<SettlementShare>(paymentRequest.getSettlementList);

  getProjectInfo() {
    return this.root.getProjectInfo();
  }

  // Requests of the second version

  async fetchInvoiceConfig(query?: { projectId?: string }) {
    return payRequest.getInvoiceConfig(await this.inProject(query));
  }

  async fetchDefault(query: { type: number; projectId?: string }) {
    return payRequest.getDefault(await this.inProject(query));
  }

  fetchPayRequestDetail(query: { id: string }) {
    return payRequest.getPayRequestDetail(query);
  }

  async fetchAdvanceAmount(query: PayScope) {
    return payRequest.getAdvanceAmount(await this.inProject(query));
  }

  @floatLoading
  fetchPayRequestCreate(request: PayRequest) {
    return payRequest.getPayRequestCreate(request);
  }

  @floatLoading
  fetchPayRequestDelete(query: { id: string }) {
    return payRequest.getPayRequestRemove(query);
  }

  @floatLoading
  fetchPayRequestApproval(start: PayApprovalStart) {
    return payRequest.getPayRequestApproval(start);
  }

  /** A payee's contracts as choices, after the choice of none. */
  async fetchContractList(query: PayContractQuery): Promise<ContractOption[]> {
    const contracts = (await payRequest.getPatContractList(await this.inProject(query))) ?? [];
    return [noContract, ...contracts.map((one) => ({ ...one, label: one.contractCategoryName, value: one.id }))];
  }

  async fetchSupplierContractSummary(query: PaySummaryQuery) {
    return payRequest.getSupplierContractSummary(await this.inProject(query));
  }

  async fetchSettlementContract(query: PayScope) {
    return (await payRequest.getSettlementContract(await this.inProject(query))) ?? [];
  }

  async fetchPayInvoiceList(query: PayScope) {
    return (await payRequest.getPayInvoiceList(await this.inProject(query))) ?? [];
  }

  async fetchPayPurchaseList(query: PayPurchaseQuery) {
    return (await payRequest.getPayPurchaseList(await this.inProject(query))) ?? [];
  }

  async fetchPayTeamList(query: { projectId?: string }) {
    return (await payRequest.getPayTeamList(await this.inProject(query))) ?? [];
  }

  async fetchSubpackageList(query: { projectId?: string; subjectTypes: readonly number[] }) {
    return (await payRequest.getSubpackageList(await this.inProject(query))) ?? [];
  }

  // Requests of the first version

  /** Those who have applied, as the choices of a filter. */
  async fetchApplyUsers(): Promise<{ title?: string | null; select?: boolean }[]> {
    const users = (await paymentRequest.getApplyUsers(await this.inProject())) ?? [];
    return [{ title: '全部', select: true }, ...users.map(({ applyUserName }) => ({ title: applyUserName }))];
  }

  fetchPaymentRequestDetail(query: { id: string }) {
    return paymentRequest.getPaymentRequestDetail(query);
  }

  /** A batch of requests. */
  fetchPaymentRequestDetails(query: { applyUuid: string }) {
    return payment.getPaymentRequestDetails(query);
  }

  async fetchPlanDetail(query: PayScope) {
    return paymentRequest.getPlanDetail(await this.inProject(query));
  }

  async contractList(query: { projectId?: string; partyBId?: string; [filter: string]: unknown }) {
    return (await paymentRequest.getContractList(await this.inProject(query))) ?? [];
  }

  async fetchBankList(query: { type?: number }) {
    return (await paymentRequest.getBankList(query)) ?? [];
  }

  fetchPaymentBankNum(query: { bankCardNo: string }) {
    return getBankName(query);
  }

  @floatLoading
  commitApplyPayment(request: PaymentRequest) {
    return paymentRequest.commitApplyPayment(request);
  }

  @floatLoading
  commitApplyPaymentDraft(request: PaymentRequest) {
    return paymentRequest.commitApplyPaymentDraft(request);
  }

  /** The wage sheets that no request has taken. */
  async fetchStatementSalary(query: PayScope) {
    return paymentRequest.getStatementSalary({
      ...(await this.inProject(query)),
      statusList: [0, 2],
      applySelected: false,
    });
  }

  fetchStatementSalaryDetail(query: { id: string }) {
    return paymentRequest.getStatementSalaryDetail(query);
  }

  // What was paid

  /** For the payments of a request, `id` is that request's number. */
  fetchPaymentDetail({ id, source }: Pick<PaymentRecord, 'id' | 'source'>) {
    return payment.isOfRequest(source)
      ? payment.getPaymentDetailRequest({ applyOrderNo: id })
      : payment.getPaymentDetail({ id });
  }

  getConfirmHistory(id: string) {
    return payment.getConfirmHistory(id);
  }
}
