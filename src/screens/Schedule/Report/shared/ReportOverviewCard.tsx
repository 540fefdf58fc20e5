/*
 * Shows one line for each kind of delay that has occurred, or a single green line when there is
 * none. The table of labels and fields drives both the check and the drawing, so a further kind
 * needs only a new entry there.
 */
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { ScheduleReportData } from '~/services/Schedule/schedule';
import { successColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { ReportCard, ReportLink } from './ReportCard';

/**
 * The order here is the order on the card; `as const` keeps the field names literal, so the
 * compiler can check them against the report data.
 */
const lines = [
  ['延期结束', 'taskPostponement'],
  ['超期未开始', 'taskTimedOut'],
  ['延期开始', 'missionPostponedStart'],
] as const;

interface ReportOverviewCardProps {
  reportData: ScheduleReportData;
  onShowDetail: () => void;
}

/** How many matters are late, by what is late about them. */
export function ReportOverviewCard({ reportData, onShowDetail }: ReportOverviewCardProps) {
  // Null becomes 0 and undefined becomes NaN, and neither is above 0, so a missing figure counts
  // as no delay.
  const late = lines.filter(([, field]) => Number(reportData[field]) > 0);
  return (
    <ReportCard title="项目概况" link={<ReportLink text="查看实时进度计划" onPress={onShowDetail} />}>
      {late.map(([label, field]) => (
        <Row key={field} style={styles.line}>
          <View style={styles.dot} />
          <Text style={styles.text}>
            {label}
            <Text style={[styles.text, styles.count]}>{reportData[field]}</Text>项
          </Text>
        </Row>
      ))}
      {!late.length && (
        <Row style={styles.line}>
          <View style={[styles.dot, styles.fine]} />
          <Text style={styles.text}>当前项目进度正常</Text>
        </Row>
      )}
    </ReportCard>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 30, alignItems: 'center', gap: spaces.s },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#FF1515' },
  fine: { backgroundColor: successColor },
  text: { fontSize: fontSizes.body },
  count: { color: '#FF1515' },
});
