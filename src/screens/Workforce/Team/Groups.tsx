import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import noPeople from '~/assets/empty/pic_default_user.png';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useFollowing } from '~/components/hooks/useFollowing';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { TeamMember, TeamRecord, TeamView } from '~/services/team';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { AgencyMonitorSetting } from '~/utils/permissions';
import { TeamPicker } from '../shared/TeamPicker';
import { TeamMemberRow } from './TeamMemberRow';

/** A team leader's page of one team, and the way to his others. */
export default observer(function Groups({ route: { params } }: ScreenProps<'Groups'>) {
  const { team, permissionStore } = useStores();
  const [picked, setPicked] = useFollowing<TeamRecord>({ teamId: params.teamId, name: params.name });
  const shownId = useRef<string>(undefined);
  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    const page = await team.getTeamPageList(picked.teamId ?? shownId.current);
    shownId.current = page.teamId ?? undefined;
    return page;
  }, picked.teamId);
  useEffect(() => {
    if (params.teamId) team.selectTeam({ teamId: params.teamId, name: params.name });
  }, [team, params.teamId, params.name]);
  useTagRefresh('GroupIndexTag', reload);
  const teamId = data?.teamId ?? undefined;
  useHeaderButton(teamId && permissionStore.checkPermission(AgencyMonitorSetting) && '代班长设置', () =>
    navigate('AgencyMonitor', { teamId }),
  );

  const pick = (record: TeamRecord) => {
    team.selectTeam(record);
    setPicked(record);
  };

  return (
    <View style={styles.page}>
      <TeamCard page={data ?? {}} name={picked.teamName || picked.name} teamId={teamId} onPick={pick} />
      {isLoaded ? <Members page={data} /> : <LoadState loading={loading} onRefresh={reload} />}
    </View>
  );
});

interface TeamCardProps {
  page: TeamView;
  /** Known before the page has come. */
  name?: string | null;
  teamId?: string;
  onPick: (team: TeamRecord) => void;
}

const TeamCard = ({ page, name, teamId, onPick }: TeamCardProps) => (
  <View style={styles.card}>
    <Row style={styles.top}>
      <View style={styles.names}>
        <Text style={styles.team}>{page.teamName || name || '-'}</Text>
        <Text style={styles.project}>{page.projectName}</Text>
      </View>
      <TeamPicker defaultValue={teamId} onSelect={onPick}>
        <Row style={styles.switch}>
          <ArrowLeftRight size={16} color={primaryColor} />
          <Text style={styles.switchText}>切换班组</Text>
        </Row>
      </TeamPicker>
    </Row>
    <Row style={styles.counts}>
      <Text style={styles.count}>{`在组人数: ${page.inGroupCount ?? '-'} 人`}</Text>
      <Text style={styles.count}>{`离组人数: ${page.leaveGroupCount ?? '-'} 人`}</Text>
    </Row>
  </View>
);

function Members({ page }: { page?: TeamView }) {
  const members = page?.workerList ?? [];
  const open = ({ workerId }: TeamMember) =>
    navigate('GroupsWorkerInfo', { workerId, teamId: page?.teamId ?? undefined });
  return (
    <>
      <SearchEntryBar<TeamMember>
        text="输入工人姓名搜索"
        data={members}
        rowKey="baseId"
        renderItem={({ item }, searchValue, press) => (
          <TeamMemberRow member={item} searchValue={searchValue} onPress={press(open)} />
        )}
      />
      <DataList
        data={members}
        rowKey="baseId"
        emptySource={noPeople}
        emptyTitle="当前班组暂无人员"
        renderRow={({ item }) => <TeamMemberRow member={item} onPress={open} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { margin: spaces.edge, marginBottom: 0, borderRadius: 6, backgroundColor: whiteColor },
  top: { alignItems: 'center', padding: spaces.edge },
  names: { flex: 1, marginRight: spaces.s },
  team: { fontSize: 20, fontWeight: 'bold' },
  project: { marginTop: spaces.xs, fontSize: fontSizes.note, color: grayTextColor },
  switch: { alignItems: 'center', minHeight: touchSize },
  switchText: { marginLeft: spaces.xs, color: primaryColor },
  counts: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  count: { flex: 1, padding: spaces.edge, fontSize: fontSizes.note },
});
