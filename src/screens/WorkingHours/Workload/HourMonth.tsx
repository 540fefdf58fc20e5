import { memo, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { type MonthDay, SwipedMonth } from '~/components/pickers/SwipedMonth';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { MonthButton } from '~/screens/WorkingHours/shared/MonthButton';
import { LOCKED, type WorkloadDay } from '~/services/WorkingHours/workload';
import { dangerColor, grayColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { type DayChange, totalOf } from './changes';
import type { HourChanges } from './useHourChanges';

interface HourMonthProps {
  hours: HourChanges;
  unit: string;
  /** At the right of the month's name. */
  children?: ReactNode;
}

/** A month with the hours of its days; those that are to change are red. */
export const HourMonth = ({ hours, unit, children }: HourMonthProps) => (
  <View style={styles.month}>
    <Row style={styles.bar}>
      <MonthButton month={hours.month} ask={hours.askToDrop} onChange={hours.goTo} />
      {children}
    </Row>
    <SwipedMonth
      month={hours.month}
      day={hours.day}
      rowHeight={52}
      onSelect={hours.select}
      onSwipe={hours.swipe}
      renderDay={(day) => (
        <Day {...day} recorded={hours.known[day.date]} change={hours.changes[day.date]} unit={unit} />
      )}
    />
    <RetryLine loading={hours.loading} onRetry={hours.reload} />
  </View>
);

interface DayProps extends MonthDay {
  recorded?: WorkloadDay;
  change?: DayChange;
  unit: string;
}

const Day = memo(function Day({ date, recorded, change, unit, isSelected, isToday, onPress }: DayProps) {
  const isLocked = recorded?.auditStatus === LOCKED;
  const hours = change ?? ((recorded?.normalWorkload ?? recorded?.overtimeWorkload) == null ? undefined : recorded);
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
  month: { paddingHorizontal: spaces.m, paddingBottom: spaces.s, backgroundColor: whiteColor },
  bar: { alignItems: 'center', justifyContent: 'space-between' },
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
