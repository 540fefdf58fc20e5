import CircleHelp from 'lucide-react-native/icons/circle-help';
import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { DetailDialog } from '~/components/dialogs/DetailDialog';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ON_SITE, type TeamMember, type TeamView } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';
import { brightBlueColor, dividerColor, grayColor, grayTextColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { RealNameMark } from './RealNameMark';

/** One team of a project: who leads it, and who belongs to it. */
export default function TeamDetail({ route: { params } }: ScreenProps<'TeamDetail'>) {
  const { teamStore } = useStores();
  const { teamId, projectId } = params;
  const [isHelpOpen, setHelpOpen] = useState(false);
  const { data, isLoaded, loading, reload } = useLoaded(
    () => teamStore.getTeamDetailInfo(teamId, projectId),
    [teamId, projectId],
  );
  useHeaderButton('人数说明', () => setHelpOpen(true), { icon: CircleHelp, color: grayColor });
  if (!isLoaded || !data || isEmptyRecord(data)) return <LoadState loading={loading} onRefresh={reload} isGone />;

  return (
    <ScrollView
      contentContainerStyle={styles.page}
      refreshControl={<RefreshControl refreshing={loading === 1} onRefresh={reload} />}
    >
      <Row style={styles.summary}>
        <Figure value={data.inputCount} label="进场人数" />
        <Figure value={data.inCount} label="在场人数" />
        <Figure value={data.outCount} label="离场人数" />
        {data.isUpload === 1 && <RealNameMark />}
      </Row>
      <LeaderCard team={data} onChanged={reload} />
      <View style={styles.card}>
        {(data.workerList ?? []).map((member, index) => (
          <MemberRow key={member.workerId} member={member} isFirst={!index} />
        ))}
      </View>
      <CountsHelp visible={isHelpOpen} onClose={() => setHelpOpen(false)} />
    </ScrollView>
  );
}

const Figure = ({ value, label }: { value?: number | null; label: string }) => (
  <View style={styles.figure}>
    <Text style={styles.number}>{value ?? 0}</Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

const LeaderCard = ({ team, onChanged }: { team: TeamView; onChanged: () => unknown }) => {
  const { identity } = useStores();
  const leader = team.forman?.workerId || team.forman?.name ? team.forman : undefined;
  const choose = () =>
    navigate('SelectTeamLeader', {
      list: (team.workerList ?? []).filter(({ approachState }) => approachState === ON_SITE),
      teamId: team.teamId,
      workerId: leader?.workerId,
      onSelect: onChanged,
    });
  return (
    <View style={styles.card}>
      <Text style={styles.title}>班组长</Text>
      <Row style={styles.leader}>
        <Avatar isAvatar src={leader?.headPhoto} style={styles.avatar} />
        <View style={styles.names}>
          <Text style={styles.name}>{leader ? leader.name || '-' : '未设置班组长'}</Text>
          {leader && <Text style={styles.phone}>{leader.phone || '-'}</Text>}
        </View>
        {identity === 'PROJECT' && (
          <Button bordered onPress={choose} style={styles.button}>
            {leader ? '更换班组长' : '设置班组长'}
          </Button>
        )}
      </Row>
    </View>
  );
};

const MemberRow = ({ member, isFirst }: { member: TeamMember; isFirst: boolean }) => (
  <Row style={[styles.member, !isFirst && styles.line]}>
    <Avatar isAvatar src={member.headPhoto} style={styles.avatar} />
    <View style={styles.names}>
      <Text style={styles.name}>{member.name || '-'}</Text>
      <Text style={styles.phone}>{member.phone || '-'}</Text>
    </View>
    <Text style={styles.state}>{member.approachStateText}</Text>
  </Row>
);

const counts = [
  ['进场人数', '所有执行过进场操作的工人总数'],
  ['离场人数', '已经离场的工人总数'],
  ['在场人数', '进场人数减去离场人数'],
];

const CountsHelp = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <DetailDialog visible={visible} title="人数说明" onCancel={onClose}>
    <View style={styles.help}>
      {counts.map(([title, meaning]) => (
        <View key={title} style={styles.meaning}>
          <Text style={styles.name}>{title}</Text>
          <Text style={styles.phone}>{meaning}</Text>
        </View>
      ))}
    </View>
  </DetailDialog>
);

const styles = StyleSheet.create({
  page: { padding: spaces.edge },
  summary: { paddingVertical: spaces.l, borderRadius: 6, backgroundColor: brightBlueColor },
  figure: { flex: 1, alignItems: 'center' },
  number: { fontFamily: DINProBoldFont, fontSize: 26, lineHeight: 32, color: whiteColor },
  label: { fontSize: fontSizes.note, color: whiteColor },
  card: { marginTop: spaces.edge, paddingHorizontal: spaces.m, borderRadius: 6, backgroundColor: whiteColor },
  title: { marginTop: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold' },
  leader: { alignItems: 'center', paddingVertical: spaces.edge },
  avatar: { width: 40, height: 40 },
  names: { flex: 1, marginHorizontal: spaces.edge },
  name: { fontSize: fontSizes.body },
  phone: { marginTop: 2, fontSize: fontSizes.note, color: grayTextColor },
  button: { alignSelf: 'center' },
  member: { alignItems: 'center', paddingVertical: spaces.edge },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  state: { color: brightBlueColor },
  help: { paddingHorizontal: spaces.l, paddingBottom: spaces.s },
  meaning: { marginBottom: spaces.m },
});
