import { floatLoading } from '~/framework/loading';
import { materialList } from '~/services/Material/material';
import type { StockDocument, StockItem } from '~/services/Stock/stock';
import * as api from '~/services/Stock/stock';
import { addToLibrary, toCartLine } from '~/stores/Material/newMaterials';
import { quietly } from '~/utils/quietly';
import type { StockDraft } from './StockDraft';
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
      isLibrary: true,
    },
    [api.StockInTypeEnum.Transfer]: {
      source: this.transferMaterialListStore,
      take: (row) => ({ ...withUnit(row), remark: '', inCount: proposedCount(row.remainCount) }),
      save: api.addTransferOrderInWarehouse,
    },
  };

  fetchDetail(id: string) {
    return api.getInWarehouseDetail({ id });
  }

  protected remove(id: string) {
    return api.deleteInWarehouse({ id });
  }

  /** Adds typed materials to the library, and to the document that they are for. */
  @floatLoading
  async addMaterialList(rows: readonly StockItem[], draft: StockDraft) {
    const created = (await addToLibrary(this.root, rows, draft.project.projectId)).map((one) => toCartLine(one));
    draft.add(created);
    quietly(this.directMaterialListStore.refreshList());
  }
}
