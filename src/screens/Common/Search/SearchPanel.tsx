import { observer } from 'mobx-react-lite';
import { type ComponentType, useCallback, useEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DataList } from '~/components/lists/DataList';
import type { RowInfo } from '~/components/lists/DataListRow';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchHeader } from '~/components/search/SearchHeader';
import { LocalSearchStore } from '~/stores/LocalSearchStore';
import { whiteColor } from '~/theme/colors';
import { addSearchTerm, readSearchHistory, searchTerms, writeSearchHistory } from '~/utils/searchHistory';
import type { Press, SearchListParams } from './routes';
import { SearchHistory } from './shared/SearchHistory';
import { useSearchScreen } from './shared/useSearchScreen';

export interface SearchPanelProps extends SearchListParams {
  onCancel: () => void;
  onSubmit: (text: string) => void;
  Header?: ComponentType<{
    value?: string;
    placeholder?: string;
    onChangeText: (text: string) => void;
    onSubmit: (text: string) => void;
    onCancel: () => void;
  }>;
  /** Whether the screen closes when a row was picked. */
  closesOnPick?: boolean;
}

/** A search screen's body: the bar, what was searched before, the results and what the caller adds. */
export const SearchPanel = observer(function SearchPanel({
  remote,
  data,
  filterFuc,
  store,
  searchKey = 'search',
  initParams,
  renderItem,
  rowKey,
  placeholder,
  defaultValue,
  cacheKey = '',
  listProps,
  getDynamicListProps,
  renderBottom,
  bottomProps,
  renderModal,
  modalProps,
  onCancel,
  onSubmit,
  Header = SearchHeader,
  closesOnPick = true,
}: SearchPanelProps) {
  const { isOpen, close } = useSearchScreen();
  const [search] = useState(() => new LocalSearchStore(data, filterFuc));
  const [history, setHistory] = useState(() => (cacheKey ? readSearchHistory(cacheKey) : ''));
  /** The query of the latest remote search. */
  const [params, setParams] = useState<object>();
  const [extraData, redrawRows] = useReducer((count: number) => count + 1, 0);
  const [visible, toggleModal] = useReducer((shown: boolean) => !shown, false);
  const { searchValue } = search;

  useEffect(() => {
    search.changeRecords(data, filterFuc);
  }, [search, data, filterFuc]);

  const keep = (next: string) => {
    if (writeSearchHistory(cacheKey, next)) setHistory(next);
  };
  const submit = (text: string) => {
    if (remote && store) setParams({ ...initParams, [searchKey]: text });
    else onSubmit(text);
  };
  const submitTyped = (text: string) => {
    if (remote && text && cacheKey) keep(addSearchTerm(history, text));
    submit(text);
  };

  const press: Press = useCallback(
    (handler) =>
      (...args) => {
        if (!isOpen()) return;
        redrawRows();
        const result = handler?.(...args);
        if (closesOnPick && result !== false) close();
      },
    [isOpen, close, closesOnPick],
  );
  const renderRow = useCallback(
    (row: RowInfo<unknown>) => renderItem?.(row, searchValue, press) ?? null,
    [renderItem, searchValue, press],
  );

  const results = {
    white: true,
    renderRow,
    rowKey,
    extraData,
    emptyCode: 'search',
    emptyTitle: '暂无搜索内容',
    keyboardDismissMode: 'on-drag',
    keyboardShouldPersistTaps: 'handled',
    ...listProps,
    ...getDynamicListProps?.(),
  } as const;

  return (
    <View style={styles.page}>
      <Header
        value={defaultValue}
        placeholder={placeholder}
        onChangeText={(text) => search.changeSearch(text)}
        onSubmit={submitTyped}
        onCancel={onCancel}
      />
      {cacheKey !== '' && !params && (
        <SearchHistory terms={searchTerms(history)} onPick={submit} onClear={() => keep('')} />
      )}
      <View style={styles.results}>
        {!remote && <DataList data={search.searchList} hasEmpty={searchValue !== ''} {...results} />}
        {store && params && <PagedListView store={store} params={params} {...results} />}
      </View>
      {renderBottom?.({ ...bottomProps, searchValue: searchValue || defaultValue, toggleModal })}
      {renderModal?.({ ...modalProps, visible, setVisible: toggleModal })}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  results: { flex: 1 },
});
