import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { MonthBar, thisMonth } from '~/screens/ClockIn/shared/MonthBar';
import { useAttendanceChange } from '~/screens/ClockIn/shared/useAttendanceChange';
import type { AttendanceMonthSummary } from '~/services/ClockIn/attendance';
import { useStores } from '~/stores/useStores';
import { brightBlueColor, dividerColor, newBackgroundColor, normalColor, noteColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { useFrameBack } from './useFrameBack';

/** The person's figures of a month. */
export function AttendanceStatisticsPage() {
  const { attendanceStore } = useStores();
  const back = useFrameBack();
  const [month, setMonth] = useState(thisMonth);
  const summary = useLoaded(() => attendanceStore.fetchAttendanceStatistics({ month }), month);
  useAttendanceChange(summary.reload);

  return (
    <View style={styles.page}>
      <NavigationBar
        style={styles.clear}
        statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
        leftButton={HeaderButtons.getLeftBackButtonWithText(back)}
        rightButton={HeaderButtons.getRightButton('打卡月历', () => navigate('AttendanceCalendar'), brightBlueColor)}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <MonthBar title="考勤统计" month={month} onChange={setMonth} />
        <Text style={styles.heading}>考勤打卡</Text>
        {summary.isLoaded && summary.data ? (
          <Summary key={month} {...summary.data} />
        ) : (
          <View style={styles.card}>
            <RetryLine loading={summary.loading} onRetry={summary.reload} />
          </View>
        )}
      </ScrollView>
    </View>
  );
}

function Summary({
  monthAttendanceDays,
  monthShouldAttendanceDays,
  leakageCardDays,
  absenteeismDays,
  arriveLateDays,
  leaveEarlyDays,
  averageHoursWorked,
}: AttendanceMonthSummary) {
  const share = monthShouldAttendanceDays ? (monthAttendanceDays ?? 0) / monthShouldAttendanceDays : 0;
  return (
    <>
      <View style={styles.card}>
        <View style={styles.track}>
          <Animated.View
            testID="attended"
            style={[styles.filled, { width: `${share * 100}%` }, { animationName: growing, animationDuration: 1000 }]}
          />
        </View>
        <Row style={styles.days}>
          <Days label="实际出勤" days={monthAttendanceDays} color={brightBlueColor} />
          <View style={styles.line} />
          <Days label="应出勤" days={monthShouldAttendanceDays} color={noteColor} />
        </Row>
        <Row>
          <Count label="缺卡" count={leakageCardDays} unit=" 次" />
          <Count label="旷工" count={absenteeismDays} unit=" 天" />
        </Row>
        <Row>
          <Count label="迟到" count={arriveLateDays} unit=" 次" />
          <Count label="早退" count={leaveEarlyDays} unit=" 次" />
        </Row>
      </View>
      <Text style={styles.average}>本月平均工时{averageHoursWorked || 0}</Text>
    </>
  );
}

type Figure = number | null | undefined;

const Days = ({ label, days, color }: { label: string; days: Figure; color: string }) => (
  <View style={styles.figure}>
    <Text style={[styles.large, { color }]}>{days ?? '-'}</Text>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.label}>天</Text>
    <View style={[styles.underline, { backgroundColor: color }]} />
  </View>
);

const Count = ({ label, count, unit }: { label: string; count: Figure; unit: string }) => (
  <Row style={styles.count}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.number}>
      {count ?? '-'}
      {unit}
    </Text>
  </Row>
);

const growing = { from: { width: '0%' } } as const;
const shade = 'linear-gradient(90deg, #31BDFF, #1890FF)';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  clear: { backgroundColor: 'transparent' },
  content: { paddingBottom: spaces.l },
  heading: { margin: spaces.m, marginBottom: spaces.s, fontSize: fontSizes.title, fontWeight: 'bold' },
  card: { marginHorizontal: spaces.edge, padding: spaces.m, borderRadius: 8, backgroundColor: whiteColor },
  track: { height: 30, borderRadius: 15, overflow: 'hidden', backgroundColor: dividerColor },
  filled: {
    height: 30,
    borderRadius: 15,
    backgroundColor: brightBlueColor,
    ...{ experimental_backgroundImage: shade, backgroundImage: shade },
  },
  days: { marginVertical: spaces.m },
  line: { width: StyleSheet.hairlineWidth, backgroundColor: dividerColor },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
  large: { fontSize: 30, fontFamily: DINProBoldFont },
  label: { fontSize: fontSizes.note, color: noteColor },
  underline: { width: 40, height: 3, marginTop: spaces.xs, borderRadius: 2 },
  count: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.edge,
  },
  number: { fontSize: fontSizes.body, color: normalColor },
  average: { marginTop: spaces.m, textAlign: 'center', fontSize: fontSizes.note, color: noteColor },
});
