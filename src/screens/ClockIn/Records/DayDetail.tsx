import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { AttendanceDay, PunchRecord } from '~/services/ClockIn/attendance';
import { brightBlueColor, dangerColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { getFormatDate } from '~/utils/calendar';
import { isAbnormal, isRepairable, punchTime } from './punches';

interface DayDetailProps {
  date: string;
  day: AttendanceDay;
  /** Asks for a missed punch to be made up. */
  onRepair: (record: PunchRecord) => unknown;
}

/** When the person should have punched on a day, and when he did. */
export function DayDetail({ date, day: { isRest, inAttendance, outAttendance }, onRepair }: DayDetailProps) {
  if (isRest && !inAttendance && !outAttendance) {
    return (
      <View style={styles.card}>
        <Text style={styles.rest}>当天休息</Text>
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{getFormatDate(date, 'yyyy年MM月dd日')}</Text>
      <Punch label="上班时间" record={inAttendance} onRepair={onRepair} hasNext />
      <Punch label="下班时间" record={outAttendance} onRepair={onRepair} />
    </View>
  );
}

interface PunchProps extends Pick<DayDetailProps, 'onRepair'> {
  label: string;
  record?: PunchRecord | null;
  hasNext?: boolean;
}

function Punch({ label, record, onRepair, hasNext }: PunchProps) {
  const isRed = isAbnormal(record);
  return (
    <Row>
      <View style={styles.rail}>
        <View style={styles.dot} />
        {hasNext && <View style={styles.dashes} />}
      </View>
      <View style={styles.punch}>
        <Text style={styles.due}>
          {label} {record?.shouldPunchClock}
        </Text>
        <Row style={styles.line}>
          <Text style={[styles.time, isRed && Boolean(record?.attendanceTimeText) && styles.red]}>
            打卡时间 {punchTime(record)}
          </Text>
          {record?.isFieldWork === 1 && <Text style={[styles.tag, styles.blueTag]}>外勤</Text>}
          {record?.status !== 1 && record?.statusText ? (
            <Text style={[styles.tag, isRed ? styles.redTag : styles.blueTag]}>{record.statusText}</Text>
          ) : null}
        </Row>
        {record && isRepairable(record) && (
          <TouchableOpacity style={styles.repair} onPress={() => onRepair(record)} accessibilityRole="button">
            <Text style={styles.link}>提交申请</Text>
          </TouchableOpacity>
        )}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: spaces.edge, padding: spaces.m, borderRadius: 8, backgroundColor: whiteColor },
  rest: { paddingVertical: spaces.s, textAlign: 'center', fontSize: fontSizes.body, color: noteColor },
  title: { marginBottom: spaces.m, fontSize: fontSizes.title, fontWeight: 'bold' },
  rail: { width: 18, alignItems: 'center', paddingTop: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: brightBlueColor },
  dashes: { flex: 1, width: 0, marginTop: 4, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: '#C8CDD5' },
  punch: { flex: 1, gap: spaces.s, paddingLeft: spaces.s, paddingBottom: spaces.m },
  due: { fontSize: fontSizes.body },
  line: { flexWrap: 'wrap', alignItems: 'center', gap: spaces.s },
  time: {
    paddingHorizontal: spaces.edge,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: fontSizes.body,
    lineHeight: 28,
    color: noteColor,
    backgroundColor: '#F4F5F7',
  },
  red: { color: dangerColor },
  tag: {
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: fontSizes.small,
    lineHeight: 20,
    color: whiteColor,
  },
  blueTag: { backgroundColor: primaryColor },
  redTag: { backgroundColor: dangerColor },
  repair: { alignSelf: 'flex-start', minHeight: touchSize, justifyContent: 'center' },
  link: { fontSize: fontSizes.body, fontWeight: 'bold', color: brightBlueColor },
});
