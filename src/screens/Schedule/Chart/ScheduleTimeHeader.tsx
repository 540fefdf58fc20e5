import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { memo, useContext, useEffect, useMemo } from 'react';
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { TableScrollContext } from '~/components/table/TableScrollContext';
import { Text } from '~/components/text/Text';
import { isAndroid } from '~/native/platform';
import { primaryColor, whiteColor } from '~/theme/colors';
import { stepped } from './bars';
import type { ChartPlace } from './ChartPlace';
import { COLUMN_WIDTH, FIXED_WIDTH, ROW_HEIGHT, type TimeAxis } from './TimeAxis';

const LABEL_WIDTH = 80;

interface ScheduleTimeHeaderProps {
  axis: TimeAxis;
  /** Where the chart is to stand. */
  place: ChartPlace;
}

/** The month of the leftmost column, and a way back to today. Both follow the table without being drawn again. */
export const ScheduleTimeHeader = memo(function ScheduleTimeHeader({ axis, place }: ScheduleTimeHeaderProps) {
  const scroll = useContext(TableScrollContext);
  const { width } = useScreenSize();
  const scrollTo = (x: number, animated: boolean) => scroll?.horizontalRef.current?.scrollTo({ x, animated });

  // biome-ignore lint/correctness/useExhaustiveDependencies: other columns are another place
  useEffect(() => {
    const x = Math.max(0, place.offsetOn(axis));
    scrollTo(x, false);
    // Where its width has changed, an Android table sets out for its start after this; only a later move stops it.
    const timers = [
      setTimeout(() => {
        scrollTo(x, isAndroid());
        timers.push(setTimeout(() => place.settle(axis), 500));
      }, 100),
    ];
    return () => timers.forEach(clearTimeout);
  }, [axis]);

  const moves = useMemo(() => {
    const offset = scroll?.scrollWidth;
    if (!offset) return undefined;
    const today = axis.todayIndex * COLUMN_WIDTH;
    const enters = today - width + FIXED_WIDTH + COLUMN_WIDTH;
    const months = axis.months.slice(1).map(({ from }, at) => [from * COLUMN_WIDTH, -LABEL_WIDTH * (at + 1)] as const);
    return {
      months: months.length ? offset.interpolate(stepped(0, months)) : 0,
      tab: offset.interpolate(
        stepped(0, [
          [enters, LABEL_WIDTH],
          [today, 0],
        ]),
      ),
      arrow: offset.interpolate({ ...stepped(0, [[today, 1]]), outputRange: ['0deg', '180deg'] }),
    };
  }, [axis, scroll, width]);

  return (
    <View style={styles.cell}>
      <View style={styles.window}>
        <Animated.View style={[styles.months, { transform: [{ translateX: moves?.months ?? 0 }] }]}>
          {axis.months.map(({ label }) => (
            <Text key={label} style={styles.month}>
              {label}
            </Text>
          ))}
        </Animated.View>
      </View>
      <Animated.View style={[styles.tab, { transform: [{ translateX: moves?.tab ?? LABEL_WIDTH }] }]}>
        <TouchableOpacity
          style={styles.button}
          onPress={() => {
            place.settle(axis);
            scrollTo(Math.max(0, (axis.todayIndex - 2) * COLUMN_WIDTH), true);
          }}
          accessibilityRole="button"
        >
          <Animated.View style={{ transform: [{ rotate: moves?.arrow ?? '0deg' }] }}>
            <ArrowRight size={16} color={whiteColor} />
          </Animated.View>
          <Text style={styles.back}>返回今天</Text>
        </TouchableOpacity>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  cell: { width: FIXED_WIDTH, height: ROW_HEIGHT, justifyContent: 'center', overflow: 'hidden' },
  window: { width: LABEL_WIDTH, marginLeft: 6, overflow: 'hidden' },
  months: { flexDirection: 'row' },
  month: { width: LABEL_WIDTH, flexShrink: 0, fontSize: 13 },
  tab: { position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center' },
  button: {
    minWidth: 38,
    height: 44,
    paddingLeft: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: primaryColor,
  },
  back: { fontSize: 7, color: whiteColor },
});
