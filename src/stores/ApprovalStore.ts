import { action, observableRef, runInAction } from 'mobx';
import type { FormValues } from '../components/form/types';
import { BaseStore } from '../framework/BaseStore';
import { PagedListStore } from '../framework/PagedListStore';
import {
  type CashUseRecord,
  getCashList,
  getInvoiceList,
  getPettyCashSumList,
  getPiecemealList,
  getPurchaseList,
  getTenantHasPermission,
  type InvoiceRow,
  type PiecemealOrder,
  type PurchaseDocument,
  type TenantPermission,
} from '../services/approval';
import { type CostSubjectQuery, invoiceCatagerySubject } from '../services/invoice';

/** What approvals are written with. */
export class ApprovalStore extends BaseStore {
  /** What the form of a new approval starts with, by the fields' names. */
  inputData: FormValues = {};
  /** The small purchase that the next reimbursement pays back; empty when it is for something else. */
  @observableRef accessor initPiecemealData: PiecemealOrder = {};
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
  readonly cashListPageStore = new PagedListStore<CashUseRecord>(getCashList, this.root, () => ({
    projectId: this.root.projectId,
    status: 1,
  }));

  @action setPiecemealData(order: PiecemealOrder) {
    this.initPiecemealData = { ...order };
  }

  @action cleanPiecemealData() {
    this.initPiecemealData = {};
  }

  /** The reserves that the person can pay from. */
  fetchPettyCashSumList(params: { attribute: number; projectId?: string }) {
    return getPettyCashSumList(params);
  }

  /** The tree of cost categories, below its root. */
  invoiceCatagerySubject(params: CostSubjectQuery) {
    return invoiceCatagerySubject(params);
  }

  async getTenantHasPermission() {
    const permission = await getTenantHasPermission(['piecemeal_create', 'inquiry_cashProcurement']);
    runInAction(() => {
      this.permission = permission ?? {};
    });
  }
}
