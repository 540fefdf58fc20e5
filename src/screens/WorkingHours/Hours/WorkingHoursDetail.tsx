import dayjs from 'dayjs';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { NoContentView } from '~/components/states/NoContentView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MarkedMonth, type MonthLook, marksOf } from '~/screens/WorkingHours/shared/MarkedMonth';
import { MonthButton } from '~/screens/WorkingHours/shared/MonthButton';
import { startDay } from '~/screens/WorkingHours/shared/startDay';
import type { AttendanceRecordPair, Moment } from '~/services/WorkingHours/attendance';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

const [red, blue] = ['#F55353', '#4367F0'];
const look: MonthLook = { selected: blue, radius: 4, normal: blue, abnormal: red, keepsDot: false };

/** A worker's month, and when he came and left on a day. */
export default function WorkingHoursDetail({ route: { params } }: ScreenProps<'WorkingHoursDetail'>) {
  const { workinghours } = useStores();
  const { baseId, teamId } = params;
  const [day, setDay] = useState(() => startDay(params.month));
  // A swipe leaves the day as it is.
  const [month, setMonth] = useState(day.slice(0, 7));
  const calendar = useLoaded(
    () => workinghours.getAttendanceCalenderData({ yearMonth: month, baseId, teamId }),
    [month, baseId, teamId],
  );
  const records = useLoaded(
    () => workinghours.getAttendanceDetailList({ attendanceDate: day, baseId, teamId }),
    [day, baseId, teamId],
  );
  const marks = useMemo(() => marksOf(calendar.data?.list), [calendar.data]);
  const figures = records.data?.statisticalData;

  return (
    <ScrollView>
      <View style={styles.block}>
        <Row style={styles.bar}>
          <MonthButton
            month={month}
            onChange={(chosen) => {
              setMonth(chosen);
              setDay(`${chosen}-01`);
            }}
          />
          <Text>{`本月总工时：${calendar.data?.statisticalData?.totalAttendanceHours ?? '-'}`}</Text>
        </Row>
        <MarkedMonth
          month={month}
          day={day}
          marks={marks}
          look={look}
          onSelect={setDay}
          onSwipe={(step) => setMonth(dayjs(`${month}-01`).add(step, 'month').format('YYYY-MM'))}
        />
        <RetryLine loading={calendar.isLoaded ? 0 : calendar.loading} onRetry={calendar.reload} />
        <Row style={styles.legend}>
          <View style={[styles.dot, { backgroundColor: red }]} />
          <Text style={styles.note}>有异常</Text>
          <View style={[styles.dot, { backgroundColor: blue }]} />
          <Text style={styles.note}>无异常</Text>
        </Row>
      </View>
      <Text style={styles.team}>{`所在班组:${figures?.teamName ?? ''}`}</Text>
      <View style={styles.block}>
        <Row style={styles.bar}>
          <Text bold>打卡记录</Text>
          <Text>{`今日共${records.isLoaded ? (figures?.totalAttendanceHours ?? 0) : '-'}工时`}</Text>
        </Row>
        {records.isLoaded ? (
          <Pairs list={records.data?.list ?? []} />
        ) : (
          <RetryLine loading={records.loading} onRetry={records.reload} />
        )}
      </View>
    </ScrollView>
  );
}

const Pairs = ({ list }: { list: readonly AttendanceRecordPair[] }) =>
  list.length ? (
    list.map(({ inObj, outObj }, index) => {
      const [came, left] = [inObj?.attendanceTime, outObj?.attendanceTime];
      return (
        <Row key={index} style={styles.pair}>
          {came && left ? <CircleCheck size={20} color={blue} /> : <CircleAlert size={20} color={red} />}
          <View style={styles.times}>
            <Time label="入场时间" time={came} />
            <Time label="出场时间" time={left} />
          </View>
        </Row>
      );
    })
  ) : (
    <NoContentView textTips="暂无打卡记录" style={styles.none} />
  );

const Time = ({ label, time }: { label: string; time?: Moment }) =>
  time ? (
    <Text>{`${label}  ${formatDate(time, 'HH:mm')}`}</Text>
  ) : (
    <Text style={styles.missing}>{`${label} 缺失`}</Text>
  );

const styles = StyleSheet.create({
  block: { paddingHorizontal: spaces.m, paddingBottom: spaces.s, backgroundColor: whiteColor },
  bar: { alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  legend: { alignItems: 'center', justifyContent: 'flex-end', paddingVertical: spaces.xs },
  dot: { width: 6, height: 6, marginLeft: spaces.edge, marginRight: spaces.xs, borderRadius: 3 },
  note: { fontSize: fontSizes.small },
  team: { paddingHorizontal: spaces.m, paddingVertical: spaces.edge },
  pair: {
    alignItems: 'center',
    marginBottom: spaces.s,
    padding: spaces.edge,
    borderRadius: 6,
    backgroundColor: '#F6F7FB',
  },
  times: { gap: spaces.xs, marginLeft: spaces.edge },
  missing: { fontWeight: 'bold', color: red },
  none: { marginTop: spaces.s, marginBottom: spaces.l },
});
