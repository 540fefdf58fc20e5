import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStable } from '~/components/hooks/useStable';
import { DataList } from '~/components/lists/DataList';
import { Avatar } from '~/components/media/Avatar';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { NoContentView } from '~/components/states/NoContentView';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { TeamHeader } from '~/screens/Workforce/shared/TeamHeader';
import { MonthButton } from '~/screens/WorkingHours/shared/MonthButton';
import type { TeamRecord } from '~/services/Workforce/team';
import type { WorkerHourRow } from '~/services/WorkingHours/workingHours';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** The hours of a team's workers in a month. */
export default function WorkingHours() {
  const { team, workinghours } = useStores();
  const [month, setMonth] = useState(() => dayjs().format('YYYY-MM'));
  const [pickedId, setPickedId] = useState<string | null>();
  // Stays named while another month of it loads.
  const [shown, setShown] = useState<TeamRecord>({});
  const { data, isLoaded, loading, reload } = useLoaded(
    () => workinghours.getTeamAttendanceList({ month, teamId: shown.teamId }),
    [month, pickedId],
  );
  const show = useStable((chosen: TeamRecord) => {
    team.selectTeam(chosen);
    setShown(chosen);
  });
  useEffect(() => {
    if (!data?.teamId) return;
    // Another project may have become the current one meanwhile.
    const { teamId, teamName, projectId, projectName } = data;
    show({ teamId, teamName, projectId, projectName });
  }, [show, data]);
  const workers = data?.workerList ?? [];
  const open = ({ baseId, teamId, name }: WorkerHourRow) =>
    navigate('WorkingHoursDetail', { baseId, teamId: teamId ?? undefined, name: name ?? undefined, month });

  const header = (
    <>
      <TeamHeader
        name={shown.teamName}
        projectName={shown.projectName && `所属项目 ${shown.projectName}`}
        teamId={shown.teamId}
        onPick={(chosen) => {
          show(chosen);
          setPickedId(chosen.teamId);
        }}
      />
      <SearchEntryBar<WorkerHourRow>
        text="输入工人姓名搜索"
        data={workers}
        rowKey="baseId"
        renderItem={({ item }, searchValue, press) => (
          <HourRow worker={item} searchValue={searchValue} onPress={press(open)} />
        )}
      />
      <View style={styles.month}>
        <MonthButton month={month} onChange={setMonth} />
      </View>
    </>
  );
  return (
    <DataList
      data={workers}
      rowKey="baseId"
      renderHeader={header}
      ListEmptyComponent={
        isLoaded ? <NoContentView textTips="暂无打卡记录" /> : <LoadState loading={loading} onRefresh={reload} />
      }
      contentContainerStyle={styles.page}
      renderRow={({ item }) => <HourRow worker={item} onPress={open} />}
    />
  );
}

interface HourRowProps {
  worker: WorkerHourRow;
  searchValue?: string;
  onPress: (worker: WorkerHourRow) => void;
}

const HourRow = ({ worker, searchValue, onPress }: HourRowProps) => (
  <TouchableOpacity style={styles.row} onPress={() => onPress(worker)} accessibilityRole="button">
    <Avatar small isAvatar src={worker.headPhoto} />
    <View style={styles.name}>
      <HighlightText name={worker.name || '-'} search={searchValue} numberOfLines={1} style={styles.nameText} />
    </View>
    <Text>{`${worker.totalWorkingHours ?? 0}工时`}</Text>
    <Text style={[styles.state, worker.isAbnormal ? styles.abnormal : undefined]}>
      {worker.isAbnormal ? '有异常' : '无异常'}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  month: { paddingHorizontal: spaces.m, backgroundColor: whiteColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: spaces.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
    backgroundColor: whiteColor,
  },
  name: { flex: 1, marginHorizontal: spaces.edge },
  nameText: { fontSize: 16 },
  state: { width: 56, fontSize: fontSizes.note, color: '#4367F0', textAlign: 'right' },
  abnormal: { color: '#F55353' },
});
