import { useEffect, useRef, useState } from 'react';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { failureOf } from '~/framework/loading';
import type { PagedListStore } from '~/framework/PagedListStore';
import { quietly } from '~/utils/quietly';
import { DocumentSearchInput, type SearchField, UnderlineTabs } from './ListSearchHeader';

interface CountedTab<Counts> {
  label: string;
  value: number;
  count: keyof Counts;
}

interface CountingStore<Counts> {
  listStore: PagedListStore;
  fetchTotalCount(filters?: { name?: string }): Promise<Counts>;
}

/** The search field and status tabs of a list whose tabs count what the search finds. */
export function useCountedList<Counts>(
  store: CountingStore<Counts>,
  tabs: readonly CountedTab<Counts>[],
  statusKey = 'totalStatus',
) {
  const [text, setText] = useState<string>();
  const name = useAfterPause(text);
  const counts = useLoaded(() => store.fetchTotalCount({ name }));
  const { reload: count } = counts;
  const counted = useRef(name);
  useEffect(() => {
    if (counted.current !== name) count();
    counted.current = name;
  }, [name, count]);
  // What couldn't be counted isn't 0.
  const known = failureOf(counts.loading) ? undefined : counts.data;

  const searchParams: SearchField[] = [
    { key: 'name', component: DocumentSearchInput, onChange: setText },
    {
      key: statusKey,
      component: UnderlineTabs,
      tabs,
      renderTab: (tab: CountedTab<Counts>) => (known ? `${tab.label}(${known[tab.count] ?? 0})` : tab.label),
    },
  ];
  const refresh = () => {
    count();
    quietly(store.listStore.refreshList());
  };
  useShownAgain(refresh);
  return { frame: { searchParams, initParams: { [statusKey]: tabs[0].value }, onRefresh: count }, refresh };
}
