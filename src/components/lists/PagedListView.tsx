import equal from 'fast-deep-equal';
import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { failureOf } from '~/framework/loading';
import type { PagedListStore } from '~/framework/PagedListStore';
import { plainCopy } from '~/utils/plainCopy';
import { useInFront } from '../hooks/useInFront';
import { useShownAgain } from '../hooks/useShownAgain';
import { NoNetworkView } from '../states/NoNetworkView';
import { DataTable, type DataTableProps } from '../table/DataTable';
import { DataList, type FlatDataListProps } from './DataList';
import { PagingFooter } from './PagingFooter';

export interface PagedListHandle {
  /** Reloads the rows shown. */
  handleRefresh: () => Promise<void>;
}

interface PagedListSettings<Row> {
  store: PagedListStore<Row>;
  /** Filters of the list; it reloads when they change. */
  params?: object;
  /** Holds back the loads that the view starts, while it is hidden or when its screen starts them. */
  frozen?: boolean;
  checkFilter?: (rows: readonly Row[]) => readonly Row[];
  /** Whether pulling down reloads; it does unless it says otherwise. */
  hasRefresh?: boolean;
  /** Called before a pull-down reloads. */
  onRefresh?: () => void;
  /** Called when the first page has come that the view loaded when it was shown. */
  onInit?: () => void;
  /** Drawn below the paging footer. */
  ListFooterComponent?: ReactNode;
  /** That footer leads to further rows, so the last page isn't called the end. */
  goesOn?: boolean;
  tableFooter?: ReactNode;
  ref?: Ref<PagedListHandle>;
}

type Own = keyof PagedListSettings<unknown> | 'refreshing';

export interface PagedRowsProps<Row>
  extends PagedListSettings<Row>,
    Omit<FlatDataListProps<Row>, Own | 'data' | 'isGroup'> {
  columns?: undefined;
}

export interface PagedTableProps<Row> extends PagedListSettings<Row>, Omit<DataTableProps<Row>, Own | 'dataSource'> {}

const EMPTY = { emptyCode: 'content', emptyTitle: '暂无数据' };
const NOTHING_FOUND = {
  emptyCode: 'search',
  emptyTitle: '无结果',
  emptyProps: { note: '尝试其它搜索条件试试', bold: true },
};

/** The rows of a paged list, as a table when it has columns, loaded page by page as the person scrolls. */
export const PagedListView = observer(function PagedListView({
  store,
  params,
  frozen = false,
  checkFilter,
  hasRefresh = true,
  onRefresh,
  onInit,
  ListFooterComponent,
  goesOn,
  tableFooter,
  ref,
  ...look
}: PagedRowsProps<unknown> | PagedTableProps<unknown>) {
  const own = useOwnQuestion(store);
  const isOpening = useFirstPage({ store, params, frozen, onInit }, own.claim);

  const refresh = async (options?: { fromTop: boolean }) => {
    onRefresh?.();
    await store.refreshList(options).catch(ignore);
  };
  const startOver = () => refresh({ fromTop: true });
  const loadNext = () => store.getPageList().catch(ignore);
  useImperativeHandle(ref, () => ({ handleRefresh: () => refresh() }));

  // A list without rows is empty only once that is what the service has said.
  if (!own.isCovered && (isOpening || store.initLoading || (!store.list.length && store.listLoading))) {
    return (
      <NoNetworkView
        title={failureOf(store.listLoading)?.message || '网络错误'}
        isLoading={isOpening || store.listLoading === 1}
        onRefresh={startOver}
      />
    );
  }

  const rows = checkFilter ? checkFilter(own.list) : own.list;
  const empty = {
    ...(store.isSearch ? NOTHING_FOUND : EMPTY),
    // A code would replace the caller's picture.
    ...(look.emptySource ? { emptyCode: undefined } : null),
  };
  const footer = (
    <PagingFooter store={store} onMore={loadNext} goesOn={goesOn}>
      {ListFooterComponent}
      {tableFooter}
    </PagingFooter>
  );
  const scrolling = {
    ...(hasRefresh
      ? { onRefresh: startOver, refreshing: store.refreshLoading === 1 }
      : { alwaysBounceVertical: false }),
    // At the end of the list every move would repeat what has failed: that is left to the button.
    onEndReached: () => {
      if (!failureOf(store.listLoading)) loadNext();
    },
    ListFooterComponent: footer,
  };
  if (look.columns) {
    return (
      <DataTable
        hasEmpty
        nestedScrollEnabled
        {...empty}
        {...look}
        {...scrolling}
        scrollY
        tableFooter={footer}
        dataSource={rows}
      />
    );
  }
  return <DataList onEndReachedThreshold={0} nestedScrollEnabled {...empty} {...look} {...scrolling} data={rows} />;
}) as {
  <Row>(props: PagedTableProps<Row>): ReactElement;
  <Row>(props: PagedRowsProps<Row>): ReactElement;
};

/**
 * A list of the root store may be asked for something else by a screen above, such as another project's. What is shown
 * here stays as it was meanwhile, and goes on where it was once the person is back.
 */
function useOwnQuestion<Row>(store: PagedListStore<Row>) {
  const isInFront = useInFront();
  const [view] = useState({});
  const own = useRef({ store, state: store.remember(), isCovered: false });
  if (own.current.store !== store) own.current = { store, state: store.remember(), isCovered: false };
  const { current } = own;
  if (!isInFront() && store.shownBy !== undefined && store.shownBy !== view) current.isCovered = true;
  if (!current.isCovered) current.state = store.remember();

  const claim = () => {
    store.shownBy = view;
  };
  useEffect(() => {
    if (isInFront()) store.shownBy = view;
  }, [store, view, isInFront]);

  useShownAgain(() => {
    if (!own.current.isCovered && !store.isElsewhere) return;
    own.current.isCovered = false;
    claim();
    store.resume(own.current.state).catch(ignore);
  });

  return { isCovered: current.isCovered, list: current.state.list, claim };
}

/** Loads the first page when the list is shown and whenever it is to show something else. */
function useFirstPage<Row>({ store, params, frozen = false, onInit }: PagedListSettings<Row>, claim: () => void) {
  const [isOpening, setOpening] = useState(!frozen);
  const last = useRef<{ store: unknown; params?: object; frozen: boolean }>(undefined);
  /** Stands for the load that has yet to succeed. */
  const owed = useRef<object>(undefined);

  useEffect(() => {
    const before = last.current;
    last.current = { store, params: plainCopy(params), frozen };
    const isOtherStore = before !== undefined && before.store !== store;
    const isDue = !before || isOtherStore || (params && !equal(plainCopy(params), before.params));
    if (isDue) owed.current = {};
    const isThawed = before?.frozen && owed.current;
    const isTime = isOtherStore || (!frozen && (isDue || isThawed));
    if (!isTime) return;

    const load = owed.current;
    setOpening(false);
    claim();
    store.initList(params).then(() => {
      if (owed.current === load) owed.current = undefined;
      if (!before) onInit?.();
    }, ignore);
  });

  return isOpening;
}

/** The store's flags tell of a failure. */
const ignore = () => {};
