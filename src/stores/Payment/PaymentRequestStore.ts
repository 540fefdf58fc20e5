import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type {
  PayApprovalStart,
  PayContractQuery,
  PaymentRecord,
  PaymentRequest,
  PayPurchaseQuery,
  PayRequest,
  PayRequestDays,
  PayScope,
  PaySummaryQuery,
  PlannedSupplier,
  SettlementShare,
} from '~/services/Payment/paymentRequest';
import * as service from '~/services/Payment/paymentRequest';

export interface ContractOption {
  label?: string | null;
  value: string;
  signDate?: string | null;
}

export const noContract: ContractOption = { label: service.NO_CONTRACT, value: service.NO_CONTRACT };

/**
 * Payment requests of both versions, and what was paid. Answers go to whoever asked and are not kept: a field here
 * would offer one payee's sheets, contracts or figures on another's request.
 */
export class PaymentRequestStore extends BaseStore {
  readonly payRequestPageStore = this.pagedInProject<PayRequest, PayRequestDays>(service.applyPaymentList);
  readonly requestSelectListPageStore = this.pagedInProject<PlannedSupplier>(service.getPaymentRequestSelectList);
  readonly requestListPageStore = this.pagedInProject<PaymentRequest>(service.getPaymentRequestList);
  readonly paymentListPageStore = this.pagedInProject<PaymentRecord>(service.getPaymentList);
  readonly settlementListStore = this.pagedInProject<SettlementShare>(service.getSettlementList);

  getProjectInfo() {
    return this.root.getProjectInfo();
  }

  // Requests of the second version

  async fetchInvoiceConfig(query?: { projectId?: string }) {
    return service.getInvoiceConfig(await this.inProject(query));
  }

  async fetchDefault(query: { type: number; projectId?: string }) {
    return service.getDefault(await this.inProject(query));
  }

  fetchPayRequestDetail(query: { id: string }) {
    return service.getPayRequestDetail(query);
  }

  async fetchAdvanceAmount(query: PayScope) {
    return service.getAdvanceAmount(await this.inProject(query));
  }

  @floatLoading
  fetchPayRequestCreate(request: PayRequest) {
    return service.getPayRequestCreate(request);
  }

  @floatLoading
  fetchPayRequestDelete(query: { id: string }) {
    return service.getPayRequestRemove(query);
  }

  @floatLoading
  fetchPayRequestApproval(start: PayApprovalStart) {
    return service.getPayRequestApproval(start);
  }

  /** A payee's contracts as choices, after the choice of none. */
  async fetchContractList(query: PayContractQuery): Promise<ContractOption[]> {
    const contracts = (await service.getPatContractList(await this.inProject(query))) ?? [];
    return [noContract, ...contracts.map((one) => ({ ...one, label: one.contractCategoryName, value: one.id }))];
  }

  async fetchSupplierContractSummary(query: PaySummaryQuery) {
    return service.getSupplierContractSummary(await this.inProject(query));
  }

  async fetchSettlementContract(query: PayScope) {
    return (await service.getSettlementContract(await this.inProject(query))) ?? [];
  }

  async fetchPayInvoiceList(query: PayScope) {
    return (await service.getPayInvoiceList(await this.inProject(query))) ?? [];
  }

  async fetchPayPurchaseList(query: PayPurchaseQuery) {
    return (await service.getPayPurchaseList(await this.inProject(query))) ?? [];
  }

  async fetchPayTeamList(query: { projectId?: string }) {
    return (await service.getPayTeamList(await this.inProject(query))) ?? [];
  }

  async fetchSubpackageList(query: { projectId?: string; subjectTypes: readonly number[] }) {
    return (await service.getSubpackageList(await this.inProject(query))) ?? [];
  }

  // Requests of the first version

  /** Those who have applied, as the choices of a filter. */
  async fetchApplyUsers(): Promise<{ title?: string | null; select?: boolean }[]> {
    const users = (await service.getApplyUsers(await this.inProject())) ?? [];
    return [{ title: '全部', select: true }, ...users.map(({ applyUserName }) => ({ title: applyUserName }))];
  }

  fetchPaymentRequestDetail(query: { id: string }) {
    return service.getPaymentRequestDetail(query);
  }

  /** A batch of requests. */
  fetchPaymentRequestDetails(query: { applyUuid: string }) {
    return service.getPaymentRequestDetails(query);
  }

  async fetchPlanDetail(query: PayScope) {
    return service.getPlanDetail(await this.inProject(query));
  }

  async contractList(query: { projectId?: string; partyBId?: string; [filter: string]: unknown }) {
    return (await service.getContractList(await this.inProject(query))) ?? [];
  }

  async fetchBankList(query: { type?: number }) {
    return (await service.getBankList(query)) ?? [];
  }

  fetchPaymentBankNum(query: { bankCardNo: string }) {
    return service.getBankName(query);
  }

  @floatLoading
  commitApplyPayment(request: PaymentRequest) {
    return service.commitApplyPayment(request);
  }

  @floatLoading
  commitApplyPaymentDraft(request: PaymentRequest) {
    return service.commitApplyPaymentDraft(request);
  }

  /** The wage sheets that no request has taken. */
  async fetchStatementSalary(query: PayScope) {
    return service.getStatementSalary({ ...(await this.inProject(query)), statusList: [0, 2], applySelected: false });
  }

  fetchStatementSalaryDetail(query: { id: string }) {
    return service.getStatementSalaryDetail(query);
  }

  // What was paid

  /** For the payments of a request, `id` is that request's number. */
  fetchPaymentDetail({ id, source }: Pick<PaymentRecord, 'id' | 'source'>) {
    return service.isOfRequest(source)
      ? service.getPaymentDetailRequest({ applyOrderNo: id })
      : service.getPaymentDetail({ id });
  }

  getConfirmHistory(id: string) {
    return service.getConfirmHistory(id);
  }
}
