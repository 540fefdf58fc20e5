import { observableRef, runInAction } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { PagedListStore } from '../framework/PagedListStore';
import {
  getInvoiceList,
  getPiecemealList,
  getPurchaseList,
  getTenantHasPermission,
  type InvoiceRow,
  type PurchaseDocument,
  type TenantPermission,
} from '../services/approval';

/** What approvals are written with. */
export class ApprovalStore extends BaseStore {
  @observableRef accessor permission: TenantPermission = {};

  readonly invoiceListPageStore = new PagedListStore<InvoiceRow>(getInvoiceList, this.root, () => ({
    projectId: this.root.projectId,
  }));
  readonly piecemealListPageStore = new PagedListStore<PurchaseDocument>(getPiecemealList, this.root, () => ({
    projectId: this.root.projectId,
    source: 1,
    isReimbursed: 0,
  }));
  readonly purchaseListPageStore = new PagedListStore<PurchaseDocument>(getPurchaseList, this.root, () => ({
    projectId: this.root.projectId,
  }));

  async getTenantHasPermission() {
    const permission = await getTenantHasPermission(['piecemeal_create', 'inquiry_cashProcurement']);
    runInAction(() => {
      this.permission = permission ?? {};
    });
  }
}
