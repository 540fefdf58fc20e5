import dayjs from 'dayjs';
import { useCallback, useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { useStable } from '../hooks/useStable';
import { Text } from '../text/Text';
import { MonthGrid, WeekDayNames } from './MonthGrid';
import { pickerBlue } from './PickerTabBar';

/** What rules about days are told of one. */
export interface CalendarDay {
  /** 2024-05-10 */
  dateString: string;
  year: number;
  /** From 1 to 12. */
  month: number;
  day: number;
}

export function toCalendarDay(dateString: string): CalendarDay {
  const [year, month, day] = dateString.split('-').map(Number);
  return { dateString, year, month, day };
}

interface ScrollingMonthsProps {
  /** 2024-05-10 */
  value: string;
  onPick: (dateString: string) => void;
  checkDisabled?: (day: CalendarDay) => boolean;
}

const rowHeight = 44;
const monthHeight = 6 * rowHeight;
const reach = 20;

/** A calendar that turns month by month; it opens at the month of its value. */
export function ScrollingMonths({ value, onPick, checkDisabled }: ScrollingMonthsProps) {
  const [months] = useState(() =>
    Array.from({ length: 2 * reach + 1 }, (_, i) =>
      dayjs(value)
        .startOf('month')
        .add(i - reach, 'month')
        .format('YYYY-MM'),
    ),
  );
  const pick = useStable(onPick);
  const renderDay = useCallback(
    (date: string) => (
      <Day date={date} isPicked={date === value} disabled={checkDisabled?.(toCalendarDay(date))} onPick={pick} />
    ),
    [value, checkDisabled, pick],
  );
  return (
    <>
      <WeekDayNames />
      <FlatList
        style={styles.months}
        data={months}
        keyExtractor={(month) => month}
        renderItem={({ item }) => (
          <View style={styles.month}>
            <MonthGrid month={item} rowHeight={rowHeight} renderDay={renderDay} />
          </View>
        )}
        getItemLayout={(_, index) => ({ index, length: monthHeight, offset: monthHeight * index })}
        initialScrollIndex={reach}
        initialNumToRender={1}
        windowSize={7}
        pagingEnabled
        showsVerticalScrollIndicator={false}
      />
    </>
  );
}

interface DayProps {
  date: string;
  isPicked: boolean;
  disabled?: boolean;
  onPick: (date: string) => void;
}

function Day({ date, isPicked, disabled, onPick }: DayProps) {
  const { month, day } = toCalendarDay(date);
  const isFirst = day === 1;
  const isToday = date === getToday();
  return (
    <TouchableOpacity
      style={styles.cell}
      disabled={disabled}
      onPress={() => onPick(date)}
      accessibilityRole="button"
      accessibilityLabel={date}
      accessibilityState={{ selected: isPicked, disabled }}
    >
      <View style={[styles.day, isFirst && styles.first, isToday && styles.today, isPicked && styles.picked]}>
        <Text
          style={[
            styles.number,
            isFirst && styles.firstNumber,
            disabled && styles.disabled,
            isPicked && styles.pickedNumber,
          ]}
        >
          {isFirst ? `${month}月` : day}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  months: { height: monthHeight, flexGrow: 0 },
  month: { height: monthHeight },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  day: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  first: { width: 42 },
  today: { borderWidth: 1, borderColor: '#1B96FF' },
  picked: { borderWidth: 0, backgroundColor: pickerBlue },
  number: { fontSize: fontSizes.body },
  firstNumber: { color: pickerBlue },
  disabled: { color: '#bbb' },
  pickedNumber: { color: whiteColor },
});
