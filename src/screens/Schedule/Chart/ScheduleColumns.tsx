import { StyleSheet, View } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { ScheduleMatter } from '~/services/Schedule/schedule';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { type Bar, type BarPart, barOf } from './bars';
import type { ChartPlace } from './ChartPlace';
import { hatching } from './hatching';
import { ScheduleTimeHeader } from './ScheduleTimeHeader';
import { COLUMN_WIDTH, FIXED_WIDTH, type TimeAxis } from './TimeAxis';

const PERIODS = ['上旬', '中旬', '下旬'];

/** The columns of the chart: the matters' names, which stay, and the days or ten-day periods. */
export function getColumns(axis: TimeAxis, place: ChartPlace): TableColumn<ScheduleMatter>[] {
  // Every cell of a row asks for the same bar.
  const bars = new WeakMap<ScheduleMatter, Bar | null>();
  const find = (matter: ScheduleMatter) => {
    let bar = bars.get(matter);
    if (bar === undefined) {
      bar = barOf(matter, axis) ?? null;
      bars.set(matter, bar);
    }
    return bar;
  };
  const dates = Array.from({ length: axis.count }, (_, index): TableColumn<ScheduleMatter> => {
    const label = axis.scale === 1 ? String(axis.dateAt(index).date()) : PERIODS[index % 3];
    return {
      width: COLUMN_WIDTH,
      align: 'center',
      style: styles.cell,
      titleStyle: styles.cell,
      title: () => <DateTitle label={label} isToday={index === axis.todayIndex} isWide={axis.scale === 2} />,
      render: (_, matter) => {
        const bar = find(matter);
        const part = bar?.partAt(index);
        return part && <BarCell part={part} isFirst={index === bar?.first} isLast={index === bar?.last} />;
      },
    };
  });
  return [
    {
      width: FIXED_WIDTH,
      fixed: true,
      titleStyle: styles.cell,
      title: () => <ScheduleTimeHeader axis={axis} place={place} />,
      render: (_, { name }) => (
        <Text numberOfLines={2} style={styles.name}>
          {name || '-'}
        </Text>
      ),
    },
    ...dates,
  ];
}

const DateTitle = ({ label, isToday, isWide }: { label: string; isToday: boolean; isWide: boolean }) => (
  <View style={isToday && [styles.today, isWide && styles.todayPeriod]}>
    <Text style={[styles.date, isWide && styles.period, isToday && styles.todayText]}>{label}</Text>
  </View>
);

const BarCell = ({ part, isFirst, isLast }: { part: BarPart; isFirst: boolean; isLast: boolean }) => (
  <View
    style={[
      styles.bar,
      parts[part],
      isFirst && styles.first,
      isLast && styles.last,
      part === 'planned' && [isFirst && styles.plannedFirst, isLast && styles.plannedLast],
    ]}
  />
);

const BAR_HEIGHT = 20;

const styles = StyleSheet.create({
  cell: { paddingHorizontal: 0, paddingVertical: 0 },
  name: { fontSize: fontSizes.body, lineHeight: 19 },
  date: { fontSize: 17, textAlign: 'center' },
  period: { fontSize: 13 },
  today: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryColor,
  },
  todayPeriod: { width: 36, height: 20, borderRadius: 10 },
  todayText: { color: whiteColor, fontWeight: '500' },
  bar: { alignSelf: 'stretch', height: BAR_HEIGHT },
  first: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  last: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  plannedFirst: { borderLeftWidth: 1 },
  plannedLast: { borderRightWidth: 1 },
});

/** Five strokes to a column, so that they run on in the next one. */
const pitch = (COLUMN_WIDTH / 5) * Math.cos(Math.PI / 12);

const parts = StyleSheet.create({
  planned: {
    backgroundColor: '#F1F6FF',
    borderColor: primaryColor,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  running: {
    backgroundColor: primaryColor,
    ...hatching(COLUMN_WIDTH, BAR_HEIGHT, { turned: 15, line: 3.5, gap: pitch - 3.5, color: 'rgba(0,0,0,0.1)' }),
  },
  overdue: { backgroundColor: '#FF1515' },
});
