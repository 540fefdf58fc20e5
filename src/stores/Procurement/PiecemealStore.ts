import { action, observable, observableRef, runInAction } from 'mobx';
import { floatLoading } from '~/framework/loading';
import { getInquiryTotal, submitInquiryList } from '~/services/Inquiry/materialCart';
import type { MaterialRow } from '~/services/Material/material';
import {
  type CashPurchaseOrder,
  getCashCreate,
  getCashDelete,
  getCashDetail,
  getCashList,
  getCashOrderApproval,
  getCashUpdate,
  getSelectableFlow,
  getStartProcess,
} from '~/services/Procurement/cashPurchase';
import {
  deleteProcurement,
  getApprovalSetting,
  getCashProcurementDetail,
  getChannel,
  getMaterialPrice,
  getPurchaseUsers,
  type MaterialApprovalSetting,
  type PiecemealPurchase,
  purchaseList,
  submitRegisterMaterial,
  updateRegisterMaterial,
} from '~/services/Procurement/piecemeal';
import { todoMaterialList } from '~/services/Procurement/procurementWait';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { ProjectFlowStore } from '~/stores/DataCenter/ProjectFlowStore';
import { addOneToLibrary, addToLibrary, NEW_MATERIAL, newDraft, toCartLine } from '~/stores/Material/newMaterials';

/** How many orders of each day pass a list's filters. */
export interface DayCounts {
  groupDate?: readonly { date?: string | null; count?: number | null }[] | null;
}

/** Small purchases, made without a contract. */
export class PiecemealStore extends ProjectFlowStore {
  readonly piecemealListStore = this.pagedInProject<MaterialRow>(todoMaterialList);
  readonly piecemealRecordListStore = this.pagedInProject<PiecemealPurchase>(purchaseList, { source: 1 });
  readonly procurementCashListStore = this.pagedInProject<CashPurchaseOrder, DayCounts>(getCashList);
  readonly procurementCompanyCashListStore = this.pagedInProject<CashPurchaseOrder, DayCounts>(getCashList);

  @observableRef accessor selectedList: readonly MaterialRow[] = [];
  @observableRef accessor addInfo: MaterialRow = NEW_MATERIAL;
  @observableRef accessor addInfoList: readonly MaterialRow[] = [newDraft()];
  @observableRef accessor supplierInfo: Partial<SupplierRecord> = {};
  @observableRef accessor total: unknown;
  /** Whether materials that wait for their purchase may be bought this way: "true" or true. */
  @observable accessor channelResult: string | boolean | null | undefined;
  @observableRef accessor purchaseUsers: readonly { purchaser?: string | null }[] = [];
  @observableRef accessor approvalSetting: MaterialApprovalSetting = {};

  @action changeSelectedList(ids: readonly unknown[]) {
    this.selectedList = ids.flatMap<MaterialRow>((id) => {
      const held = this.selectedList.find((line) => line.id === id);
      const row = this.piecemealListStore.list.find((line) => line.id === id);
      return held ?? (row ? { ...withUnit(row), count: row.applyCount } : []);
    });
  }

  /** A list becomes the cart; one line joins it, unless its material is there already. */
  @action setSelectedList(lines: readonly MaterialRow[] | MaterialRow) {
    if (Array.isArray(lines)) {
      this.selectedList = lines;
      return;
    }
    const line = lines as MaterialRow;
    const { supplierMaterial } = line;
    if (supplierMaterial && this.selectedList.some((one) => one.supplierMaterial === supplierMaterial)) return;
    this.selectedList = [...this.selectedList, line];
  }

  @action clearSelected() {
    this.selectedList = [];
  }

  @action editMaterialItem(index: number, line: MaterialRow) {
    this.selectedList = this.selectedList.map((one, i) => (i === index ? line : one));
  }

  @action clearSupplierInfo() {
    this.supplierInfo = {};
  }

  @floatLoading
  async submitMaterial(form: object) {
    return submitInquiryList({ ...(await this.flowProject()), ...form, itemList: this.selectedList });
  }

  @floatLoading
  async registerMaterial(form: PiecemealPurchase) {
    const project = await this.flowProject();
    const purchase = { ...this.supplierInfo, itemsList: this.selectedList, ...project, ...form, source: 1 };
    return (form.id ? updateRegisterMaterial : submitRegisterMaterial)(purchase);
  }

  @floatLoading
  async addMaterialList(drafts: readonly MaterialRow[]) {
    const created = await addToLibrary(this.root, drafts, (await this.flowProject()).projectId);
    runInAction(() => {
      for (const record of created) this.setSelectedList(withUnit(toCartLine(record)));
      this.addInfoList = [newDraft()];
    });
    return created;
  }

  @floatLoading
  async addMaterial() {
    const created = await addOneToLibrary(this.addInfo, (await this.flowProject()).projectId);
    if (created) {
      this.setSelectedList(withUnit(toCartLine(created)));
      this.keep({ addInfo: { ...NEW_MATERIAL, isApply: 0 } });
    }
    return created;
  }

  async fetchCashProcurementDetail(params: { id: string }) {
    return getCashProcurementDetail(params);
  }

  @floatLoading
  async fetchDeleteProcurement(params: { id: string }) {
    await deleteProcurement(params);
  }

  async fetchInquiryTotal() {
    const total = await getInquiryTotal(await this.inProject());
    this.keep({ total });
    return total;
  }

  async fetchMaterialPrice() {
    const supplierMaterialList = this.selectedList.map(({ id }) => id);
    return getMaterialPrice({ ...(await this.flowProject()), supplierMaterialList });
  }

  async fetchChannel() {
    const channel = await getChannel(await this.root.getProjectId());
    this.keep({ channelResult: channel });
    return channel;
  }

  /** The purchasers, as the options of a filter. */
  async fetchPurchaseUsers() {
    const users = (await getPurchaseUsers(await this.inProject())) ?? [];
    this.keep({ purchaseUsers: users });
    return [{ title: '全部', select: true }, ...users.map(({ purchaser }) => ({ title: purchaser }))];
  }

  async fetchApprovalSetting() {
    const setting = (await getApprovalSetting(await this.inProject())) ?? {};
    this.keep({ approvalSetting: setting });
    return setting;
  }

  @floatLoading
  fetchCashCreate(order: CashPurchaseOrder) {
    return (order.orderId ? getCashUpdate : getCashCreate)(order);
  }

  async fetchCashDetail(params: { orderId: string }) {
    return getCashDetail(params);
  }

  @floatLoading
  async fetchCashDelete(params: { orderId: string }) {
    await getCashDelete(params);
  }

  /** Starts the approval of an order's payment. */
  @floatLoading
  fetchStartProcess(order: object) {
    return getStartProcess(order);
  }

  async fetchSelectableFlow() {
    return (await getSelectableFlow()) ?? [];
  }

  /** Starts an order's own approval. */
  @floatLoading
  fetchCashOrderApproval(order: object) {
    return getCashOrderApproval(order);
  }
}

function withUnit(line: MaterialRow): MaterialRow {
  const unit = line.unitName || line.unit;
  return { ...line, unit, unitName: unit };
}
