import { type ReactNode, useState } from 'react';
import { useAfterPause } from '../../components/hooks/useAfterPause';
import { Spacer } from '../../components/layout/Dividers';
import type { RowInfo } from '../../components/lists/DataListRow';
import { PagedListView } from '../../components/lists/PagedListView';
import { SearchHeader } from '../../components/search/SearchHeader';
import type { PagedListStore } from '../../framework/PagedListStore';
import { Page } from './rows';

interface PeopleSearchProps<Row> {
  store: PagedListStore<Row>;
  /** The field of the request that carries the text. */
  searchKey: string;
  placeholder: string;
  renderRow: (row: RowInfo<Row>) => ReactNode;
  onCancel: () => void;
}

/** Everybody at first; once typing pauses, those who match. */
export function PeopleSearch<Row>({ store, searchKey, placeholder, renderRow, onCancel }: PeopleSearchProps<Row>) {
  const [text, setText] = useState('');
  const params = { [searchKey]: useAfterPause(text) };
  return (
    <Page>
      <SearchHeader placeholder={placeholder} onChangeText={setText} onCancel={onCancel} />
      <PagedListView
        store={store}
        params={params}
        renderRow={renderRow}
        emptyCode="search"
        emptyTitle="无结果"
        onEndReachedThreshold={1}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        ListFooterComponent={<Spacer height={90} />}
      />
    </Page>
  );
}
