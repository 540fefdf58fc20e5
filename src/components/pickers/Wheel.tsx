import { type ReactNode, useEffect, useMemo, useReducer, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import type { PickerOption } from '~/utils/calendar';
import { useStable } from '../hooks/useStable';

interface WheelProps {
  options: readonly PickerOption[];
  /** The option in the middle. */
  value?: string;
  rowHeight: number;
  height: number;
  renderRow: (option: PickerOption) => ReactNode;
  onTurn: (value: string) => void;
}

/** How long a wheel has to stand still until it counts as stopped. */
const STOPPED = 100;

/** One column to turn. It stops at a row, and turns back when its value stays as it was. */
export function Wheel({ options, value, rowHeight, height, renderRow, onTurn }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const isHeld = useRef(false);
  const stopping = useRef<ReturnType<typeof setTimeout>>(undefined);
  const place = Math.max(
    0,
    options.findIndex((option) => option.value === value),
  );

  const stand = useStable(() => {
    offset.current = place * rowHeight;
    scroller.current?.scrollTo({ y: offset.current, animated: false });
  });
  // Once the screen has answered a turn: a value that stays as it was turns the wheel back.
  const [turns, countTurn] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other options can have the same one elsewhere
  useEffect(() => {
    stand();
  }, [stand, place, options, turns]);

  const stop = useStable(() => {
    const option = options[Math.round(offset.current / rowHeight)];
    if (isHeld.current) return;
    if (option && option.value !== value) onTurn(option.value);
    countTurn();
  });
  const waitForStop = () => {
    clearTimeout(stopping.current);
    stopping.current = setTimeout(stop, STOPPED);
  };
  useEffect(() => () => clearTimeout(stopping.current), []);

  const hold = (held: boolean) => () => {
    isHeld.current = held;
    waitForStop();
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    waitForStop();
  };

  // Only what another option means changes while the wheel turns.
  const draw = useStable(renderRow);
  const rows = useMemo(() => options.map(draw), [options, draw]);
  return (
    <ScrollView
      ref={scroller}
      style={styles.wheel}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      automaticallyAdjustContentInsets={false}
      decelerationRate="fast"
      snapToInterval={rowHeight}
      scrollEventThrottle={16}
      onContentSizeChange={stand}
      onScrollBeginDrag={hold(true)}
      onScrollEndDrag={hold(false)}
      onScroll={follow}
    >
      <View style={{ paddingVertical: (height - rowHeight) / 2 }}>{rows}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ wheel: { flex: 1 } });
