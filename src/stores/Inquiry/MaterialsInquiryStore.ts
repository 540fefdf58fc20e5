import { action, observableRef } from 'mobx';
import { floatLoading } from '~/framework/loading';
import {
  cancelInquiryList,
  inquiryList,
  type MaterialInquiry,
  submitInquiryList,
} from '~/services/Inquiry/materialCart';
import { addMaterialTrilateral, type MaterialRow, materialList } from '~/services/Material/material';
import { type PiecemealPurchase, submitRegisterMaterial } from '~/services/Procurement/piecemeal';
import { todoMaterialList } from '~/services/Procurement/procurementWait';
import { ProjectFlowStore } from '~/stores/DataCenter/ProjectFlowStore';
import { NEW_MATERIAL } from '~/stores/Material/newMaterials';
import { isSameId } from '~/utils/ids';
import { keepCartByProject } from '../cartByProject';
import type { RootStore } from '../RootStore';

type Cart = readonly MaterialRow[];
type Supplier = Pick<PiecemealPurchase, 'supplierId' | 'supplierName'>;

/** Two carts: waiting materials to inquire about, and materials of the library whose cash purchase is registered. */
export class MaterialsInquiryStore extends ProjectFlowStore {
  readonly todoInquiryStore = this.pagedInProject<MaterialRow>(todoMaterialList);
  readonly inquiryIngStore = this.pagedInProject<MaterialInquiry>(inquiryList);
  readonly materialListStore = this.pagedInProject<MaterialRow>(materialList);

  @observableRef accessor selectedList: Cart = [];
  @observableRef accessor registerSelectedList: Cart = [];
  @observableRef accessor supplierInfo: Supplier = {};

  constructor(root: RootStore) {
    super(root);
    const empty = { selectedList: [], registerSelectedList: [], supplierInfo: {} };
    keepCartByProject(root, {
      take: () => {
        const { selectedList, registerSelectedList, supplierInfo } = this;
        return { selectedList, registerSelectedList, supplierInfo };
      },
      put: (cart) => this.keep(cart ?? empty),
      empty: () => this.keep(empty),
    });
  }

  // The inquiry.
  checkSelected(row: MaterialRow) {
    return holds(this.selectedList, row);
  }

  @action setSelectedList(row: MaterialRow) {
    const unit = row.unitName || row.unit;
    this.selectedList = toggled(this.selectedList, { ...row, supplierMaterial: keyOf(row), unit, unitName: unit });
  }

  @action editSelectedItem(index: number, row: MaterialRow) {
    this.selectedList = this.selectedList.map((one, at) => (at === index ? row : one));
  }

  @action clearSelected() {
    this.selectedList = [];
  }

  @floatLoading
  async addMaterial(typed: MaterialRow) {
    const created = await this.addToLibrary(typed);
    if (created && this.isCartOf(typed)) this.keep({ selectedList: joined(this.selectedList, created) });
    return created;
  }

  @floatLoading
  async submitMaterial(params?: object) {
    return submitInquiryList({ ...(await this.flowProject()), ...params, itemList: this.selectedList });
  }

  @floatLoading
  cancelMaterial(params: object) {
    return cancelInquiryList(params);
  }

  // The registration.
  checkRegisterSelected(row: MaterialRow) {
    return holds(this.registerSelectedList, row);
  }

  @action setRegisterSelectedList(row: MaterialRow) {
    this.registerSelectedList = toggled(this.registerSelectedList, row);
  }

  @action replaceRegisterSelected(rows: Cart) {
    this.registerSelectedList = rows;
  }

  clearRegisterSelected() {
    this.replaceRegisterSelected([]);
  }

  @action setSupplierInfo({ supplierName, supplierId }: Supplier) {
    this.supplierInfo = { supplierName, supplierId };
  }

  clearSupplierInfo() {
    this.setSupplierInfo({ supplierName: '', supplierId: '' });
  }

  @floatLoading
  async addRegisterMaterial(typed: MaterialRow) {
    const created = await this.addToLibrary(typed);
    if (!created || !this.isCartOf(typed)) return created;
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
    this.keep({ registerSelectedList: joined(this.registerSelectedList, row) });
    return created;
  }

  @floatLoading
  async registerMaterial(params?: PiecemealPurchase) {
    const project = await this.flowProject();
    return submitRegisterMaterial({ ...this.supplierInfo, ...project, ...params, items: this.registerSelectedList });
  }

  private async addToLibrary(typed: MaterialRow): Promise<MaterialRow | null> {
    return addMaterialTrilateral({ budgetType: '20', ...NEW_MATERIAL, ...typed });
  }

  /** By the time of an answer, another project's cart may lie here. */
  private isCartOf({ projectId }: MaterialRow) {
    return isSameId(projectId, this.root.projectId);
  }
}

/** Some rows of the waiting list have only an id. */
const keyOf = ({ supplierMaterial, id }: MaterialRow) => supplierMaterial || id;
const holds = (cart: Cart, row: MaterialRow) => cart.some((one) => keyOf(one) === keyOf(row));
const joined = (cart: Cart, row: MaterialRow) => (holds(cart, row) ? cart : [...cart, row]);
const toggled = (cart: Cart, row: MaterialRow) =>
  holds(cart, row) ? cart.filter((one) => keyOf(one) !== keyOf(row)) : [...cart, row];
