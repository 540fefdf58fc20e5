import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { MaterialRow } from '~/services/Material/material';
import {
  getProcCount,
  getProcCreate,
  getProcDetail,
  getProcList,
  getProcRemove,
  type PurchaseOrder,
} from '~/services/Procurement/purchaseOrder';
import { getWaitList, type PurchasePlan, type TabCounts } from '~/services/Procurement/purchasePlan';

/** Purchase orders, and the plans that wait for them. */
export class PurchaseOrderStore extends BaseStore {
  readonly procurementWaitStore = this.pagedInProject<PurchasePlan>(getWaitList);
  readonly listStore = this.pagedInProject<PurchaseOrder>(getProcList);

  /** The materials of a plan that the next order buys. */
  @observableRef accessor selectedList: readonly MaterialRow[] = [];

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

  async fetchTotalCount(filters?: { name?: string; projectId?: string }): Promise<TabCounts> {
    return (await getProcCount(await this.inProject(filters))) ?? {};
  }

  fetchProcRemove(params: { id: string }) {
    return getProcRemove(params);
  }
}
