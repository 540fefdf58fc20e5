/*
 * Lists salespeople page by page, with their department and number of visits, and opens the days
 * of the one whose card is pressed. The userId is both the key of a row and the id that the next
 * screen loads by.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { noteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { VisitCard } from './VisitCard';

/** The salespeople with their visits of today. */
export default function SalesDailyScreen() {
  const { visitStore } = useStores();
  const [store] = useState(visitStore.getVisitPeoplePageStore);
  // The name is passed on with its suffix already joined, so 陈国强 arrives as 陈国强销售日报; a missing
  // name leaves the suffix alone. A visit number of 0 is shown as 0, not as a dash.
  return (
    <PagedListView
      store={store}
      rowKey="userId"
      emptyTitle="暂无拜访记录"
      renderRow={({ item: { userId, userName, avatar, manageDepartmentName, visitNumber } }) => (
        <VisitCard
          avatar={avatar}
          onPress={() => push('MarketDailyList', { id: userId, userName: `${userName ?? ''}销售日报` })}
        >
          <Text style={styles.name}>{userName || '-'}</Text>
          <Text style={styles.note}>部门：{manageDepartmentName || '-'}</Text>
          <Text style={styles.note}>今日拜访: {visitNumber ?? '-'}</Text>
        </VisitCard>
      )}
    />
  );
}

const styles = StyleSheet.create({
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
});
