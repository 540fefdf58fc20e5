import { useState } from 'react';
import { PanResponder, type StyleProp, View, type ViewStyle } from 'react-native';
import { useStable } from '../hooks/useStable';
import { MonthGrid, type MonthGridProps, WeekDayNames } from './MonthGrid';

interface SwipedMonthProps extends MonthGridProps {
  /** The person has swiped to the month after, or before. */
  onSwipe: (step: 1 | -1) => void;
  style?: StyleProp<ViewStyle>;
}

/** One month under the names of its weekdays, with its neighbours a swipe away. */
export function SwipedMonth({ onSwipe, style, ...grid }: SwipedMonthProps) {
  const swipe = useStable(onSwipe);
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
    <View style={style} {...responder.panHandlers}>
      <WeekDayNames />
      <MonthGrid {...grid} />
    </View>
  );
}
