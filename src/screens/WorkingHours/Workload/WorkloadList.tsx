import dayjs from 'dayjs';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import noPeople from '~/assets/empty/pic_default_user.png';
import { CheckBox } from '~/components/controls/CheckBox';
import { PopoverMenu } from '~/components/dialogs/PopoverMenu';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStable } from '~/components/hooks/useStable';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { Avatar } from '~/components/media/Avatar';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { TickList } from '~/framework/TickList';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SelectedWorkersBar } from '~/screens/Workforce/shared/SelectedWorkersBar';
import { TeamHeader } from '~/screens/Workforce/shared/TeamHeader';
import { MonthButton } from '~/screens/WorkingHours/shared/MonthButton';
import type { TeamRecord } from '~/services/Workforce/team';
import type { WorkloadWorker } from '~/services/WorkingHours/workload';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { alert } from '~/utils/feedback';

/** The work of a team in a month: the way to change it, to its rules, and to reporting it. */
export default function WorkloadList({ navigation }: ScreenProps<'WorkloadList'>) {
  const { team, workload } = useStores();
  const [month, setMonth] = useState(() => dayjs().format('YYYY-MM'));
  const [picked, setPicked] = useState<TeamRecord>();
  const [ticks] = useState(() => new TickList<WorkloadWorker>('baseId'));
  // The team selected elsewhere meanwhile is another one, and the ticked workers aren't in it.
  const first = useRef<TeamRecord>(undefined);
  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    if (!picked && !first.current?.teamId) first.current = await firstTeam();
    const chosen = picked ?? first.current ?? {};
    return { chosen, ...(chosen.teamId ? await workload.getWorkloadList({ teamId: chosen.teamId, month }) : NO_TEAM) };
  }, [picked?.teamId, month]);
  const firstTeam = async () => {
    const selected = await team.getSelectedTeam();
    if (selected.teamId) return selected;
    const [chosen] = await team.getProjectTeamList();
    if (chosen) team.selectTeam(chosen);
    return chosen ?? {};
  };
  const shown = data?.chosen ?? picked ?? first.current ?? {};
  const teamId = shown.teamId ?? undefined;
  useLayoutEffect(
    () => navigation.setOptions({ headerRight: () => (teamId ? <MoreMenu teamId={teamId} onRuled={reload} /> : null) }),
    [navigation, teamId, reload],
  );

  const pick = (chosen: TeamRecord) => {
    team.selectTeam(chosen);
    // Nobody of the former team gets the new hours.
    ticks.replace([]);
    setPicked(chosen);
  };
  /** Whoever has got new hours doesn't get the next ones too. */
  const finish = () => {
    ticks.replace([]);
    return reload();
  };
  const open = (worker: WorkloadWorker) =>
    navigate('WorkloadDetail', { teamId, worker, unit: data?.unit, month, confirm: reload });
  const renderRow = useStable(({ item }: { item: WorkloadWorker }) => (
    <HourRow
      worker={item}
      unit={data?.unit}
      checked={ticks.has(item)}
      onTick={() => ticks.toggle(item)}
      onPress={() => open(item)}
    />
  ));

  return (
    <View style={styles.page}>
      <TeamHeader
        name={shown.teamName || shown.name}
        projectName={shown.projectName}
        teamId={shown.teamId}
        onPick={pick}
      />
      <Row style={styles.bar}>
        <MonthButton month={month} onChange={setMonth} />
        {isLoaded && <CheckAll ticks={ticks} workers={data?.workers ?? []} />}
      </Row>
      {isLoaded ? (
        <DataList
          data={data?.workers}
          rowKey="baseId"
          extraData={data?.unit}
          emptySource={noPeople}
          emptyTitle="当前班组暂无人员"
          refreshing={loading === 1}
          onRefresh={reload}
          renderRow={renderRow}
        />
      ) : (
        <LoadState loading={loading} onRefresh={reload} />
      )}
      {isLoaded && (
        <ModifyBar
          ticks={ticks}
          onModify={() =>
            navigate('WorkloadBatchModify', { teamId, workers: ticks.rows, unit: data?.unit, month, confirm: finish })
          }
        />
      )}
    </View>
  );
}

const NO_TEAM = { workers: [], unit: '小时' };

const MoreMenu = ({ teamId, onRuled }: { teamId: string; onRuled: () => unknown }) => (
  <PopoverMenu
    actions={[
      { label: '记工规则', onSelect: () => navigate('WorkloadCalcRuleSetting', { teamId, confirm: onRuled }) },
      { label: '工时上报', onSelect: () => navigate('WorkloadReportRange', { teamId }) },
      { label: '修改记录', onSelect: () => navigate('WorkloadModifyRecord', { teamId }) },
    ]}
  >
    <View style={styles.more} accessible accessibilityLabel="更多">
      <Ellipsis size={22} color={primaryColor} />
    </View>
  </PopoverMenu>
);

const CheckAll = observer(function CheckAll({
  ticks,
  workers,
}: {
  ticks: TickList<WorkloadWorker>;
  workers: readonly WorkloadWorker[];
}) {
  const isAll = workers.length > 0 && workers.every(ticks.has);
  return (
    <CheckBox
      checked={isAll}
      indeterminate={!isAll && ticks.rows.length > 0}
      onPress={() => ticks.replace(isAll ? [] : workers)}
      style={styles.all}
    >
      全选
    </CheckBox>
  );
});

const ModifyBar = observer(function ModifyBar({
  ticks,
  onModify,
}: {
  ticks: TickList<WorkloadWorker>;
  onModify: () => void;
}) {
  return (
    <SelectedWorkersBar
      data={ticks.rows}
      confirmText="修改工时"
      onSelectConfirm={(workers) => ticks.replace(workers)}
      onConfirm={() => (ticks.rows.length ? onModify() : alert('请选择工人后再修改工时'))}
    />
  );
});

interface HourRowProps {
  worker: WorkloadWorker;
  unit?: string;
  checked: boolean;
  onTick: () => void;
  onPress: () => void;
}

const HourRow = ({ worker, unit, checked, onTick, onPress }: HourRowProps) => (
  <Row style={styles.row}>
    <View style={styles.tick} accessible={false}>
      <CheckBox checked={checked} onPress={onTick} style={styles.box} />
    </View>
    <TouchableOpacity style={styles.worker} onPress={onPress} accessibilityRole="button">
      <Avatar small isAvatar src={worker.headPhoto} />
      <Text style={styles.name} numberOfLines={1}>
        {worker.name || '-'}
      </Text>
      <Text style={styles.hours}>{`${worker.workload ?? 0}${unit ?? ''}`}</Text>
      <Chevron />
    </TouchableOpacity>
  </Row>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  more: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  bar: { alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: spaces.m, paddingTop: spaces.s },
  all: { minHeight: touchSize },
  row: {
    alignItems: 'center',
    minHeight: 60,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  tick: { justifyContent: 'center' },
  box: { minHeight: 60, paddingHorizontal: spaces.m },
  worker: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingRight: spaces.m },
  name: { flex: 1, marginHorizontal: spaces.edge, fontSize: 16 },
  hours: { marginRight: spaces.xs, fontSize: fontSizes.body },
});
