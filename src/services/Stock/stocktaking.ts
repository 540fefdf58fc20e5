/*
 * Covers counting the stock of a warehouse: fetching the rows to count, then storing, changing,
 * reading and removing the resulting documents. Its rows extend `StockItem` with the counted
 * figures.
 */
import { get, post } from '~/utils/ApiClient';
import type { StockItem } from './stock';

export type StocktakingItem = StockItem & {
  /** As counted: while it is typed, and once it is confirmed. */
  tempCount?: number | string | null;
  stocktakingCount?: number | string | null;
  /** 0 not counted, 1 above the book, 2 below it, 3 equal. */
  pageIndex?: number;
};

export interface StocktakingDocument {
  projectId?: string;
  itemList?: readonly StocktakingItem[] | null;
}

type Listed<Item> = { list?: readonly Item[] | null } | null;

export const fetchCheckWorehouseList = (body: object) => post('category/app/stocktaking/page/v1', body);
/**
 * Entries are typed as plain objects, so narrow them before reading a member.
 */
export const fetchCheckWarehousePersonList = (body: object) =>
  post<Listed<object>>('category/app/stocktaking/operator/list/v1', body);
/**
 * Gives flat rows, whereas `warehouseStockList` gives them grouped by warehouse.
 */
export const getWarehouseMaterialList = (body: object) =>
  post<Listed<StocktakingItem>>('category/app/stock/item/list/v2', body);
/**
 * Adding and editing have separate paths but accept the same loose body type, so the compiler
 * won't notice if they are mixed up.
 */
export const sumbitCheckWarehouseDetail = (body: object) => post('category/app/stocktaking/add/v1', body);
export const editCheckWarehouseDetail = (body: object) => post('category/app/stocktaking/edit/v1', body);
export const getCheckWarehouseDetail = (query: object) =>
  get<StocktakingDocument | null>('category/app/stocktaking/get/v1', query);
export const deleteCheckWarehouseList = (body: object) => post('category/app/stocktaking/remove/v1', body);
