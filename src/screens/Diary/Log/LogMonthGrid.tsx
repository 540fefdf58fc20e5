/*
 * Draws the month of the chosen day as a grid, with a coloured dot under each number and a legend
 * below. Grid and legend take their colours from the same lookup, so they can't drift apart. The
 * chosen day and the statuses belong to the parent; a tap only reports its date.
 */
import { useCallback } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { MonthGrid, WeekDayNames } from '~/components/pickers/MonthGrid';
import { Text } from '~/components/text/Text';
import type { ConstructionLogDay } from '~/services/Diary/constructionLog';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { dayLook, legend } from './logDays';

interface LogMonthGridProps {
  /** The chosen day, 2026-12-27; its month is shown. */
  day: string;
  /**
   * Keyed by full date, such as 2026-12-27; days without an entry may be missing.
   */
  days: { readonly [date: string]: ConstructionLogDay };
  onChoose: (day: string) => void;
}

/** A month whose days are marked by how their logs stand. */
export function LogMonthGrid({ day, days, onChoose }: LogMonthGridProps) {
  // Keeps its identity until the chosen day, the statuses or the handler changes, so the grid gets
  // a new function only when cells could differ.
  const renderDay = useCallback(
    (date: string) => {
      // Both are date strings, so this holds only while they share the padded YYYY-MM-DD form. The
      // number shown comes from the last two characters: 2026-12-07 gives 7.
      const isChosen = date === day;
      return (
        <TouchableOpacity
          style={styles.day}
          onPress={() => onChoose(date)}
          accessibilityRole="button"
          accessibilityLabel={date}
          accessibilityState={{ selected: isChosen }}
        >
          <View style={[styles.circle, isChosen && styles.chosen]}>
            <Text style={[styles.number, isChosen && styles.white]}>{Number(date.slice(-2))}</Text>
          </View>
          <Dot color={dayLook(days[date]?.status, false).color} />
        </TouchableOpacity>
      );
    },
    [day, days, onChoose],
  );
  // The grid receives just the month, 2026-12, cut from the day. The legend passes false for
  // today, as the cells do, so its dots match theirs.
  return (
    <View style={styles.month}>
      <WeekDayNames />
      <MonthGrid month={day.slice(0, 7)} rowHeight={touchSize + spaces.xs} renderDay={renderDay} />
      <Row style={styles.legend}>
        {legend.map(([text, status]) => (
          <Row key={text} style={styles.entry}>
            <Dot color={dayLook(status, false).color} />
            <Text style={styles.text}>{text}</Text>
          </Row>
        ))}
      </Row>
    </View>
  );
}

/**
 * Without a colour the dot is transparent but still takes its 7 by 7 space, so the numbers of
 * marked and unmarked days stay level.
 */
export const Dot = ({ color = 'transparent' }: { color?: string }) => (
  <View style={[styles.dot, { backgroundColor: color }]} />
);

/**
 * The circle's radius is half its side of 32, which makes the background of the chosen day round.
 */
const styles = StyleSheet.create({
  month: { backgroundColor: whiteColor },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: primaryColor },
  number: { fontSize: fontSizes.title, color: normalColor },
  white: { color: whiteColor },
  dot: { width: 7, height: 7, borderRadius: 4 },
  legend: { justifyContent: 'center', gap: spaces.l, paddingVertical: spaces.s },
  entry: { alignItems: 'center', gap: spaces.xs },
  text: { fontSize: fontSizes.note },
});
