import dayjs from 'dayjs';
import { memo, useCallback, useState } from 'react';
import { PanResponder, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useStable } from '~/components/hooks/useStable';
import { MonthGrid, WeekDayNames } from '~/components/pickers/MonthGrid';
import { Text } from '~/components/text/Text';
import type { AttendanceDay } from '~/services/attendance';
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
export function MonthMarks({ day, marks, onSelect, onSwipe }: MonthMarksProps) {
  const select = useStable(onSelect);
  const swipe = useStable(onSwipe);
  const [today] = useState(() => dayjs().format('YYYY-MM-DD'));
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 20 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, { dx }) => {
        if (Math.abs(dx) > 40) swipe(dx < 0 ? 1 : -1);
      },
    }),
  );
  const renderDay = useCallback(
    (date: string) => (
      <Day date={date} mark={marks[date]} isSelected={date === day} isToday={date === today} onPress={select} />
    ),
    [marks, day, today, select],
  );

  return (
    <View style={styles.grid} {...responder.panHandlers}>
      <WeekDayNames />
      <MonthGrid month={day.slice(0, 7)} rowHeight={touchSize + 4} renderDay={renderDay} />
    </View>
  );
}

interface DayProps {
  date: string;
  mark?: AttendanceDay;
  isSelected: boolean;
  isToday: boolean;
  onPress: (date: string) => void;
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
