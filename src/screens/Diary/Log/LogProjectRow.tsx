import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ConstructionLogOverviewItem } from '~/services/Diary/constructionLog';
import { dividerColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface LogProjectRowProps {
  project: ConstructionLogOverviewItem;
  /** Where archived and open projects stand in one list. */
  hasState?: boolean;
}

/** A project with how many logs it has and lacks. */
export function LogProjectRow({ project, hasState }: LogProjectRowProps) {
  const { projectId, projectName, isCompleted, filingDate, expectedCompleteDate } = project;
  const open = () =>
    navigate('ConstructionLogList', { projectId: projectId ?? undefined, projectName: projectName ?? undefined });
  return (
    <TouchableOpacity style={styles.row} onPress={open} accessibilityRole="button">
      <Row style={styles.line}>
        <Text style={styles.name} numberOfLines={2}>
          {projectName || '-'}
        </Text>
        {hasState && <ArchiveStateTag isCompleted={isCompleted} />}
      </Row>
      <Text style={styles.note}>
        {isCompleted ? `${filingDate || '-'} ～ ${expectedCompleteDate || '-'}` : `建档时间: ${filingDate || '-'}`}
      </Text>
      <Row style={styles.line}>
        <Text style={styles.count}>{`已记录: ${project.submitAmount ?? '-'}条`}</Text>
        <Text style={styles.count}>{`空缺: ${project.unsubmitAmount ?? '-'}条`}</Text>
      </Row>
    </TouchableOpacity>
  );
}

/** Whether a project's logs are archived. */
const ArchiveStateTag = ({ isCompleted }: Pick<ConstructionLogOverviewItem, 'isCompleted'>) => (
  <Text style={[styles.tag, isCompleted !== 0 && styles.archived]}>{isCompleted === 0 ? '未结档' : '已结档'}</Text>
);

const styles = StyleSheet.create({
  row: {
    padding: spaces.edge,
    gap: spaces.s,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  line: { alignItems: 'center', gap: spaces.s },
  name: { flex: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
  count: { flex: 1 },
  tag: {
    marginRight: -spaces.edge,
    paddingVertical: spaces.xs,
    paddingHorizontal: spaces.s,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    overflow: 'hidden',
    fontSize: fontSizes.small,
    color: whiteColor,
    backgroundColor: '#E90D0D',
  },
  archived: { backgroundColor: '#A0D968' },
});
