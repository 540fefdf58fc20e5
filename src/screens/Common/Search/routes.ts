import type { ReactElement, ReactNode } from 'react';
import type { RowInfo } from '~/components/lists/DataListRow';
import type { PagedListStore } from '~/framework/PagedListStore';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { MatchTest } from '~/stores/LocalSearchStore';

/**
 * Wraps what a row does when it is pressed: the search screen closes afterwards, unless `handler`
 * returns false.
 */
// biome-ignore lint/suspicious/noExplicitAny: a row passes what it likes
export type Press = <Args extends any[]>(handler?: (...args: Args) => unknown) => (...args: Args) => void;

/** What is searched, how results look, and where the answer goes. */
// biome-ignore lint/suspicious/noExplicitAny: rows are as the caller has them
export interface SearchListParams<Row = any> {
  /** Whether `store` searches on the service, instead of `filterFuc` among `data`. */
  remote?: boolean;
  data?: readonly Row[];
  filterFuc?: MatchTest<Row>;
  store?: PagedListStore<Row>;
  /** The query field that carries the text. */
  searchKey?: string;
  /** Query fields sent with every search. */
  initParams?: object;
  renderItem?: (row: RowInfo<Row>, searchValue: string, press: Press) => ReactElement | null;
  rowKey?: string;
  placeholder?: string;
  /** The text in the field at first. */
  defaultValue?: string;
  /** Where the device keeps the history; without it there is none. */
  cacheKey?: string;
  onSubmit?: (text: string) => void;
  /** Further properties of the result list. */
  listProps?: object;
  /** The same, worked out at every drawing. */
  getDynamicListProps?: () => object;
  // biome-ignore lint/suspicious/noExplicitAny: they get `bottomProps` or `modalProps` as well
  renderBottom?: (props: any) => ReactNode;
  bottomProps?: object;
  // biome-ignore lint/suspicious/noExplicitAny: see renderBottom
  renderModal?: (props: any) => ReactNode;
  modalProps?: object;
}

type SearchPaymentListParams = Omit<SearchListParams, 'listProps' | 'getDynamicListProps'>;

export interface SearchRouteParams {
  SearchList: SearchListParams;
  SearchPaymentList: SearchPaymentListParams;
}

export const searchRoutes: Routes<SearchRouteParams> = {
  SearchList: route(() => import('./SearchList')),
  SearchPaymentList: route(() => import('./SearchPaymentList')),
};
