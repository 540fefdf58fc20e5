import type { StockDocument, StockItem } from '~/services/Stock/stock';
import * as api from '~/services/Stock/stock';
import { proposedCount, StockFlowStore, type StockKindRules } from './StockFlowStore';

const taken = (row: StockItem) => ({
  unitName: row.unitName || row.unit,
  outCount: proposedCount(row.count),
  isReturn: 0,
});

/** Giving material out of the warehouses. */
export class OutWarehouseStore extends StockFlowStore {
  readonly records = this.pagedInProject<StockDocument>(api.getOutWarehouseList);
  /** The stock: every kind chooses from it, and the stock query shows it. */
  readonly materialListStore = this.pagedInProject<StockItem>(api.getOutMaterialList);

  readonly kinds: Record<number, StockKindRules> = {
    [api.StockOutTypeEnum.Receiving]: { source: this.materialListStore, take: taken, save: api.stockOut },
    [api.StockOutTypeEnum.Transfer]: {
      source: this.materialListStore,
      take: (row) => ({ ...taken(row), remark: '' }),
      save: api.stockAllotOut,
    },
    [api.StockOutTypeEnum.Wastage]: { source: this.materialListStore, take: taken, save: api.stockWastageOut },
    [api.StockOutTypeEnum.Return]: { source: this.materialListStore, take: taken, save: api.stockReturnOut },
  };

  fetchDetail(id: string) {
    return api.getOutWarehouseDetail({ id });
  }

  protected remove(id: string) {
    return api.deleteOutWarehouse({ id });
  }
}
