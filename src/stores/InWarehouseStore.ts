import { action, observableRef } from 'mobx';
import { floatLoading } from '~/framework/loading';
import { materialList } from '~/services/receipt';
import type { StockDocument, StockItem } from '~/services/warehouse';
import * as api from '~/services/warehouse';
import { quietly } from '~/utils/quietly';
import { addToLibrary, newDraft, toCartLine } from './newMaterials';
import { proposedCount, StockFlowStore, type StockKindRules } from './StockFlowStore';

const withUnit = ({ unitName, unit }: StockItem) => ({ unit: unitName || unit });

/** Taking material into a warehouse. */
export class InWarehouseStore extends StockFlowStore {
  readonly records = this.pagedInProject<StockDocument>(api.getInWarehouseList);
  readonly receivingMaterialListStore = this.pagedInProject<StockItem>(api.getReceivingInWarehouseList);
  readonly directMaterialListStore = this.pagedInProject<StockItem>(materialList, { budgetType: '20' });
  readonly returnMaterialListStore = this.pagedInProject<StockItem>(api.getReturnInWarehouseList);
  readonly transferMaterialListStore = this.pagedInProject<StockItem>(api.getTransferInWarehouseList);

  readonly kinds: Record<number, StockKindRules> = {
    [api.StockInTypeEnum.Receiving]: {
      source: this.receivingMaterialListStore,
      take: (row) => ({ ...withUnit(row), inCount: proposedCount(row.count) }),
      save: api.addReceivingOrderInWarehouse,
    },
    [api.StockInTypeEnum.Return]: {
      source: this.returnMaterialListStore,
      take: (row) => ({ ...withUnit(row), inCount: proposedCount(row.toReturnCount) }),
      save: api.addReturnOrderInWarehouse,
    },
    [api.StockInTypeEnum.Direct]: {
      source: this.directMaterialListStore,
      take: withUnit,
      save: api.addDirectOrderInWarehouse,
      // A material that was just added has no id yet.
      keyOf: (row) => row.supplierMaterial,
    },
    [api.StockInTypeEnum.Transfer]: {
      source: this.transferMaterialListStore,
      take: (row) => ({ ...withUnit(row), remark: '', inCount: proposedCount(row.remainCount) }),
      save: api.addTransferOrderInWarehouse,
    },
  };

  /** The rows of the form for new materials; never none. */
  @observableRef accessor addInfoList: readonly StockItem[] = [newDraft()];

  fetchDetail(id: string) {
    return api.getInWarehouseDetail({ id });
  }

  protected remove(id: string) {
    return api.deleteInWarehouse({ id });
  }

  /** A name in the last row brings another one. */
  @action editAddInfoItem(index: number, key: string, value: string) {
    const rows = this.addInfoList.map((row, at) => (at === index ? { ...row, [key]: value } : row));
    this.addInfoList = key === 'materialName' && index === rows.length - 1 ? [...rows, newDraft()] : rows;
  }

  /** Starts a row with what was searched for, and leaves those that are filled in. */
  @action suggestName(materialName: string) {
    if (this.addInfoList.some((row) => row.materialName === materialName)) return;
    this.addInfoList = [...this.typedRows(), newDraft({ materialName }), newDraft()];
  }

  @action deleteAddInfoItem(index: number) {
    const rest = this.addInfoList.filter((_, at) => at !== index);
    this.addInfoList = rest.length ? rest : [newDraft()];
  }

  typedRows() {
    return this.addInfoList.filter((row) => row.materialName || row.unit || row.specification);
  }

  /** Adds typed materials to the library, and to the cart of the direct stock-in. */
  @floatLoading
  async addMaterialList(rows: readonly StockItem[]) {
    const type = api.StockInTypeEnum.Direct;
    const created = (await addToLibrary(this.root, rows, await this.root.getProjectId())).map((one) => toCartLine(one));
    const keys = new Set([...this.cartOf(type), ...created].map((row) => this.keyOf(type, row)));
    this.changeSelected(type, [...keys], created);
    this.keep({ addInfoList: [newDraft()] });
    quietly(this.directMaterialListStore.initList());
  }
}
