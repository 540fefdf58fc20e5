import dayjs from 'dayjs';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { HeadcountRecord } from '~/services/Diary/headcount';
import { useStores } from '~/stores/useStores';
import { noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { CountHistoryTable } from './CountHistoryTable';
import type { CountKind } from './countKinds';

interface CountHistoryListProps {
  kind: CountKind;
  day: string;
  projectId?: string;
}

/** The day's counts of people, or of machines. */
export function CountHistoryList({ kind, day, projectId }: CountHistoryListProps) {
  const { diaryStore } = useStores();
  const load = useLoaded(
    async () =>
      (await diaryStore.requestCountWorkerHistoryRequest({ projectId, type: kind.type, date: day })).list ?? [],
    { day, projectId },
  );
  const edit = (record: HeadcountRecord) =>
    push('CountDetailEdit', {
      id: record.id,
      projectId,
      projectName: record.projectName ?? undefined,
      countPosition: record.position,
      countAddList: record.itemList,
      currentDate: day,
      listType: kind.listType,
      titleName: `修改${dayjs(day).format('MM月DD日')}点${kind.type === 1 ? '人数' : '机械'}`,
      onRefresh: load.reload,
    });
  return (
    <RefreshList
      load={load}
      data={load.data}
      ListEmptyComponent={<EmptyView title="暂无数据" />}
      contentContainerStyle={styles.list}
      renderRow={({ item, index }) => (
        <View style={styles.card}>
          <Row style={styles.head}>
            <Text style={styles.title}>{`NO.${index + 1} ${item.projectName ?? '-'}`}</Text>
            <TouchableOpacity style={styles.edit} onPress={() => edit(item)} accessibilityRole="button">
              <Text style={styles.link}>修改</Text>
              <Chevron color={primaryColor} />
            </TouchableOpacity>
          </Row>
          <Text style={styles.position}>{`#${item.position || '--'}`}</Text>
          <CountHistoryTable record={item} kind={kind} />
          {item.recordTime ? <Text style={styles.time}>{`${item.recordTime.slice(5, 16)}提交`}</Text> : null}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: spaces.s, padding: spaces.edge },
  card: { padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  head: { alignItems: 'center' },
  title: { flex: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  edit: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minWidth: touchSize + spaces.m,
    minHeight: touchSize,
  },
  link: { color: primaryColor },
  position: { fontSize: fontSizes.body },
  time: { marginTop: spaces.s, fontSize: fontSizes.note, color: noteColor, textAlign: 'right' },
});
