import { action, computed, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { type LoadingFlag, pageLoading } from '~/framework/loading';
import { type StockItem, warehouseStockList } from '~/services/Stock/stock';

/** The stock by warehouse, one shown at a time, with a mark on each row. */
export class StockListStore extends BaseStore {
  @observableRef accessor stockGroups: readonly { stockName?: string | null; items: readonly StockItem[] }[] = [];
  @observable accessor selectStockGroupIndex = 0;
  @observableRef accessor stockListLoading: LoadingFlag;

  @computed get selectStocks() {
    return this.stockGroups[this.selectStockGroupIndex]?.items ?? [];
  }

  @computed get flattenStockList() {
    return this.stockGroups.flatMap(({ items }) => items);
  }

  @pageLoading('stockListLoading')
  async fetchStockList(request: object) {
    const list = (await warehouseStockList(request))?.list ?? [];
    const stockGroups = list.map(({ stockName, items }) => ({
      stockName,
      items: (items ?? []).map((item) => ({ ...item, stockName })),
    }));
    this.keep({ stockGroups, selectStockGroupIndex: 0 });
    return list;
  }

  @action changeSelectGroup(index: number) {
    this.selectStockGroupIndex = index;
  }

  @action changeItemCheckStatus(index: number, checked: boolean) {
    const items = this.selectStocks.map((item, at) => (at === index ? { ...item, checked } : item));
    this.stockGroups = this.stockGroups.map((group, at) =>
      at === this.selectStockGroupIndex ? { ...group, items } : group,
    );
  }

  @action clearData() {
    this.stockGroups = [];
    this.selectStockGroupIndex = 0;
  }
}
