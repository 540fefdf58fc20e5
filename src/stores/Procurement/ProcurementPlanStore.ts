import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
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
} from '~/services/Procurement/purchasePlan';

/** Purchase plans. */
export class ProcurementPlanStore extends BaseStore {
  readonly listStore = this.pagedInProject<PurchasePlan>(getPlanList);
  readonly procurementPlanIngStore = this.pagedInProject<PurchasePlan>(getPlanList);
  readonly procurementPlanDoneStore = this.pagedInProject<PurchasePlan>(getPlanList);

  @floatLoading
  fetchPlanCreate(plan: PurchasePlan) {
    return getPlanCreate(plan);
  }

  async fetchTotalCount(filters?: { name?: string; projectId?: string }): Promise<TabCounts> {
    return (await getPlanCount(await this.inProject(filters))) ?? {};
  }

  @floatLoading
  async fetchPlanDetail(params: { id: string }) {
    return getPlanDetail(params);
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

  /** What new plans and new purchase orders begin with. */
  @floatLoading
  async fetchDefaultInfo(params?: { projectId?: string }) {
    return (await getPlanDefaultInfo(await this.inProject(params))) ?? {};
  }

  @floatLoading
  fetchPlanFinish(params: { id: string }) {
    return getPlanFinish(params);
  }
}
