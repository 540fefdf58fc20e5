import { type ReactNode, useState } from 'react';
import { PanResponder, View } from 'react-native';
import { useStable } from '../hooks/useStable';
import { useToday } from '../hooks/useToday';
import { MonthGrid, WeekDayNames } from './MonthGrid';

/** What a day of the month is drawn from; a memoised one is drawn again only when it changes. */
export interface MonthDay {
  /** 2024-05-10 */
  date: string;
  isSelected: boolean;
  isToday: boolean;
  onPress: (date: string) => void;
}

interface SwipedMonthProps {
  /** 2024-05 */
  month: string;
  /** The selected day, of whichever month. */
  day: string;
  rowHeight: number;
  renderDay: (day: MonthDay) => ReactNode;
  onSelect: (day: string) => void;
  /** The person has swiped to the month after, or before. */
  onSwipe: (step: 1 | -1) => void;
}

/** One month under the names of its weekdays, with its neighbours a swipe away. */
export function SwipedMonth({ month, day, rowHeight, renderDay, onSelect, onSwipe }: SwipedMonthProps) {
  const select = useStable(onSelect);
  const swipe = useStable(onSwipe);
  const today = useToday();
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 20 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, { dx }) => {
        if (Math.abs(dx) > 40) swipe(dx < 0 ? 1 : -1);
      },
    }),
  );
  return (
    <View {...responder.panHandlers}>
      <WeekDayNames />
      <MonthGrid
        month={month}
        rowHeight={rowHeight}
        renderDay={(date) => renderDay({ date, isSelected: date === day, isToday: date === today, onPress: select })}
      />
    </View>
  );
}
