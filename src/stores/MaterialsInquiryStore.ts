import { action, observable, observableRef } from 'mobx';
import { floatLoading } from '../framework/loading';
import { PagedListStore } from '../framework/PagedListStore';
import type { MaterialRow } from '../services/material';
import { addMaterialTrilateral } from '../services/materialApply';
import {
  type AbortDetail,
  abortList,
  addAbort,
  appliedList,
  cancelInquiryList,
  contractApprovalList,
  deleteProcurement,
  getCashProcurementDetail,
  getEnquiryDetailInfo,
  getEnquiryList,
  getExistReceipt,
  getInquiryTotal,
  getMaterialPrice,
  getProcurementAbortDetail,
  getWaitDetailInfo,
  inquiryList,
  type MaterialInquiry,
  type MaterialQuery,
  type NewAbort,
  type PiecemealPurchase,
  purchasesList,
  submitInquiryList,
  submitRegisterMaterial,
  todoMaterialList,
  type WaitInfo,
} from '../services/piecemeal';
import { materialList } from '../services/receipt';
import { NEW_MATERIAL } from './newMaterials';
import { ProjectFlowStore } from './ProjectFlowStore';

type Cart = readonly MaterialRow[];
type Supplier = Pick<PiecemealPurchase, 'supplierId' | 'supplierName'>;

/** Two carts: waiting materials to inquire about, and materials of the library whose cash purchase is registered. */
export class MaterialsInquiryStore extends ProjectFlowStore {
  readonly todoInquiryStore = this.pagedInProject<MaterialRow>(todoMaterialList);
  readonly inquiryIngStore = this.pagedInProject<MaterialInquiry>(inquiryList);
  readonly materialListStore = this.pagedInProject<MaterialRow>(materialList);
  readonly enquiryListStore = this.pagedInProject<MaterialInquiry>(getEnquiryList);
  readonly abortListStore = this.pagedInProject<MaterialRow>(abortList);
  readonly appliedListStore = this.pagedInProject<MaterialRow>(appliedList);
  readonly purchasesListStore = this.pagedInProject<MaterialRow>(purchasesList);
  readonly contractApprovalListStore = this.pagedInProject<MaterialRow>(contractApprovalList);

  @observable accessor cartVisible = false;
  @observableRef accessor selectedList: Cart = [];
  @observableRef accessor addInfo = NEW_MATERIAL;
  @observable accessor currentPageIndex = 0;

  @observable accessor registerCartVisible = false;
  @observableRef accessor registerSelectedList: Cart = [];
  @observableRef accessor addRegisterInfo = NEW_MATERIAL;
  @observableRef accessor supplierInfo: Supplier = {};

  @observableRef accessor cancelData: unknown;
  @observableRef accessor total: unknown;
  @observableRef accessor enquiryInfo: unknown;
  @observableRef accessor cashProcurementDetail: PiecemealPurchase = {};
  @observableRef accessor receiptResult: unknown;
  @observableRef accessor waitInfo: WaitInfo = {};
  @observableRef accessor procurementAbortDetail: AbortDetail = {};
  @observableRef accessor abortRes: unknown;

  // The inquiry.
  checkSelected(row: MaterialRow) {
    return holds(this.selectedList, row);
  }

  @action setSelectedList(row?: MaterialRow | null) {
    this.selectedList = toggled(this.selectedList, row);
  }

  /** The cart by its keys: a row that is there stays as it is, a new one comes from the waiting list. */
  @action changeSelectedList(keys: readonly unknown[]) {
    this.selectedList = keys.flatMap<MaterialRow>((key) => {
      const held = this.selectedList.find((row) => keyOf(row) === key);
      const row = this.todoInquiryStore.list.find((one) => keyOf(one) === key);
      if (held || !row) return held ?? [];
      const unit = row.unitName || row.unit;
      return { ...row, supplierMaterial: keyOf(row), unit, unitName: unit };
    });
  }

  @action editSelectedItem(index: number, row: MaterialRow) {
    this.selectedList = replaced(this.selectedList, index, row);
  }

  @action clearSelected() {
    this.selectedList = [];
  }

  @action setCartVisible(isVisible: boolean) {
    this.cartVisible = isVisible;
  }

  @action setShowCurrentPage(index: number) {
    this.currentPageIndex = index;
  }

  @action setAddInfo(fields: MaterialRow) {
    this.addInfo = { ...this.addInfo, ...fields };
  }

  @floatLoading
  async addMaterial() {
    const created = await this.addToLibrary(this.addInfo);
    if (created) this.keep({ selectedList: joined(this.selectedList, created), addInfo: NEW_MATERIAL });
    return created;
  }

  @floatLoading
  async submitMaterial(params?: object) {
    return submitInquiryList({ ...(await this.flowProject()), ...params, itemList: this.selectedList });
  }

  @floatLoading
  cancelMaterial(params: object) {
    return this.keepNewest('cancelData', cancelInquiryList(params), undefined);
  }

  fetchInquiryTotal() {
    return this.keepNewest('total', this.inProject().then(getInquiryTotal), undefined);
  }

  fetchEnquiryDetailInfo(id: string) {
    return this.keepNewest('enquiryInfo', this.inProject({ id }).then(getEnquiryDetailInfo), undefined, id);
  }

  getEnquiryPageStore(type: unknown) {
    return new PagedListStore<MaterialInquiry>(getEnquiryList, this.root, () => ({ type }));
  }

  // The registration.
  checkRegisterSelected(row: MaterialRow) {
    return holds(this.registerSelectedList, row);
  }

  @action setRegisterSelectedList(row?: MaterialRow | null) {
    this.registerSelectedList = toggled(this.registerSelectedList, row);
  }

  @action editRegisterMaterialItem(index: number, row: MaterialRow) {
    this.registerSelectedList = replaced(this.registerSelectedList, index, row);
  }

  editMaterialItem(index: number, row: MaterialRow) {
    this.editRegisterMaterialItem(index, row);
  }

  @action replaceRegisterSelected(rows: Cart) {
    this.registerSelectedList = rows;
  }

  clearRegisterSelected() {
    this.replaceRegisterSelected([]);
  }

  @action setRegisterCartVisible(isVisible: boolean) {
    this.registerCartVisible = isVisible;
  }

  @action setSupplierInfo({ supplierName, supplierId }: Supplier) {
    this.supplierInfo = { supplierName, supplierId };
  }

  clearSupplierInfo() {
    this.setSupplierInfo({ supplierName: '', supplierId: '' });
  }

  @action setRegisterAddInfo(fields: MaterialRow) {
    this.addRegisterInfo = { ...this.addRegisterInfo, ...fields };
  }

  @floatLoading
  async addRegisterMaterial() {
    const created = await this.addToLibrary(this.addRegisterInfo);
    if (!created) return created;
    const { category, materialName, origin, specification, supplierMaterial, unit } = created;
    const materialId = created.supplierMaterialId as string;
    const row = {
      category,
      materialName,
      origin,
      specification,
      supplierMaterial,
      materialId,
      unit,
      unitName: unit,
      addSource: 2,
    };
    this.keep({ registerSelectedList: joined(this.registerSelectedList, row), addRegisterInfo: NEW_MATERIAL });
    return created;
  }

  @floatLoading
  async registerMaterial(params?: PiecemealPurchase) {
    const project = await this.flowProject();
    return submitRegisterMaterial({ ...this.supplierInfo, ...project, ...params, items: this.registerSelectedList });
  }

  async fetchMaterialPrice() {
    const supplierMaterialList = this.registerSelectedList.map(({ supplierMaterial }) => supplierMaterial);
    return getMaterialPrice({ ...(await this.flowProject()), supplierMaterialList });
  }

  // Single records.
  async fetchCashProcurementDetail(params: { id: string }) {
    await this.keepNewest('cashProcurementDetail', getCashProcurementDetail(params), {}, params.id);
  }

  @floatLoading
  async fetchDeleteProcurement(params: { id: string }) {
    await deleteProcurement(params);
  }

  fetchExistReceipt(params: object) {
    return this.keepNewest('receiptResult', getExistReceipt(params), undefined);
  }

  fetchWaitDetailInfo(params: MaterialQuery) {
    return this.keepNewest('waitInfo', getWaitDetailInfo(params), {}, params.supplierMaterial);
  }

  async fetchProcurementAbortDetail(params: MaterialQuery) {
    await this.keepNewest('procurementAbortDetail', getProcurementAbortDetail(params), {}, params.supplierMaterial);
  }

  @floatLoading
  fetchAddAbort(params: NewAbort) {
    return this.keepNewest('abortRes', addAbort(params), undefined);
  }

  private async addToLibrary(entry: MaterialRow): Promise<MaterialRow | null> {
    return addMaterialTrilateral({ budgetType: '20', ...entry, projectId: await this.root.getProjectId() });
  }
}

/** Some rows of the waiting list have only an id. */
const keyOf = ({ supplierMaterial, id }: MaterialRow) => supplierMaterial || id;
const holds = (cart: Cart, row: MaterialRow) => cart.some((one) => keyOf(one) === keyOf(row));
const joined = (cart: Cart, row: MaterialRow) => (holds(cart, row) ? cart : [...cart, row]);
const replaced = (cart: Cart, index: number, row: MaterialRow) => cart.map((one, at) => (at === index ? row : one));

function toggled(cart: Cart, row: MaterialRow | null | undefined) {
  if (!row) return cart;
  return holds(cart, row) ? cart.filter((one) => keyOf(one) !== keyOf(row)) : [...cart, row];
}
