import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { PersonRow } from '~/screens/Workforce/shared/PersonRow';
import type { ManagerAttendanceGroup } from '~/services/WorkingHours/attendance';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

const byPlace = (_: unknown, index: number) => String(index);

/** On how many days of this month a project's managers were there. */
export default function ManagersAttendance({ route: { params } }: ScreenProps<'ManagersAttendance'>) {
  const { attendanceStore } = useStores();
  const { projectId } = params;
  const load = useLoaded(() => attendanceStore.getManagersAttendanceList({ projectId }), projectId);
  return (
    <RefreshList
      load={load}
      data={load.data}
      keyExtractor={byPlace}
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
      <PersonRow
        key={person.baseId}
        photo={person.headPhoto}
        tag={person.stationText}
        name={person.name}
        phone={person.phone}
        last={index === data.length - 1}
        onPress={() => navigate('ManagersAttendanceDetail', { baseId: person.baseId })}
      >
        <Text style={styles.days}>{`本月考勤数：${person.attendanceDays ?? 0}`}</Text>
      </PersonRow>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: spaces.edge, paddingTop: 0 },
  card: { marginTop: spaces.edge, borderRadius: 6, backgroundColor: whiteColor, overflow: 'hidden' },
  title: { padding: spaces.m, paddingBottom: 0, fontSize: fontSizes.title, fontWeight: 'bold' },
  days: { marginLeft: spaces.s, fontSize: fontSizes.note },
});
