import { useEffect, useRef } from 'react';
import { useStable } from '~/components/hooks/useStable';
import type { PagedListStore } from '~/framework/PagedListStore';
import { DocumentSearchInput, type SearchField, UnderlineTabs } from './ListSearchHeader';

interface CountedTab<Counts> {
  label: string;
  value: number;
  count: keyof Counts;
}

interface CountingStore<Counts> {
  listStore: PagedListStore;
  totalCount: Counts;
  fetchTotalCount(filters?: { name?: string }): Promise<unknown>;
}

/** The search field and status tabs of a list whose tabs count what the search finds. For observers only. */
export function useCountedList<Counts>(
  store: CountingStore<Counts>,
  tabs: readonly CountedTab<Counts>[],
  statusKey = 'totalStatus',
) {
  const name = useRef<string>(undefined);
  const count = useStable(() => store.fetchTotalCount({ name: name.current }).catch(() => {}));
  useEffect(() => {
    count();
  }, [count]);

  const { totalCount } = store;
  const searchParams: SearchField[] = [
    {
      key: 'name',
      component: DocumentSearchInput,
      onChange: (text: string) => {
        name.current = text;
        count();
      },
    },
    {
      key: statusKey,
      component: UnderlineTabs,
      tabs,
      renderTab: (tab: CountedTab<Counts>) => `${tab.label}(${totalCount?.[tab.count] ?? 0})`,
    },
  ];
  const refresh = () => {
    count();
    store.listStore.refreshList().catch(() => {});
  };
  return { frame: { searchParams, initParams: { [statusKey]: tabs[0].value }, onRefresh: count }, refresh };
}
