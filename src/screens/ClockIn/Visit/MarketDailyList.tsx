/*
 * Pages through the visit days of the salesperson whose id came with the route, and opens the
 * detail of a day when its card is pressed.
 */
import { useState } from 'react';
import { PagedListView } from '~/components/lists/PagedListView';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { DailyLines, VisitCard } from './VisitCard';

/** The days on which a salesperson has visited companies. */
export default function MarketDailyList({ route }: ScreenProps<'MarketDailyList'>) {
  const { visitStore } = useStores();
  // Handed over uncalled, the getter is React's initializer, so later renders keep the same page
  // store.
  const [store] = useState(visitStore.getVisitDailyPageStore);
  return (
    <PagedListView
      store={store}
      params={{ userId: route.params.id }}
      emptyTitle="暂无拜访记录"
      renderRow={({ item }) => (
        <VisitCard
          avatar={item.avatar}
          onPress={() => push('MarketDailyDetail', { id: item.id, userName: `${item.userName ?? ''}拜访记录` })}
        >
          <DailyLines daily={item} />
        </VisitCard>
      )}
    />
  );
}
