import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Chevron } from '~/components/layout/Chevron';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { EmptyHint } from '~/screens/Diary/shared/EmptyHint';
import { ProblemCounts } from '~/screens/Diary/shared/ProblemCounts';
import { RoundedCard } from '~/screens/Diary/shared/RoundedCard';
import type { CompanyDiaryProject, DiaryReporter } from '~/services/Diary/diarySummary';
import { noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { namesOf, type ShownReporters } from './ReportersDialog';

interface ProjectDayCardProps {
  project: CompanyDiaryProject;
  /** Opens the whole list of those who wrote, or who didn't. */
  onShow: (shown: ShownReporters) => void;
  onReporter: (reporter: DiaryReporter) => void;
}

/** More than these don't stand in the card. */
const MOST = 10;

/** A project's day: its problems, who has written and who hasn't. */
export function ProjectDayCard({ project, onShow, onReporter }: ProjectDayCardProps) {
  const { id, projectName } = project;
  const written = project.submitPerson ?? [];
  const missing = project.unSubmitPerson ?? [];
  const isCut = written.length > MOST;
  return (
    <RoundedCard style={styles.card}>
      <Row style={styles.head}>
        <Text style={styles.name} numberOfLines={2} ellipsizeMode="head">
          {projectName || '-'}
        </Text>
        {written.length > 0 && id ? <Button onPress={() => navigate('DiaryDetail', { id })}>查看</Button> : null}
      </Row>
      {written.length ? (
        <>
          <ProblemCounts counts={project} />
          <Divider />
          <Count text="已提交" count={written.length} />
          <Row style={styles.chips}>
            {(isCut ? written.slice(0, MOST - 1) : written).map((reporter, index) => (
              <Chip key={index} text={reporter.userName} onPress={() => onReporter(reporter)} />
            ))}
            {isCut && <Chip isPlain text="全部人员" onPress={() => onShow({ project, isMissing: false })} />}
          </Row>
        </>
      ) : (
        <EmptyHint content={'今日该项目所有汇报人均未提交日志\n暂无法生成汇总日志'} />
      )}
      {missing.length > 0 && (
        <>
          <Count text="未提交" count={missing.length} />
          <TouchableOpacity
            style={styles.missing}
            onPress={() => onShow({ project, isMissing: true })}
            accessibilityRole="button"
          >
            <Text style={styles.names} numberOfLines={2}>
              {namesOf(missing)}
            </Text>
            <Chevron />
          </TouchableOpacity>
        </>
      )}
    </RoundedCard>
  );
}

const Count = ({ text, count }: { text: string; count: number }) => (
  <Text style={styles.count}>
    {text}
    <Text style={styles.figure}>{count}</Text>人:
  </Text>
);

interface ChipProps {
  text?: string | null;
  isPlain?: boolean;
  onPress: () => void;
}

const Chip = ({ text, isPlain, onPress }: ChipProps) => (
  <TouchableOpacity style={styles.touch} onPress={onPress} accessibilityRole="button">
    <View style={[styles.chip, isPlain && styles.plain]}>
      <Text style={[styles.chipText, isPlain && styles.plainText]} numberOfLines={1}>
        {text || '-'}
      </Text>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { padding: spaces.edge, gap: spaces.s, borderRadius: 4 },
  head: { alignItems: 'center', gap: spaces.s },
  name: { flex: 1, fontSize: 18, fontWeight: 'bold' },
  count: { fontSize: fontSizes.body, color: noteColor },
  figure: { color: '#121212' },
  // Five to a row, and apart from each other by what they don't fill.
  chips: { flexWrap: 'wrap', marginHorizontal: -3, marginVertical: -spaces.s },
  touch: { width: '20%', minHeight: touchSize, paddingHorizontal: 3, justifyContent: 'center' },
  chip: {
    height: 28,
    paddingHorizontal: 2,
    borderWidth: 1,
    borderColor: primaryColor,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chipText: { fontSize: 14, color: primaryColor },
  plain: { borderColor: '#EDEDED', backgroundColor: '#EDEDED' },
  plainText: { color: '#121212' },
  missing: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: spaces.s, marginTop: -spaces.s },
  names: { flex: 1, fontSize: fontSizes.body, color: noteColor },
});
