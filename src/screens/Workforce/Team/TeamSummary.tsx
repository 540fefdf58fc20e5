import { StyleSheet, TouchableOpacity } from 'react-native';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { TeamSummaryRow } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { RealNameMark } from './RealNameMark';

/** All teams of a project with their leaders and how many came and left. */
export default function TeamSummary({ route: { params } }: ScreenProps<'TeamSummary'>) {
  const { teamStore } = useStores();
  const { projectId } = useFormProject(params);
  const load = useLoaded(() => teamStore.getTeamSummaryList(projectId), projectId);
  useTagRefresh('GroupIndexTag', load.reload);
  return (
    <RefreshList
      load={load}
      data={load.data}
      ListEmptyComponent={<NoContentView textTips="当前没有班组" />}
      contentContainerStyle={styles.page}
      renderRow={({ item }) => (
        <TeamCard
          team={item}
          onPress={() => navigate('TeamDetail', { title: item.name ?? undefined, teamId: item.id, projectId })}
        />
      )}
    />
  );
}

const TeamCard = ({ team, onPress }: { team: TeamSummaryRow; onPress: () => void }) => (
  <TouchableOpacity style={styles.card} onPress={onPress} accessibilityRole="button">
    <Text style={styles.name}>{team.name || '-'}</Text>
    <Row style={styles.line}>
      <Text style={styles.fact}>{`进场人数：${team.inputCount ?? 0}人`}</Text>
      <Text style={styles.fact}>{`离场人数：${team.outCount ?? 0}人`}</Text>
    </Row>
    <Row style={styles.line}>
      <Text style={styles.fact}>{`班 组 长：${team.formanName || '-'}`}</Text>
      <Text style={styles.fact}>{`联系电话：${team.formanPhone || '-'}`}</Text>
    </Row>
    {team.isUpload === 1 && <RealNameMark />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { padding: spaces.edge, paddingTop: 0, flexGrow: 1 },
  card: { marginTop: 15, padding: spaces.m, borderRadius: 6, backgroundColor: whiteColor },
  name: { marginRight: 64, fontSize: fontSizes.title, fontWeight: 'bold' },
  line: { marginTop: spaces.s },
  fact: { flex: 1, fontSize: fontSizes.note, color: grayTextColor },
});
