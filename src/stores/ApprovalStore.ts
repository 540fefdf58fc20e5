import { action, observableRef } from 'mobx';
import type { FormValues } from '../components/form/types';
import { BaseStore } from '../framework/BaseStore';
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

  readonly invoiceListPageStore = this.pagedInProject<InvoiceRow>(getInvoiceList);
  readonly piecemealListPageStore = this.pagedInProject<PurchaseDocument>(getPiecemealList, {
    source: 1,
    isReimbursed: 0,
  });
  readonly purchaseListPageStore = this.pagedInProject<PurchaseDocument>(getPurchaseList);
  readonly cashListPageStore = this.pagedInProject<CashUseRecord>(getCashList, { status: 1 });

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
    this.keep({ permission: permission ?? {} });
  }
}
