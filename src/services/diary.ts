import type { PageQuery } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

/** A place on the site; some lists give just its name. */
export type ConstructionPart = string | { name?: string | null } | null;

export interface CostSubItem {
  name?: string | null;
  children?: readonly CostSubItem[] | null;
}

type Parts = readonly ConstructionPart[] | null;

export const getDiaryPartList = (body: object) => post<Parts>('/workflow/constructionPart/list/v1', body);
export const getHistoryPartList = (body: object) => post<Parts>('/workflow/constructionPart/user/list/v1', body);
export const getConstructionPartList = (body: object) => post<Parts>('/workflow/constructionPart/listLike/v1', body);
export const getCostPartList = (body: object) =>
  post<CostSubItem | null>('/contract/cost/subitem/getByProjectId/v1', body);
export const getStockHistoryPartList = (query: object) =>
  get<{ usePlaceList?: Parts } | null>('/category/stock/out/history/v1', query);
export const dailyNewSpaperlList = (query: PageQuery) => post('/office/project/daily/page', query);
