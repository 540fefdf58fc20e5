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
import type { LoadingFlag } from '~/framework/loading';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { TeamHeader } from '~/screens/Workforce/shared/TeamHeader';
import type { TeamMember, TeamRecord, TeamView } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';
import { dividerColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { AgencyMonitorSetting } from '~/utils/permissions';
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
      <TeamHeader
        name={data?.teamName || picked.teamName || picked.name}
        projectName={data?.projectName}
        teamId={teamId}
        onPick={pick}
      >
        <Counts page={data ?? {}} />
      </TeamHeader>
      {isLoaded ? (
        <Members page={data} loading={loading} onRefresh={reload} />
      ) : (
        <LoadState loading={loading} onRefresh={reload} />
      )}
    </View>
  );
});

const Counts = ({ page }: { page: TeamView }) => (
  <Row style={styles.counts}>
    <Text style={styles.count}>{`在组人数: ${page.inGroupCount ?? '-'} 人`}</Text>
    <Text style={styles.count}>{`离组人数: ${page.leaveGroupCount ?? '-'} 人`}</Text>
  </Row>
);

interface MembersProps {
  page?: TeamView;
  loading: LoadingFlag;
  onRefresh: () => void;
}

function Members({ page, loading, onRefresh }: MembersProps) {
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
        refreshing={loading === 1}
        onRefresh={onRefresh}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  counts: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  count: { flex: 1, padding: spaces.edge, fontSize: fontSizes.note },
});
