import { action, computed, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { type MaterialRow, materialList } from '~/services/Material/material';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { getWatiReceiveList } from '~/services/Procurement/piecemeal';
import * as api from '~/services/Receiving/receiving';

const MATERIAL_BUDGET = 20;
const WHOLE_PERIOD = 100_000;

interface ReceiptDayGroup {
  date?: string | null;
  data: api.ReceivingOrderRecord[];
}

/** Receiving what suppliers deliver: as an order, on a sheet or on the newest form. */
export class ReceivingMaterialStore extends BaseStore {
  /** First-version orders that wait for their goods. */
  readonly receiveReceiptsStore = this.pagedInProject<CallOrder>(getWatiReceiveList, { status: 1 });
  /** Second-version orders and cash purchases that do. */
  readonly receiveOrderStore = this.pagedInProject<api.WaitingOrder, { groupDate: readonly api.DayCount[] | null }>(
    api.receiveOrderList,
  );
  readonly draftStore = this.getReceivingDraftsPageStore(api.TYPE_DRAFT);
  readonly allMaterialStore = this.pagedInProject<MaterialRow>(api.getAllMaterialList);
  readonly receiveMaterialsDetailStore = this.pagedInProject<MaterialRow>(api.getReceiveMaterialDetailList);

  /** The orders of a period, as they came. */
  @observableRef accessor receiveTotalBaseDetail: readonly api.ReceivingOrderRecord[] = [];
  @observable accessor canReAuditReceive = false;
  /** Goes up with every voided order, so that all tabs of the records load again. */
  @observable accessor currentType = 0;

  isProjectIdenitty() {
    return this.root.isProjectIdentity();
  }

  async getReceivingOrderSetting(projectId?: string): Promise<api.ReceivingSetting> {
    return (await api.getReceivingOrderSetting(await this.inProject({ projectId }))) ?? {};
  }

  /** Whether received materials are audited in the project. */
  async fetchMaterialApprovalIsExist(project?: string) {
    const { projectId } = await this.inProject({ projectId: project });
    return api.isYes(await api.fetchMaterialApprovalIsExist(projectId));
  }

  // Receiving orders.
  getReceivingOrderPageStore(receiptStatus: string | null, projectId?: string) {
    return this.pagedInProject<api.ReceivingOrderRecord>(api.getReceivingOrderList, { receiptStatus, projectId });
  }

  getReceivingDraftsPageStore(status: number) {
    return this.pagedInProject<api.ReceivingOrderRecord>(api.getReceivingOrderList, { status });
  }

  getMaterialPageStore(projectId?: string) {
    return this.pagedInProject<api.ReceivingOrderRecord>(api.getMaterialReceiptList, { projectId });
  }

  async fetchHasOrder(projectId?: string) {
    const answer = await api.getReceivingOrderList(await this.inProject({ projectId }));
    return Number(answer?.total) > 0;
  }

  getReceivingOrderDetail(params: { id: string }) {
    return api.getReceivingOrderDetail(params);
  }

  /** Answers the new order's id. */
  @floatLoading
  saveReceivingOrder(order: api.ReceivingOrderRecord) {
    return api.saveReceivingOrder(order);
  }

  @floatLoading
  async updateReceivingOrder(order: api.ReceivingOrderRecord) {
    await api.updateReceivingOrder(order);
  }

  @floatLoading
  async commitReceivingOrder(order: api.ReceivingOrderRecord) {
    await api.commitReceivingOrder(order);
  }

  @floatLoading
  invalidReceivingOrder(params: { id: string }) {
    return api.invalidReceivingOrder(params);
  }

  @floatLoading
  deleteMaterial(item: api.ReceivedItem) {
    return api.deleteMaterial(item);
  }

  @floatLoading
  submitMaterialToApproval(item: api.ReceivedItem & Pick<MaterialRow, 'receiptCount'>) {
    return api.submitMaterialToApproval(item);
  }

  @action refreshType(value: number) {
    this.currentType = value;
  }

  // Picking materials.
  async fetchMaterialCategoryTree(projectId?: string) {
    return (await api.materialCategoryTreeService(projectId ?? (await this.root.getProjectId()))) ?? [];
  }

  getMaterialsPageStore(categoryId: string, projectId?: string) {
    return this.pagedInProject<MaterialRow>(materialList, { budgetType: MATERIAL_BUDGET, categoryId, projectId });
  }

  async fetchMaterialList(id: string) {
    return (await materialList(await this.inProject({ id, current: 1, size: 100 })))?.records ?? [];
  }

  // Sheets and their drafts.
  getSheetPageStore(status: string) {
    return this.pagedInProject<{ id: string }>(api.receiptList, { status });
  }

  @floatLoading
  fetchCreateReceivingOrder(sheet: api.ReceivingSheet) {
    return api.submitReceivingOrder(sheet);
  }

  @floatLoading
  fetchConfirmReceivingOrder(sheet: api.ReceivingSheet) {
    return api.confirmReceivingOrder(sheet);
  }

  @floatLoading
  async fetchSaveReceivingOrderDraft(sheet: api.ReceivingSheet) {
    await api.createReceivingOrder(sheet);
  }

  @floatLoading
  async fetchRegisterReceipt(receipt: api.QuickReceipt) {
    await api.registerReceipt(receipt);
  }

  /** `status` is 1 for a draft, 2 for a submitted receipt. */
  @floatLoading
  async fetchDeleteDraft(id: string, status: number) {
    await api.deleteDraft(id, status);
  }

  fetchCancleReceivingOrder(params: { id: string }) {
    return this.invalidReceivingOrder(params);
  }

  fetchMaterialReceiptDetail(id: string) {
    return api.getMaterialReceiptDetail({ id });
  }

  fetchMaterialIsSettlement(receiptOrderId: string) {
    return api.getMaterialIsSettlement({ receiptOrderId });
  }

  fetchCallReceiptDetail<Order = CallOrder>(id: string) {
    return api.getCallMaterialReceiptDetail<Order>({ id });
  }

  async canDelete(receiptId: string) {
    return api.isYes(await api.canDelete(receiptId));
  }

  /** Counts as allowed until the service says otherwise. */
  async fetchCanReAudit(query: api.ReceiptKey) {
    this.keep({ canReAuditReceive: true });
    const answer = await api.getCanReAuditReceiveMaterialData(query);
    this.keep({ canReAuditReceive: api.isYes(answer) });
    return answer;
  }

  // The newest form. Saving answers the receipt's id.
  @floatLoading
  fetchReceiveCreate(receipt: api.MaterialReceiptRecord) {
    return api.getReceiveCreate(receipt);
  }

  @floatLoading
  fetchReceiveUpdate(receipt: api.MaterialReceiptRecord) {
    return api.getReceiveUpdate(receipt);
  }

  fetchReceiveDetail(params: api.ReceiptKey) {
    return api.getReceiveDetail(params);
  }

  @floatLoading
  async fetchReceiveDelete(params: api.ReceiptKey) {
    await api.getReceiveDelete(params);
  }

  getReceiptPageStore() {
    return this.pagedInProject<api.MaterialReceiptRecord>(api.receiptPageList);
  }

  // What has been received.
  async getSupplierReceiveTotalDetailList(filters?: object) {
    this.keep({ receiveTotalBaseDetail: [] });
    const answer = api.getReceivingOrderList(await this.inProject({ ...filters, size: WHOLE_PERIOD }));
    await this.keepNewest(
      'receiveTotalBaseDetail',
      answer.then((page) => page?.records),
      [],
    );
    return answer;
  }

  /** Those orders by day; the service sends them in that order. */
  @computed get receiveTotalDetail() {
    const days: ReceiptDayGroup[] = [];
    for (const order of this.receiveTotalBaseDetail) {
      const last = days.at(-1);
      if (last && last.date === order.signTime) last.data.push(order);
      else days.push({ date: order.signTime, data: [order] });
    }
    return days;
  }

  async fetchHeaderDatesData(query?: object) {
    return api.getReceiveMaterialCalendarData(await this.inProject(query));
  }

  async getSignerList(projectId?: string) {
    return (await api.getSignerList(projectId ?? (await this.root.getProjectId()))) ?? [];
  }

  async getMaterialSupplierList(projectId?: string) {
    return (await api.getMaterialSupplierList(projectId ?? (await this.root.getProjectId()))) ?? [];
  }

  async getMaterialApprovalList(query: api.AuditQuery) {
    return (await api.getMaterialApprovalList(query)) ?? [];
  }

  async getMaterialDetail(query: api.ReceiptLineQuery) {
    return (await api.getMaterialDetail(await this.inProject(query))) ?? [];
  }
}
