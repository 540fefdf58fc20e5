import { StyleSheet, TouchableOpacity } from 'react-native';
import noPeople from '~/assets/empty/pic_default_user.png';
import { Button } from '~/components/controls/Button';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { Avatar } from '~/components/media/Avatar';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { HighlightText } from '~/components/text/HighlightText';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { TeamMember } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { AgencyMark } from './AgencyMark';

/** Names the members of a team who stand in for its leader. */
export default function AgencyMonitor({ route: { params } }: ScreenProps<'AgencyMonitor'>) {
  const { team } = useStores();
  const { teamId } = params;
  const { data: members = [], isLoaded, loading, reload } = useLoaded(() => team.getMonitorList(teamId), teamId);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;

  const open = ({ workerId }: TeamMember) => navigate('GroupsWorkerInfo', { workerId, teamId });
  const change = async ({ isAgency, workerId }: TeamMember) => {
    await (isAgency ? team.removeAgencyMonitor(teamId, workerId) : team.addAgencyMonitor(teamId, workerId));
    await reload();
  };

  return (
    <>
      <SearchEntryBar<TeamMember>
        text="输入工人姓名搜索"
        data={members}
        rowKey="baseId"
        renderItem={({ item }, searchValue, press) => (
          <MonitorRow member={item} searchValue={searchValue} onPress={press(open)} onChange={change} />
        )}
      />
      <DataList
        white
        data={members}
        rowKey="baseId"
        emptySource={noPeople}
        emptyTitle="当前班组暂无人员"
        renderRow={({ item }) => <MonitorRow member={item} onPress={open} onChange={change} />}
        refreshing={loading === 1}
        onRefresh={reload}
      />
    </>
  );
}

interface MonitorRowProps {
  member: TeamMember;
  searchValue?: string;
  onPress: (member: TeamMember) => void;
  onChange: (member: TeamMember) => Promise<unknown>;
}

const MonitorRow = ({ member, searchValue, onPress, onChange }: MonitorRowProps) => {
  const [isRunning, run] = useRunning();
  const color = member.isAgency ? '#FAAB3C' : '#4367F0';
  return (
    <TouchableOpacity style={styles.row} onPress={() => onPress(member)}>
      <Avatar isAvatar src={member.headPhoto} style={styles.avatar} />
      <Row style={styles.names}>
        <HighlightText name={member.name || '-'} search={searchValue} numberOfLines={1} style={styles.name} />
        {member.isAgency && <AgencyMark />}
      </Row>
      <Button
        bordered
        disabled={isRunning}
        onPress={() => void run(() => onChange(member))}
        style={[styles.button, { borderColor: color }]}
        textStyle={[styles.buttonText, { color }]}
      >
        {member.isAgency ? '取消代班长' : '设为代班长'}
      </Button>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 58,
    paddingHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  avatar: { width: 38, height: 38 },
  names: { flex: 1, alignItems: 'center', marginLeft: spaces.edge },
  name: { flexShrink: 1, fontSize: 16 },
  button: { minHeight: 36, alignSelf: 'center', paddingHorizontal: spaces.edge },
  buttonText: { fontSize: fontSizes.note },
});
