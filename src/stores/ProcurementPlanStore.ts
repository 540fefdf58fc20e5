import { observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { floatLoading } from '../framework/loading';
import {
  getPlanCancel,
  getPlanCount,
  getPlanCreate,
  getPlanDefaultInfo,
  getPlanDelete,
  getPlanDetail,
  getPlanFinish,
  getPlanList,
  getPlanOrderApproval,
  type PurchasePlan,
  type TabCounts,
} from '../services/purchasePlan';

/** Purchase plans. Screens show what an action returns; the fields only mirror the last answers. */
export class ProcurementPlanStore extends BaseStore {
  readonly listStore = this.pagedInProject<PurchasePlan>(getPlanList);
  readonly procurementPlanIngStore = this.pagedInProject<PurchasePlan>(getPlanList);
  readonly procurementPlanDoneStore = this.pagedInProject<PurchasePlan>(getPlanList);

  @observableRef accessor totalCount: TabCounts = {};
  @observableRef accessor planDetail: PurchasePlan = {};
  /** What new plans and new purchase orders begin with. */
  @observableRef accessor defaultInfo: Record<string, unknown> = {};

  private countQuestions = 0;

  @floatLoading
  fetchPlanCreate(plan: PurchasePlan) {
    return getPlanCreate(plan);
  }

  async fetchTotalCount(filters?: { name?: string; projectId?: string }) {
    const question = ++this.countQuestions;
    const counts = (await getPlanCount(await this.inProject(filters))) ?? {};
    if (question === this.countQuestions) this.keep({ totalCount: counts });
    return counts;
  }

  @floatLoading
  async fetchPlanDetail(params: { id: string }) {
    const plan = await getPlanDetail(params);
    this.keep({ planDetail: plan ?? {} });
    return plan;
  }

  @floatLoading
  fetchPlanDelete(params: { id: string }) {
    return getPlanDelete(params);
  }

  @floatLoading
  fetchPlanCancel(params: { id: string }) {
    return getPlanCancel(params);
  }

  @floatLoading
  fetchPlanOrderApproval(plan: PurchasePlan) {
    return getPlanOrderApproval(plan);
  }

  @floatLoading
  async fetchDefaultInfo(params?: { projectId?: string }) {
    const defaultInfo = (await getPlanDefaultInfo(await this.inProject(params))) ?? {};
    this.keep({ defaultInfo });
    return defaultInfo;
  }

  @floatLoading
  fetchPlanFinish(params: { id: string }) {
    return getPlanFinish(params);
  }
}
