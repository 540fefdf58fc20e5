import dayjs from 'dayjs';
import { memo, useCallback, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useStable } from '~/components/hooks/useStable';
import { SwipedMonth } from '~/components/pickers/SwipedMonth';
import { Text } from '~/components/text/Text';
import { LOCKED, type WorkloadDay } from '~/services/workload';
import { dangerColor, grayColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { type Changes, type DayChange, totalOf } from './changes';

export type DaysByDate = Readonly<Record<string, WorkloadDay>>;

interface HourMonthProps {
  /** The selected day, whose month is shown. */
  day: string;
  /** What is known of the month. */
  known: DaysByDate;
  changes: Changes;
  unit: string;
  onSelect: (day: string) => void;
  onSwipe: (step: 1 | -1) => void;
}

/** A month with the hours of its days; those that are to change are red. */
export function HourMonth({ day, known, changes, unit, onSelect, onSwipe }: HourMonthProps) {
  const select = useStable(onSelect);
  const [today] = useState(() => dayjs().format('YYYY-MM-DD'));
  const renderDay = useCallback(
    (date: string) => (
      <Day
        date={date}
        recorded={known[date]}
        change={changes[date]}
        unit={unit}
        isSelected={date === day}
        isToday={date === today}
        onPress={select}
      />
    ),
    [known, changes, unit, day, today, select],
  );
  return <SwipedMonth month={day.slice(0, 7)} rowHeight={52} renderDay={renderDay} onSwipe={onSwipe} />;
}

interface DayProps {
  date: string;
  recorded?: WorkloadDay;
  change?: DayChange;
  unit: string;
  isSelected: boolean;
  isToday: boolean;
  onPress: (date: string) => void;
}

const Day = memo(function Day({ date, recorded, change, unit, isSelected, isToday, onPress }: DayProps) {
  const isLocked = recorded?.auditStatus === LOCKED;
  const hours = change ?? (recorded?.normalWorkload == null ? undefined : recorded);
  return (
    <TouchableOpacity
      style={styles.day}
      disabled={isLocked}
      onPress={() => onPress(date)}
      accessibilityRole="button"
      accessibilityLabel={`${date}${isLocked ? '已锁定' : ''}`}
      accessibilityState={{ selected: isSelected, disabled: isLocked }}
    >
      <View style={[styles.cell, isToday && styles.today, isSelected && styles.selected]}>
        <Text style={[styles.number, isLocked && styles.locked, isSelected && styles.light]}>
          {Number(date.slice(-2))}
        </Text>
        {hours && (
          <Text
            numberOfLines={1}
            style={[styles.hours, change && styles.changed, isLocked && styles.locked, isSelected && styles.light]}
          >
            {`${totalOf(hours)}${unit}`}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  day: { flex: 1, padding: 2 },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  today: { backgroundColor: '#F0F0F0' },
  selected: { backgroundColor: '#4367F0' },
  number: { fontSize: fontSizes.body, lineHeight: 20, color: normalColor },
  locked: { color: grayColor },
  light: { color: whiteColor },
  hours: { fontSize: 10, lineHeight: 14, color: '#4367F0' },
  changed: { color: dangerColor },
});
