import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isAndroid } from '~/native/platform';
import { useStable } from '../hooks/useStable';
import { ColumnWindow, ColumnWindowContext } from './ColumnWindow';
import { EdgeShade } from './EdgeShade';
import { LastRowContext } from './TableCell';
import { type TableScroll, TableScrollContext } from './TableScrollContext';
import type { useConfig } from './tableLayout';

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export function useTableScroll(given?: TableScroll['listRef']): TableScroll {
  const horizontalRef = useRef<ScrollView>(null);
  const own = useRef(null);
  const listRef = given ?? own;
  return useMemo(
    () => ({
      scrollWidth: new Animated.Value(0),
      scrollHeight: new Animated.Value(0),
      rowsBeyond: new Animated.Value(0),
      horizontalRef,
      listRef,
    }),
    [listRef],
  );
}

interface TableFrameProps {
  layout: ReturnType<typeof useConfig>;
  scroll: TableScroll;
  /** Whether the table scrolls sideways. */
  isWide: boolean;
  /** Whether the rows scroll in the height that the table gets. */
  fills?: boolean;
  /** The index of the last row. */
  lastRow?: number;
  /** All rows have one height, so that a very wide table can leave out the columns far out of sight. */
  hasEvenRows?: boolean;
  onHorizontalScroll?: ScrollHandler;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Holds header and rows, which scroll sideways together. */
export function TableFrame({
  layout,
  scroll,
  isWide,
  fills,
  lastRow = -1,
  hasEvenRows,
  onHorizontalScroll,
  style,
  children,
}: TableFrameProps) {
  const { scrollWidth, horizontalRef } = scroll;
  const { totalWidth, tableWidth, onLayout } = layout;

  const lastWidth = useRef(totalWidth);
  useEffect(() => {
    if (isAndroid() && lastWidth.current !== totalWidth) horizontalRef.current?.scrollTo({ x: 0, animated: true });
    lastWidth.current = totalWidth;
  }, [totalWidth, horizontalRef]);

  const { leafColumns, fixedCount, windowWidth } = layout;
  const isVast = isWide && hasEvenRows && tableWidth > 6 * windowWidth;
  const scrolled = useRef(0);
  const columnWindow = useMemo(
    () => (isVast ? new ColumnWindow(leafColumns.slice(fixedCount), windowWidth, scrolled.current) : undefined),
    [isVast, leafColumns, fixedCount, windowWidth],
  );
  const listener = useStable<Parameters<ScrollHandler>, void>((event) => {
    scrolled.current = event.nativeEvent.contentOffset.x;
    columnWindow?.follow(scrolled.current);
    onHorizontalScroll?.(event);
  });
  const onScroll = useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { x: scrollWidth } } }], { useNativeDriver: true, listener }),
    [scrollWidth, listener],
  );

  const content = (
    <ColumnWindowContext value={columnWindow}>
      <LastRowContext value={lastRow}>{children}</LastRowContext>
    </ColumnWindowContext>
  );
  const box = [fills ? styles.filling : styles.fitting, style];
  if (!isWide) {
    return (
      <View style={box} onLayout={onLayout}>
        {content}
      </View>
    );
  }
  return (
    <TableScrollContext value={scroll}>
      <View style={box} onLayout={onLayout}>
        <Animated.ScrollView
          ref={horizontalRef}
          horizontal
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          // Overstretched, the fixed columns would leave their place.
          bounces={false}
          overScrollMode="never"
          scrollEventThrottle={1}
          onScroll={onScroll}
          style={fills ? styles.filling : styles.fitting}
        >
          <View style={{ width: tableWidth }}>{content}</View>
        </Animated.ScrollView>
        {tableWidth > windowWidth + 1 && (
          <EdgeShade scrolled={scrollWidth} hidden={tableWidth - windowWidth} rows={scroll} />
        )}
      </View>
    </TableScrollContext>
  );
}

const styles = StyleSheet.create({
  filling: { flexGrow: 1, flexShrink: 1 },
  fitting: { flexGrow: 0 },
});
