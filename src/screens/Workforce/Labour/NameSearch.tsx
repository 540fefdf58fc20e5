/*
 * Loads a whole list up front and filters it in memory, so typing sends no request. LoadState is
 * shown until the load has succeeded; after that the page stays blank below the header until
 * something is typed. The caller decides what is loaded and how a match is drawn.
 */
import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { SearchHeader } from '~/components/search/SearchHeader';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen } from '~/navigation/navigate';

/**
 * The id and team id make the row key; only the name is searched.
 */
interface Named {
  id: string;
  name?: string | null;
  teamId?: string | null;
}

interface NameSearchProps<Row> {
  load: () => Promise<readonly Row[]>;
  emptyTitle: string;
  renderRow: (row: Row) => ReactNode;
}

/** Finds records by name among all of the project, which it loads once. */
export function NameSearch<Row extends Named>({ load, emptyTitle, renderRow }: NameSearchProps<Row>) {
  const { key } = useRoute();
  // Undefined means nothing was typed yet, which also holds back the empty notice.
  const [text, setText] = useState<string>();
  const { data = [], isLoaded, loading, reload } = useLoaded(load);
  // Plain, case-sensitive matching of a part of the name. A record without a name never matches,
  // and an empty text finds nothing instead of everything.
  const found = text ? data.filter(({ name }) => name?.includes(text)) : [];
  return (
    <>
      <SearchHeader placeholder="搜索词" onChangeText={setText} onCancel={() => closeScreen(key)} />
      {!isLoaded && <LoadState loading={loading} onRefresh={reload} />}
      {isLoaded && text !== undefined && (
        <DataList
          data={found}
          // Somebody can be in two teams.
          keyExtractor={({ id, teamId }) => `${id} ${teamId}`}
          emptyCode="search"
          emptyTitle={emptyTitle}
          keyboardShouldPersistTaps="handled"
          renderRow={({ item }) => renderRow(item)}
        />
      )}
    </>
  );
}
