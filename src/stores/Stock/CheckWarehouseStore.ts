import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { type WarehouseRecord, warehouseList } from '~/services/Stock/stock';
import type { StocktakingDocument, StocktakingItem } from '~/services/Stock/stocktaking';
import * as api from '~/services/Stock/stocktaking';

type Lines = readonly StocktakingItem[];

/** By a line's `pageIndex`. */
const LISTS = ['checkMaterialList', 'checkProfitList', 'checkLossList', 'checkNormalList'] as const;

/** The line with that count confirmed; nothing for a count that is no number. */
function confirmed(line: StocktakingItem | undefined, count = line?.tempCount): StocktakingItem | undefined {
  if (!line || !String(count ?? '').trim() || !Number.isFinite(Number(count))) return;
  const difference = Number(count) - Number(line.count ?? 0);
  return { ...line, tempCount: count, stocktakingCount: count, pageIndex: difference > 0 ? 1 : difference < 0 ? 2 : 3 };
}

const replaced = (lines: Lines, line: StocktakingItem) => lines.map((one) => (one.id === line.id ? line : one));

/** Stock-taking: what is counted in a warehouse, against its book. */
export class CheckWarehouseStore extends BaseStore {
  readonly checkWarehouseListStore = this.documents(1);
  readonly checkWarehouseSearchListStore = this.documents(1);
  readonly checkWarehouseDraftboxStore = this.documents(2);
  readonly checkWarehouseSearchDraftboxStore = this.documents(2);

  @observableRef accessor checkMaterialList: Lines = [];
  @observableRef accessor checkProfitList: Lines = [];
  @observableRef accessor checkLossList: Lines = [];
  @observableRef accessor checkNormalList: Lines = [];
  @observableRef accessor checkSearchList: Lines = [];
  @observableRef accessor checkWarehousePersonList: readonly object[] = [];
  @observableRef accessor checkWarehouseDetailData: StocktakingDocument = {};
  @observableRef accessor warehouseList: readonly WarehouseRecord[] = [];
  returnDeleted: unknown;

  @observableRef accessor submitLoading: LoadingFlag;
  @observableRef accessor editLoading: LoadingFlag;
  @observableRef accessor checkWarehouseDeleteLoading: LoadingFlag;
  @observableRef accessor loadWarehouseMaterialList: LoadingFlag;
  @observableRef accessor warehouseListLoading: LoadingFlag;

  getProjectInfo() {
    return this.root.getProjectInfo();
  }

  private documents(status: number) {
    return this.pagedInProject<StocktakingDocument>(api.fetchCheckWorehouseList, { status });
  }

  @pageLoading('submitLoading')
  async submitCheckWarehouse(document: StocktakingDocument) {
    return api.sumbitCheckWarehouseDetail(await this.inProject(document));
  }

  @pageLoading('editLoading')
  async editCheckWarehouse(document: StocktakingDocument) {
    return api.editCheckWarehouseDetail(await this.inProject(document));
  }

  @pageLoading('checkWarehouseDeleteLoading')
  async fetchDeleteCheckWarehouse(params: object) {
    this.returnDeleted = await api.deleteCheckWarehouseList(params);
  }

  @pageLoading('loadWarehouseMaterialList')
  async fetchWarehouseMaterialList(params: object) {
    const answer = await api.getWarehouseMaterialList(params);
    this.keep({ checkMaterialList: answer?.list ?? [], checkProfitList: [], checkLossList: [], checkNormalList: [] });
    return answer;
  }

  async fetchCheckWarehousePersonList(params: object) {
    this.keep({ checkWarehousePersonList: (await api.fetchCheckWarehousePersonList(params))?.list ?? [] });
    return this.checkWarehousePersonList;
  }

  @pageLoading('warehouseListLoading')
  async fetchWarehouseList(params: object) {
    const answer = await warehouseList(params);
    this.keep({ warehouseList: answer?.list ?? [] });
    return answer;
  }

  @floatLoading
  async fetchCheckWarehouseDetail(id: string) {
    this.keep({ checkWarehouseDetailData: (await api.getCheckWarehouseDetail({ id })) ?? {} });
  }

  @action editCheckDetailItem(kind: number, index: number, line: StocktakingItem) {
    const list = LISTS[kind];
    if (list) this[list] = this[list].map((one, at) => (at === index ? line : one));
  }

  @action checkMaterSubmitItem(index: number, line?: StocktakingItem) {
    const counted = confirmed(line);
    if (!counted) return;
    const kind = line?.pageIndex ?? 0;
    if (counted.pageIndex === kind) return this.editCheckDetailItem(kind, index, counted);
    this[LISTS[kind]] = this[LISTS[kind]].filter((_, at) => at !== index);
    this.append(counted);
  }

  /** Takes a count back. */
  @action deleteCheckDetailItem(line?: StocktakingItem) {
    if (!line) return;
    this.drop((one) => one.id === line.id);
    this.append({ ...line, stocktakingCount: line.count, pageIndex: 0 });
  }

  @action editSearchCheckDetailItem(line: StocktakingItem) {
    const list = LISTS[line.pageIndex ?? 0];
    this[list] = replaced(this[list], line);
  }

  @action checkSearchMaterSubmitItem(line?: StocktakingItem) {
    const counted = confirmed(line);
    if (!counted) return;
    this.drop((one) => (counted.materialId ? one.materialId === counted.materialId : one.id === counted.id));
    this.append(counted);
    this.checkSearchList = replaced(this.checkSearchList, counted);
  }

  @action checkWarehouseSearchName(text: string) {
    this.checkSearchList = LISTS.flatMap((list) => this[list]).filter((one) => (one.materialName ?? '').includes(text));
  }

  /** Sorts the lines of the loaded document into the lists, each into exactly one. */
  @action editCheckDetailList() {
    for (const line of this.checkWarehouseDetailData.itemList ?? []) {
      this.drop((one) => one.id === line.id);
      this.append(confirmed(line, line.stocktakingCount ?? null) ?? { ...line, pageIndex: 0 });
    }
  }

  private append(line: StocktakingItem) {
    const list = LISTS[line.pageIndex ?? 0];
    this[list] = [...this[list], line];
  }

  private drop(isMeant: (line: StocktakingItem) => boolean) {
    for (const list of LISTS) this[list] = this[list].filter((line) => !isMeant(line));
  }
}
