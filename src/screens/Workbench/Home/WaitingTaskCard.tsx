import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import blueChevron from '~/assets/chevron_right_blue.png';
import { Text } from '~/components/text/Text';
import type { TodoPage } from '~/services/Workbench/todo';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor } from '~/theme/colors';
import { uriPrefix } from '~/utils/links';
import { EmptySection, type SectionLoad } from './EmptySection';
import { TodoRow } from './TodoRow';

/** The first open to-do, with a way to all of them. */
export function WaitingTaskCard({ data, load }: { data: TodoPage; load: SectionLoad }) {
  const { redirect } = useStores();
  const first = data.records?.[0];
  return (
    <View>
      <View style={styles.gap} />
      <View style={styles.header}>
        <Text style={styles.heading}>待办</Text>
        <TouchableOpacity
          style={styles.more}
          onPress={() => redirect(`${uriPrefix}workBench/waitingTasks`)}
          accessibilityRole="button"
        >
          <Text style={styles.moreText}>更多</Text>
          <Image source={blueChevron} style={styles.chevron} />
        </TouchableOpacity>
      </View>
      {first ? <TodoRow todo={first} /> : <EmptySection load={load} text="当前暂无待办" />}
    </View>
  );
}

const styles = StyleSheet.create({
  gap: { height: 6, backgroundColor: '#EDEDED' },
  header: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
  },
  heading: { fontSize: 18, fontWeight: 'bold' },
  more: { height: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  chevron: { width: 20, height: 20 },
  moreText: { color: primaryColor },
});
