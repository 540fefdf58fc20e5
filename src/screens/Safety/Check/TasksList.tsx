import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { taskStatusOf } from '~/screens/Safety/shared/taskStatus';
import type { CheckRecordEntry } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

/** The checks of one item, one by one. */
export default function TasksList({ route }: ScreenProps<'TasksList'>) {
  const { id: checkItemId, name } = route.params;
  const { safetyStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const checks = useLoaded(
    () => safetyStore.fetchCheckRecordList({ checkItemId, projectId }),
    [checkItemId, projectId],
  );
  return (
    <View style={styles.page}>
      <Text style={styles.name}>{name}</Text>
      <RefreshList
        load={checks}
        data={checks.data}
        white
        ListEmptyComponent={<NoContentView textTips="暂无数据" />}
        renderRow={({ item }) => (
          <CheckRow check={item} onPress={() => navigate('TasksDetail', { topInfo: item, projectId })} />
        )}
      />
    </View>
  );
}

function CheckRow({ check, onPress }: { check: CheckRecordEntry; onPress: () => void }) {
  const { title, color } = taskStatusOf(check.status);
  return (
    <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
      <Text style={styles.check}>
        {`${formatDate(check.checkEndTime, 'YYYY年MM月DD') ?? ''} 第${check.serialNumber ?? '-'}次检查`.trim()}
      </Text>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text style={[styles.status, { color }]}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  name: { padding: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold' },
  row: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  check: { flex: 1, fontSize: fontSizes.body },
  dot: { width: 6, height: 6, borderRadius: 3, marginRight: spaces.xs },
  status: { fontSize: fontSizes.note },
});
