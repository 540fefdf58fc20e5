import dayjs from 'dayjs';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Fragment, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useFollowing } from '~/components/hooks/useFollowing';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { NoContentView } from '~/components/states/NoContentView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { MarkedMonth, type MonthLook, marksOf } from '~/screens/WorkingHours/shared/MarkedMonth';
import { startDay } from '~/screens/WorkingHours/shared/startDay';
import type { AttendanceCalendarDay, AttendedPerson, Moment } from '~/services/WorkingHours/attendance';
import type { RootStore } from '~/stores/RootStore';
import { useStores } from '~/stores/useStores';
import { brightBlueColor, grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

interface Person {
  baseId: string;
  teamId?: string;
}

interface Month {
  list?: readonly AttendanceCalendarDay[] | null;
  person?: AttendedPerson | null;
  /** Large figures with their labels. */
  figures: readonly (readonly [figure: number, label: string])[];
}

interface ClockRecord {
  tag: string;
  color: string;
  time?: Moment;
}

interface Day {
  /** Beside the date. */
  figures?: string;
  records: readonly ClockRecord[];
}

/** What tells the calendars of workers and of managers apart. */
export interface CalendarKind {
  abnormal: string;
  getMonth: (stores: RootStore, query: Person & { yearMonth: string }) => Promise<Month>;
  getDay: (stores: RootStore, query: Person & { attendanceDate: string }) => Promise<Day>;
}

interface PersonCalendarProps extends Person {
  kind: CalendarKind;
  /** The day or month to begin with, unless it is today. */
  period?: string;
}

/** A person's month, and when he came and left on a day of it. */
export function PersonCalendar({ kind, baseId, teamId, period }: PersonCalendarProps) {
  const stores = useStores();
  const [day, setDay] = useState(() => startDay(period));
  // A swipe only looks at another month; a pressed day goes there.
  const [shownMonth, setShownMonth] = useFollowing(day.slice(0, 7));
  const month = useLoaded(
    () => kind.getMonth(stores, { yearMonth: shownMonth, baseId, teamId }),
    [baseId, teamId, shownMonth],
  );
  const records = useLoaded(() => kind.getDay(stores, { attendanceDate: day, baseId, teamId }), [baseId, teamId, day]);
  const marks = useMemo(() => marksOf(month.data?.list), [month.data]);
  const look = useMemo((): MonthLook => ({ ...circles, abnormal: kind.abnormal }), [kind]);
  const person = useRef<{ of: string; who: AttendedPerson }>(undefined);
  if (month.data?.person) person.current = { of: baseId, who: month.data.person };
  const who = person.current?.of === baseId ? person.current.who : undefined;

  const beside = (of: string, step: 1 | -1) => dayjs(`${of}-01`).add(step, 'month');
  const go = (step: 1 | -1) => {
    const first = beside(shownMonth, step);
    setDay(first.format('YYYY-MM-DD'));
    // It may be the month of the selected day, away from which the person has swiped.
    setShownMonth(first.format('YYYY-MM'));
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Row style={[styles.card, styles.person]}>
        <Avatar small isAvatar src={who?.headPhoto} />
        <View style={styles.names}>
          <Text style={styles.name}>{who?.workerName}</Text>
          <Text style={styles.gray}>{who?.phone}</Text>
        </View>
        {month.data?.figures.map(([figure, label], index) => (
          <Fragment key={label}>
            {index > 0 && <Text style={styles.slash}>/</Text>}
            <View style={styles.figure}>
              <Text style={styles.number}>{figure}</Text>
              <Text style={styles.gray}>{label}</Text>
            </View>
          </Fragment>
        ))}
      </Row>
      <View style={styles.card}>
        <Row style={styles.bar}>
          <TouchableOpacity
            style={styles.arrow}
            onPress={() => go(-1)}
            accessibilityRole="button"
            accessibilityLabel="上个月"
          >
            <ChevronLeft size={20} color={normalColor} />
          </TouchableOpacity>
          <CalendarDays size={16} color={grayTextColor} />
          <Text style={styles.month}>{shownMonth}</Text>
          <TouchableOpacity
            style={styles.arrow}
            onPress={() => go(1)}
            accessibilityRole="button"
            accessibilityLabel="下个月"
          >
            <ChevronRight size={20} color={normalColor} />
          </TouchableOpacity>
        </Row>
        <MarkedMonth
          month={shownMonth}
          day={day}
          marks={marks}
          look={look}
          onSelect={setDay}
          onSwipe={(step) => setShownMonth(beside(shownMonth, step).format('YYYY-MM'))}
        />
        <RetryLine loading={month.isLoaded ? 0 : month.loading} onRetry={month.reload} />
      </View>
      <View style={styles.card}>
        {records.isLoaded && records.data ? (
          <Records date={day} day={records.data} />
        ) : (
          <RetryLine loading={records.loading} onRetry={records.reload} />
        )}
      </View>
    </ScrollView>
  );
}

const Records = ({ date, day: { figures, records } }: { date: string; day: Day }) =>
  records.length ? (
    <>
      <Row style={styles.head}>
        <Text bold>{dayjs(date).format('YYYY年MM月DD日')}</Text>
        <Text>{figures}</Text>
      </Row>
      {records.map(({ tag, color, time }, index) => (
        <Row key={index} style={styles.record}>
          <View style={[styles.thread, index === 0 && styles.first, index === records.length - 1 && styles.last]} />
          <View style={styles.knot} />
          <Text style={[styles.tag, { backgroundColor: color }]}>{tag}</Text>
          <Text style={styles.time}>{time ? String(formatDate(time, 'HH:mm:ss')) : '— : — : —'}</Text>
        </Row>
      ))}
    </>
  ) : (
    <NoContentView textTips="暂无打卡记录" style={styles.none} />
  );

const circles: Omit<MonthLook, 'abnormal'> = {
  selected: brightBlueColor,
  today: '#B9DDFF',
  radius: 13,
  normal: brightBlueColor,
  keepsDot: true,
};

const RECORD_HEIGHT = 40;

const styles = StyleSheet.create({
  page: { padding: spaces.edge, paddingTop: 0 },
  card: { marginTop: spaces.edge, padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  person: { alignItems: 'center' },
  names: { flex: 1, marginHorizontal: spaces.s },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  gray: { fontSize: fontSizes.note, color: grayTextColor },
  figure: { alignItems: 'center' },
  number: { fontFamily: DINProBoldFont, fontSize: 22, lineHeight: 28 },
  slash: { marginHorizontal: spaces.s, fontSize: 22, lineHeight: 28, color: grayTextColor },
  bar: { alignItems: 'center', justifyContent: 'flex-end', marginVertical: -spaces.s },
  arrow: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  month: { marginLeft: spaces.xs, color: grayTextColor },
  head: { justifyContent: 'space-between', marginBottom: spaces.s },
  record: { alignItems: 'center', height: RECORD_HEIGHT, paddingLeft: spaces.l },
  thread: {
    position: 'absolute',
    left: 8,
    top: 0,
    bottom: 0,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#C8CCD4',
  },
  first: { top: RECORD_HEIGHT / 2 },
  last: { bottom: RECORD_HEIGHT / 2 },
  knot: { position: 'absolute', left: 5, width: 7, height: 7, borderRadius: 4, backgroundColor: '#C8CCD4' },
  tag: { paddingHorizontal: spaces.s, borderRadius: 3, fontSize: fontSizes.small, lineHeight: 20, color: whiteColor },
  time: { marginLeft: spaces.edge, color: '#555' },
  none: { marginTop: spaces.s, marginBottom: spaces.l },
});
