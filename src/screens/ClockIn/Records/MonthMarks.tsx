import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { type MonthDay, SwipedMonth } from '~/components/pickers/SwipedMonth';
import { Text } from '~/components/text/Text';
import type { AttendanceDay } from '~/services/ClockIn/attendance';
import { dangerColor, grayColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface MonthMarksProps {
  /** The selected day, 2026-01-31, whose month is shown. */
  day: string;
  marks: Readonly<Record<string, AttendanceDay>>;
  onSelect: (day: string) => void;
  /** The person has swiped to the month after, or before. */
  onSwipe: (step: 1 | -1) => void;
}

/** A month with a mark under each day on which the person should have worked. */
export const MonthMarks = ({ day, marks, onSelect, onSwipe }: MonthMarksProps) => (
  <View style={styles.grid}>
    <SwipedMonth
      month={day.slice(0, 7)}
      day={day}
      rowHeight={touchSize + 4}
      onSelect={onSelect}
      onSwipe={onSwipe}
      renderDay={(one) => <Day {...one} mark={marks[one.date]} />}
    />
  </View>
);

interface DayProps extends MonthDay {
  mark?: AttendanceDay;
}

const Day = memo(function Day({ date, mark, isSelected, isToday, onPress }: DayProps) {
  const dot = mark && !mark.isRest && (mark.isAbnormal ? dangerColor : blue);
  const state = mark?.isRest ? '休息' : mark?.isAbnormal ? '异常' : mark ? '正常' : '';
  return (
    <TouchableOpacity
      style={styles.day}
      onPress={() => onPress(date)}
      accessibilityRole="button"
      accessibilityLabel={`${date}${state}`}
      accessibilityState={{ selected: isSelected }}
    >
      <View style={[styles.circle, isToday && styles.today, isSelected && styles.selected]}>
        <Text style={[styles.number, mark?.isRest && styles.rest, isSelected && styles.selectedNumber]}>
          {Number(date.slice(-2))}
        </Text>
      </View>
      <View style={[styles.dot, dot ? { backgroundColor: dot } : undefined]} />
    </TouchableOpacity>
  );
});

const blue = '#1B96FF';

const styles = StyleSheet.create({
  grid: { marginHorizontal: spaces.edge, paddingBottom: spaces.s, borderRadius: 8, backgroundColor: whiteColor },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  circle: { width: 25, height: 25, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  today: { borderWidth: 1, borderColor: blue },
  selected: { borderWidth: 0, backgroundColor: blue },
  number: { fontSize: fontSizes.body, color: normalColor },
  rest: { color: grayColor },
  selectedNumber: { color: whiteColor },
  dot: { width: 5, height: 5, borderRadius: 3 },
});
