import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ProjectStageItem } from '~/services/Organization/project';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { stages } from './stages';

const TRACK_WIDTH = 150;

/** A project with its stage, how far it has come and who answers for it. */
export function ProjectStageCard({ data }: { data: ProjectStageItem }) {
  const { id, name, stage, stageName, proportion, remainingDays, projectLeader, leaderPhone } = data;
  const { color, Icon } = (stage && stages[stage]) ?? {};
  const isBuilding = stage === '003';
  const done = isBuilding ? Math.min(Math.max(proportion ?? 0, 0), 100) / 100 : 1;
  return (
    <TouchableOpacity
      style={styles.card}
      onPress={() => navigate('ProjectDetail', { projectId: id })}
      accessibilityRole="button"
    >
      <View style={styles.line}>
        {stageName ? (
          <Text style={[styles.stage, color ? { backgroundColor: color } : styles.unknown]}>{stageName}</Text>
        ) : null}
        <Text style={styles.name}>{name}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>项目进度：</Text>
        <View style={styles.track}>
          <View testID="progress" style={[styles.fill, { width: TRACK_WIDTH * done, backgroundColor: color }]} />
        </View>
        {isBuilding && <Text style={styles.text}>{`剩${remainingDays ?? 0}天`}</Text>}
        {Icon && <Icon size={14} color={color} />}
      </View>
      <Text style={styles.text}>{`项目负责人：${projectLeader ?? ''}`}</Text>
      <Text style={styles.text}>{`负责人电话：${leaderPhone ?? ''}`}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { padding: spaces.edge, gap: spaces.s, backgroundColor: whiteColor },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  stage: { paddingHorizontal: spaces.xs, paddingVertical: 2, borderRadius: 2, fontSize: 10, color: whiteColor },
  unknown: { color: grayTextColor },
  name: { flex: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  text: { fontSize: fontSizes.note, color: grayTextColor },
  track: { width: TRACK_WIDTH, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: '#EBEBEB' },
  fill: { height: 4 },
});
