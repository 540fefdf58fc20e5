/*
 * Lists the work that has not begun in time and the late matters that were set back to normal,
 * each kind under its own heading with a link to the details. Both kinds are first brought into
 * one shape and then drawn by the same code, and the link hands the kind's `type` back to the
 * owner.
 */
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { ScheduleReportData } from '~/services/Schedule/schedule';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { ReportCard, ReportLink } from './ReportCard';

interface ReportNoticeCardProps {
  reportData: ScheduleReportData;
  /** 1 leads to what has not begun, 2 to what was set back to normal. */
  onShowDetail: (type: 1 | 2) => void;
}

/** What somebody should look after. */
export function ReportNoticeCard({ reportData, onShowDetail }: ReportNoticeCardProps) {
  const { taskTimedOut, overdueList, abnormalStatusTotal, abnormalStatusList } = reportData;
  // An absent list becomes an empty one, and absent names or dates become "-", so a line can
  // always be built.
  const notices = [
    {
      type: 1 as const,
      count: taskTimedOut,
      text: '项工作超期未进行',
      lines: (overdueList ?? []).map(({ startDate, name }) => `计划于${startDate ?? '-'}进行的${name ?? '-'}还未开始`),
    },
    {
      type: 2 as const,
      count: abnormalStatusTotal,
      text: '项超期事项被修改为正常',
      lines: (abnormalStatusList ?? []).map(({ creator, name }) => `${creator ?? '-'}将延期的${name ?? '-'}修改为正常`),
    },
  ];
  // The lines decide whether a kind is shown, not the count: a count of 3 with an empty list shows
  // nothing, and lines without a count appear under a 0. Lines are numbered from 1 and end in "；",
  // the last one in "。", so two of them read "1：…；" and "2：…。".
  return (
    <ReportCard title="注意事项">
      {notices
        .filter(({ lines }) => lines.length)
        .map(({ type, count, text, lines }) => (
          <View key={type} style={styles.notice}>
            <Row style={styles.header}>
              <View style={styles.bar} />
              <Text style={styles.title}>
                有 <Text style={[styles.title, styles.count]}>{count ?? 0}</Text> {text}
              </Text>
              <ReportLink text="查看详情" onPress={() => onShowDetail(type)} />
            </Row>
            <View style={styles.panel}>
              {lines.map((line, at) => (
                <Text key={at} style={styles.line}>
                  {`${at + 1}：${line}${at === lines.length - 1 ? '。' : '；'}`}
                </Text>
              ))}
            </View>
          </View>
        ))}
    </ReportCard>
  );
}

/**
 * The title takes the free width, which pushes the link to the right edge.
 */
const styles = StyleSheet.create({
  notice: { marginBottom: spaces.s },
  header: { alignItems: 'center', gap: spaces.s },
  bar: { width: 3, height: 14, borderRadius: 2, backgroundColor: primaryColor },
  title: { flex: 1, fontSize: fontSizes.body },
  count: { color: '#FF1515' },
  panel: { borderRadius: 6, padding: spaces.edge, gap: spaces.xs, backgroundColor: '#F1F6FF' },
  line: { fontSize: fontSizes.note, lineHeight: 20 },
});
