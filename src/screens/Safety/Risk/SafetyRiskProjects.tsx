import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { RiskProject } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** The projects with their safety risks. */
export default function SafetyRiskProjects() {
  const { safetyStore } = useStores();
  const projects = useLoaded(() => safetyStore.fetchRiskProjectList());
  return (
    <RefreshList
      load={projects}
      data={projects.data}
      ListEmptyComponent={<NoContentView textTips="暂无数据" />}
      contentContainerStyle={styles.list}
      renderRow={({ item }) => <ProjectCard project={item} />}
    />
  );
}

const ProjectCard = ({ project }: { project: RiskProject }) => {
  const { projectId, projectName, securityRiskNum, rectifyRiskNum } = project;
  return (
    <TouchableOpacity
      style={styles.card}
      onPress={() => navigate('SafetyRiskList', { projectId: projectId ?? project.id, projectName: projectName ?? '' })}
      accessibilityRole="button"
    >
      <View style={styles.fill}>
        <Text style={styles.name}>{projectName || '-'}</Text>
        <View style={styles.counts}>
          <Count label="安全风险" count={securityRiskNum ?? 0} isRed={securityRiskNum !== 0} />
          {rectifyRiskNum !== 0 && <Count label="待整改" count={rectifyRiskNum ?? 0} isRed />}
        </View>
      </View>
      <ChevronRight size={18} color={grayTextColor} />
    </TouchableOpacity>
  );
};

const Count = ({ label, count, isRed }: { label: string; count: number; isRed: boolean }) => (
  <Text style={styles.text}>
    {`${label} `}
    <Text style={[styles.text, isRed && styles.red]}>{`${count}个`}</Text>
  </Text>
);

const styles = StyleSheet.create({
  list: { padding: spaces.edge },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: spaces.s,
    padding: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  fill: { flex: 1 },
  name: { fontSize: fontSizes.body, lineHeight: 22, fontWeight: 'bold' },
  counts: { flexDirection: 'row', gap: spaces.m, marginTop: spaces.s },
  text: { fontSize: fontSizes.note, color: grayTextColor },
  red: { color: dangerColor },
});
