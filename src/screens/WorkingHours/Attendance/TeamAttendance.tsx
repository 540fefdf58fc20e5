import { StyleSheet, TouchableOpacity } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { percentOf } from '~/screens/WorkingHours/shared/percent';
import type { TeamAttendanceRow } from '~/services/WorkingHours/attendance';
import { useStores } from '~/stores/useStores';
import { brightBlueColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** How much the teams of a project have worked. */
export default function TeamAttendance({ route: { params } }: ScreenProps<'TeamAttendance'>) {
  const { attendanceStore } = useStores();
  const { projectId } = params;
  const load = useLoaded(() => attendanceStore.getTeamAttendanceList({ projectId }), projectId);
  return (
    <RefreshList
      load={load}
      data={load.data}
      rowKey="teamId"
      ListEmptyComponent={<NoContentView textTips="暂无数据" />}
      contentContainerStyle={styles.page}
      renderRow={({ item }) => <TeamCard team={item} />}
    />
  );
}

const TeamCard = ({ team }: { team: TeamAttendanceRow }) => (
  <TouchableOpacity
    style={styles.card}
    onPress={() =>
      navigate('TeamMemberAttendance', {
        baseId: team.baseId,
        teamId: team.teamId,
        teamName: team.teamName ?? undefined,
      })
    }
    accessibilityRole="button"
  >
    <Row style={styles.line}>
      <Text style={styles.name}>{team.teamName || '-'}</Text>
      <Text>
        昨日出勤率 <Text style={styles.rate}>{percentOf(team.yesterdayRate)}</Text>
      </Text>
    </Row>
    <Row style={[styles.line, styles.notes]}>
      <Text style={styles.note}>{`月累计工数：${team.monthWorkload ?? 0} 工`}</Text>
      <Text style={styles.note}>{`总累计工数：${team.totalWorkload ?? 0} 工`}</Text>
    </Row>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: spaces.edge, paddingTop: 0 },
  card: { gap: spaces.s, marginTop: spaces.edge, padding: spaces.m, borderRadius: 6, backgroundColor: whiteColor },
  line: { alignItems: 'center', justifyContent: 'space-between' },
  name: { flex: 1, marginRight: spaces.s, fontSize: fontSizes.title, fontWeight: 'bold' },
  rate: { fontWeight: 'bold', color: brightBlueColor },
  notes: { flexWrap: 'wrap', columnGap: spaces.s },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
