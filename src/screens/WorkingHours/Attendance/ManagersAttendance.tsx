import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { Avatar } from '~/components/media/Avatar';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ManagerAttendanceGroup, ManagerAttendanceRow } from '~/services/attendance';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** On how many days of this month a project's managers were there. */
export default function ManagersAttendance({ route: { params } }: ScreenProps<'ManagersAttendance'>) {
  const { attendanceStore } = useStores();
  const { projectId } = params;
  const load = useLoaded(() => attendanceStore.getManagersAttendanceList({ projectId }), projectId);
  return (
    <RefreshList
      load={load}
      data={load.data}
      rowKey="title"
      ListEmptyComponent={<NoContentView textTips="暂无数据" />}
      contentContainerStyle={styles.page}
      renderRow={({ item }) => <GroupCard group={item} />}
    />
  );
}

const GroupCard = ({ group: { title, data } }: { group: ManagerAttendanceGroup }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title || '-'}</Text>
    {data?.map((person, index) => (
      <ManagerRow key={person.baseId} person={person} isFirst={!index} />
    ))}
  </View>
);

const ManagerRow = ({ person, isFirst }: { person: ManagerAttendanceRow; isFirst: boolean }) => (
  <TouchableOpacity
    style={[styles.row, !isFirst && styles.line]}
    onPress={() => navigate('ManagersAttendanceDetail', { baseId: person.baseId })}
    accessibilityRole="button"
  >
    <Avatar small isAvatar src={person.headPhoto} />
    <View style={styles.texts}>
      <Row style={styles.names}>
        {person.stationText ? (
          <Text numberOfLines={1} style={styles.tag}>
            {person.stationText}
          </Text>
        ) : null}
        <Text numberOfLines={1} style={styles.name}>
          {person.name || '-'}
        </Text>
      </Row>
      <Text numberOfLines={1} style={styles.phone}>
        {person.phone}
      </Text>
    </View>
    <Text style={styles.days}>{`本月考勤数：${person.attendanceDays ?? 0}`}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: spaces.edge, paddingTop: 0 },
  card: { marginTop: spaces.edge, paddingHorizontal: spaces.m, borderRadius: 6, backgroundColor: whiteColor },
  title: { paddingTop: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  texts: { flex: 1, marginHorizontal: spaces.edge },
  names: { alignItems: 'center' },
  tag: {
    maxWidth: '55%',
    marginRight: spaces.s,
    paddingHorizontal: spaces.xs,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: primaryColor,
    fontSize: fontSizes.small,
    lineHeight: 18,
    color: primaryColor,
  },
  name: { flexShrink: 1 },
  phone: { marginTop: 2, fontSize: fontSizes.note, color: grayTextColor },
  days: { fontSize: fontSizes.note },
});
