/*
 * Shows the chosen day in one of three forms, decided in order. While the needed data is
 * outstanding there is a line for waiting or retrying; a day whose status isn't written gets its
 * state and perhaps a button to write; a written day shows the log with its attachments. The panel
 * fetches nothing itself: loads, status and actions come from the parent, and reloading goes
 * through the load that is awaited.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import type { Loaded } from '~/components/hooks/useLoaded';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { ImageUploader } from '~/components/media/ImageUploader';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { ConstructionLogEntry } from '~/services/Diary/constructionLog';
import { noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Dot } from './LogMonthGrid';
import { ConstructionLogDayStatusEnum, dayLook } from './logDays';

/**
 * The status comes from the month's list and the log from the day's own request, so the two can
 * arrive at different times.
 */
interface LogDayPanelProps {
  day: string;
  isToday: boolean;
  status?: number | null;
  month: Loaded;
  log: Loaded<ConstructionLogEntry>;
  onWrite: () => void;
  onChange: (id: string) => void;
}

/** The log of the chosen day, or what may be done about its absence. */
export function LogDayPanel({ day, isToday, status, month, log, onWrite, onChange }: LogDayPanelProps) {
  const date = <Text style={styles.date}>{day.replaceAll('-', '/')}</Text>;
  // Before the month is known, also after a log was saved, it may be there already.
  const awaited = month.loading ? month : status === ConstructionLogDayStatusEnum.WRITTEN && log.loading && log;
  // At this point awaited is either the load to wait for or something falsy. The month goes first,
  // because the status can't be relied on before it; the day's log is awaited only if that status
  // is WRITTEN. For an unwritten day the log's load is ignored, so the button needn't wait for it.
  if (awaited) {
    return (
      <View style={styles.panel}>
        {date}
        <RetryLine loading={awaited.loading} onRetry={awaited.reload} />
      </View>
    );
  }
  // A day absent from the month's list has an undefined status and lands here as well.
  if (status !== ConstructionLogDayStatusEnum.WRITTEN) {
    // Unlike the grid, which passes false, the panel passes the real isToday, so today may look
    // different here from an ordinary day.
    const { color, text, mayWrite } = dayLook(status, isToday);
    return (
      <View style={styles.panel}>
        {date}
        {text && (
          <Row style={styles.line}>
            <Dot color={color} />
            <Text style={styles.state}>{text}</Text>
          </Row>
        )}
        {mayWrite && (
          <Button block large onPress={onWrite}>
            写日志
          </Button>
        )}
      </View>
    );
  }
  // With no data all fields are undefined: the texts show dashes, and the edit link is left out
  // because it needs both the permission and an id. The attachments use a ternary on the length,
  // since a bare 0 would be rendered as text outside a Text element, which React Native rejects.
  const { id, isCanEdit, caseRecord, toSolveProblems, accessories } = log.data ?? {};
  return (
    <View style={styles.panel}>
      <Row style={styles.line}>
        {date}
        {isCanEdit && id && (
          <TouchableOpacity style={styles.change} onPress={() => onChange(id)} accessibilityRole="button">
            <Text style={styles.link}>去修改</Text>
            <ChevronRight size={16} color={primaryColor} />
          </TouchableOpacity>
        )}
      </Row>
      <LogText label="情况记录：" text={caseRecord} />
      <Divider />
      <LogText label="尚待解决问题：" text={toSolveProblems} />
      {accessories?.length ? (
        <>
          <Divider />
          <ImageUploader preview label="附件" value={accessories} />
        </>
      ) : null}
    </View>
  );
}

/**
 * Empty text becomes a dash, so the label keeps a line beneath it.
 */
const LogText = ({ label, text }: { label: string; text?: string | null }) => (
  <View style={styles.text}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.body}>{text || '-'}</Text>
  </View>
);

const styles = StyleSheet.create({
  panel: { padding: spaces.edge, gap: spaces.edge, backgroundColor: whiteColor },
  date: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  line: { alignItems: 'center', gap: spaces.s },
  state: { flex: 1 },
  change: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center' },
  link: { color: primaryColor },
  text: { gap: spaces.xs },
  label: { fontSize: fontSizes.note, color: noteColor },
  body: { fontSize: fontSizes.body, lineHeight: 22 },
});
