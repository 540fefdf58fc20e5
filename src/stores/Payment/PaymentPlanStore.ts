import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import {
  getPettyCashAdd,
  getPettyCashSum,
  type PettyCashApplication,
  type PettyCashReserve,
} from '~/services/Expense/pettyCash';
import {
  commitAgainApproval,
  commitPaymentPlanApproval,
  commitPaymentPlanChange,
  commitPaymentPlanConfirm,
  commitPaymentPlanItemChange,
  getAddPlan,
  getIsAddPlan,
  getPaymentPlanDetailList,
  getPaymentPlanFundsInfo,
  getPaymentPlanHeaderInfo,
  getPaymentPlanItemDetail,
  getPaymentPlanList,
  type PaymentPlan,
  type PaymentPlanItem,
  type PlanChange,
  type PlanItemChange,
} from '~/services/Payment/paymentPlan';

/** The monthly payment plans of the current project, and the person's petty cash. A plan's figures belong to its screen. */
export class PaymentPlanStore extends BaseStore {
  readonly planPageStore = this.pagedInProject<PaymentPlan>(getPaymentPlanList);
  readonly planDetailPageStore = new PagedListStore<PaymentPlanItem>(getPaymentPlanDetailList, this.root);

  /** The amounts that were saved last, for every screen that shows their lines. */
  @observableRef accessor savedAmounts: readonly PlanItemChange[] = [];
  @observableRef accessor pettyCashSumList: readonly PettyCashReserve[] = [];

  paymentPlanHeaderInfo(params: { planId: string }) {
    return getPaymentPlanHeaderInfo(params);
  }

  paymentPlanFundsInfo(params: { planId: string }) {
    return getPaymentPlanFundsInfo(params);
  }

  paymentPlanItemDetail(params: { itemId: string }) {
    return getPaymentPlanItemDetail(params);
  }

  @floatLoading
  async fetchPaymentPlanChange(change: PlanChange) {
    await commitPaymentPlanChange(change);
    this.keep({ savedAmounts: change.itemList });
  }

  @floatLoading
  async fetchPaymentPlanItemChange(change: { itemId: string; updateAmount: string }) {
    await commitPaymentPlanItemChange(change);
    this.keep({ savedAmounts: [{ id: change.itemId, planAmount: change.updateAmount }] });
  }

  @floatLoading
  async fetchPaymentPlanApproval(params: { planId: string }) {
    await commitPaymentPlanApproval(params);
    this.root.homeStore.setRefresh(true);
  }

  @floatLoading
  fetchPaymentPlanConfirm(params: { planId: string }) {
    return commitPaymentPlanConfirm(params);
  }

  @floatLoading
  fetchAgainApproval(params: { id: string }) {
    return commitAgainApproval(params);
  }

  async fetchIsAddPlan() {
    return getIsAddPlan(await this.inProject());
  }

  async fetchAddPlan() {
    return getAddPlan(await this.inProject());
  }

  @floatLoading
  async fetchPettyCashSum(projectId?: string) {
    const params = await this.inProject({ projectId });
    return this.keepNewest('pettyCashSumList', getPettyCashSum(params), [], params.projectId);
  }

  @floatLoading
  fetchPettyCashAdd(application: PettyCashApplication) {
    return getPettyCashAdd(application);
  }
}
