import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { MaterialRow } from '~/services/material';
import {
  getProcCount,
  getProcCreate,
  getProcDetail,
  getProcList,
  getProcRemove,
  getWaitList,
  type PurchaseOrder,
} from '~/services/purchaseOrder';
import type { PurchasePlan, TabCounts } from '~/services/purchasePlan';

/** Purchase orders, and the plans that wait for them. */
export class PurchaseOrderStore extends BaseStore {
  readonly procurementWaitStore = this.pagedInProject<PurchasePlan>(getWaitList);
  readonly listStore = this.pagedInProject<PurchaseOrder>(getProcList);

  /** The materials of a plan that the next order buys. */
  @observableRef accessor selectedList: readonly MaterialRow[] = [];
  @observableRef accessor totalCount: TabCounts = {};

  private countQuestions = 0;

  checkSelected(line: MaterialRow) {
    return this.selectedList.some((one) => one.supplierMaterial === line.supplierMaterial);
  }

  @action setSelectedItem(line?: MaterialRow) {
    if (!line) return;
    this.selectedList = this.checkSelected(line)
      ? this.selectedList.filter((one) => one.supplierMaterial !== line.supplierMaterial)
      : [...this.selectedList, line];
  }

  @action clearSelected() {
    this.selectedList = [];
  }

  @floatLoading
  fetchProcCreate(order: PurchaseOrder) {
    return getProcCreate(order);
  }

  @floatLoading
  async fetchProcDetail(params: { id: string }) {
    return getProcDetail(params);
  }

  async fetchTotalCount(filters?: { name?: string; projectId?: string }) {
    const question = ++this.countQuestions;
    const counts = (await getProcCount(await this.inProject(filters))) ?? {};
    if (question === this.countQuestions) this.keep({ totalCount: counts });
    return counts;
  }

  fetchProcRemove(params: { id: string }) {
    return getProcRemove(params);
  }
}
