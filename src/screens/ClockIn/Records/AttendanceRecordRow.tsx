import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { AttendanceDay, PunchRecord } from '~/services/ClockIn/attendance';
import { brightBlueColor, dangerColor, dividerColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { isException, punchTime } from './punches';

interface AttendanceRecordRowProps {
  day: AttendanceDay;
  index: number;
  count: number;
}

/** A day with its two punches, on the line that joins all days. */
export function AttendanceRecordRow({ day, index, count }: AttendanceRecordRowProps) {
  const { attendanceDateText, weekText, inAttendance, outAttendance } = day;
  const isFirst = index === 0;
  return (
    <TouchableOpacity
      style={styles.row}
      onPress={() => navigate('AttendanceCalendar', { attendanceDateText: attendanceDateText ?? undefined })}
      accessibilityRole="button"
    >
      <View style={styles.day}>
        <Text style={[styles.date, isFirst && styles.blue]}>
          {attendanceDateText?.slice(2).replaceAll('-', '.') || '-'}
        </Text>
        <Text style={styles.week}>{weekText}</Text>
      </View>
      <View style={styles.rail}>
        <View style={[styles.dashes, styles.above, isFirst && styles.unseen]} />
        <View style={[styles.dot, isFirst && styles.blueDot]} />
        <View style={[styles.dashes, styles.below, index === count - 1 && styles.unseen]} />
      </View>
      <View style={styles.card}>
        <PunchLine label="上班时间" record={inAttendance} />
        <View style={styles.divider} />
        <PunchLine label="下班时间" record={outAttendance} />
      </View>
    </TouchableOpacity>
  );
}

function PunchLine({ label, record }: { label: string; record?: PunchRecord | null }) {
  const isRed = Boolean(record?.attendanceTimeText) && record?.status !== 1;
  return (
    <Row style={styles.line}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.time, isRed && styles.red]}>{punchTime(record)}</Text>
      {isException(record) && <Text style={styles.tag}>{record?.statusText || '异常'}</Text>}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: spaces.edge },
  day: { width: 72, justifyContent: 'center' },
  date: { fontSize: fontSizes.body },
  blue: { color: brightBlueColor },
  week: { fontSize: fontSizes.small, color: noteColor },
  rail: { width: 18, alignItems: 'center' },
  dashes: { flex: 1, width: 0, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: '#C8CDD5' },
  above: { marginBottom: 3 },
  below: { marginTop: 3 },
  unseen: { opacity: 0 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: '#C8CDD5' },
  blueDot: { backgroundColor: brightBlueColor },
  card: {
    flex: 1,
    marginVertical: 5,
    marginLeft: spaces.s,
    paddingHorizontal: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  line: { minHeight: 42, alignItems: 'center', gap: spaces.s },
  label: { fontSize: fontSizes.body },
  time: { fontSize: fontSizes.body, color: noteColor },
  red: { color: dangerColor },
  tag: {
    flexShrink: 1,
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: fontSizes.small,
    lineHeight: 18,
    color: whiteColor,
    backgroundColor: dangerColor,
  },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: dividerColor },
});
