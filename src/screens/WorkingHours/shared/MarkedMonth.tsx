/*
 * Draws a month that can be swiped, with a coloured dot under the days that have an attendance
 * entry. The service's list is first turned into a lookup by date; the calendar then finds each
 * day's entry there and hands it to the day's cell with the look. Month, selection and callbacks
 * go through to SwipedMonth unchanged, so the selected day is the parent's to keep.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { type MonthDay, SwipedMonth } from '~/components/pickers/SwipedMonth';
import { Text } from '~/components/text/Text';
import type { AttendanceCalendarDay } from '~/services/WorkingHours/attendance';
import { whiteColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

/** How the days of a calendar are drawn. */
export interface MonthLook {
  selected: string;
  /** Of the selected day's ground. */
  radius: number;
  normal: string;
  abnormal: string;
  /** Whether the selected day keeps its dot. */
  keepsDot: boolean;
  /** Today's ground, where it has one. */
  today?: string;
}

export type Marks = Readonly<Record<string, AttendanceCalendarDay>>;

/**
 * The keys must be written like the `date` that SwipedMonth gives its days, else a day finds no
 * mark. A null list gives no marks, and of two entries for one date the later stays.
 */
export const marksOf = (days: readonly AttendanceCalendarDay[] | null | undefined): Marks =>
  Object.fromEntries((days ?? []).map((day) => [String(formatDate(day.date)), day]));

interface MarkedMonthProps {
  /** 2024-05 */
  month: string;
  /** The selected day, of whichever month. */
  day: string;
  marks: Marks;
  look: MonthLook;
  onSelect: (day: string) => void;
  onSwipe: (step: 1 | -1) => void;
}

/** A month with a dot under each day of attendance. */
export const MarkedMonth = ({ marks, look, ...month }: MarkedMonthProps) => (
  <SwipedMonth
    {...month}
    rowHeight={touchSize + 2}
    renderDay={(day) => <Day {...day} mark={marks[day.date]} look={look} />}
  />
);

interface DayProps extends MonthDay {
  mark?: AttendanceCalendarDay;
  look: MonthLook;
}

/**
 * memo compares props by identity, so a `look` built anew on each render would redraw all days.
 */
const Day = memo(function Day({ date, mark, look, isSelected, isToday, onPress }: DayProps) {
  // Selection goes before today, so a selected today gets the `selected` ground. With no ground
  // the number keeps its dark text, or grey where the day has no mark, since light text is for a
  // ground only.
  const ground = isSelected ? look.selected : isToday ? look.today : undefined;
  // No mark means no dot. The dot's View is drawn even then, only without colour, because the cell
  // centres its content and the number would otherwise sit lower than its neighbours.
  const dot = mark && (!isSelected || look.keepsDot) && (mark.isAbnormal ? look.abnormal : look.normal);
  return (
    <TouchableOpacity
      style={styles.day}
      onPress={() => onPress(date)}
      accessibilityRole="button"
      accessibilityLabel={`${date}${mark ? (mark.isAbnormal ? '有异常' : '无异常') : ''}`}
      accessibilityState={{ selected: isSelected }}
    >
      <View style={[styles.number, ground ? { backgroundColor: ground, borderRadius: look.radius } : undefined]}>
        <Text style={[styles.text, !mark && styles.free, ground ? styles.light : undefined]}>
          {Number(date.slice(-2))}
        </Text>
      </View>
      <View style={[styles.dot, dot ? { backgroundColor: dot } : undefined]} />
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  number: { width: 25, height: 25, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: fontSizes.body, lineHeight: 20, color: '#333333' },
  free: { color: '#8A8F99' },
  light: { color: whiteColor },
  dot: { width: 5, height: 5, borderRadius: 3 },
});
