import { type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { useStable } from '../hooks/useStable';
import type { ScrollHandler } from './TableFrame';
import type { TableScroll } from './TableScrollContext';

interface RowBoxProps extends Pick<ViewProps, 'style' | 'onLayout' | 'children'> {
  index: number;
}

/** Lies above the rows after it, so that its cells can reach down over them. */
export const RowBox = ({ index, style, onLayout, children }: RowBoxProps) => (
  <View style={[style, { zIndex: -index }]} onLayout={onLayout}>
    {children}
  </View>
);

/** What makes a platform list of table rows draw only those near the view and tell where it stands. */
export function useRowWindow(
  { scrollHeight, rowsBeyond, listRef }: TableScroll,
  { onScroll, footer }: { onScroll?: ScrollHandler; footer?: ReactNode },
) {
  const [longestSpan, setLongestSpan] = useState(1);
  const onSpan = useCallback((rows: number) => setLongestSpan((last) => Math.max(last, rows)), []);
  const listener = useStable(onScroll);
  const follow = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollHeight } } }], { useNativeDriver: true, listener }),
    [scrollHeight, listener],
  );
  const heights = useRef({ place: 0, content: 0, footer: 0 }).current;
  const measure = (part: keyof typeof heights, height: number) => {
    heights[part] = height;
    rowsBeyond.setValue(heights.content - heights.footer - heights.place);
  };
  return {
    onSpan,
    windowProps: {
      ref: listRef,
      CellRendererComponent: RowBox,
      initialNumToRender: 15,
      // In screens. A cell that reaches over many rows has to stay while any of them is in view.
      windowSize: 5 + Math.ceil(longestSpan / 5),
      nestedScrollEnabled: true,
      keyboardShouldPersistTaps: 'handled' as const,
      scrollEventThrottle: 16,
      onScroll: follow,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure('place', nativeEvent.layout.height),
      onContentSizeChange: (_: number, height: number) => measure('content', height),
      ListFooterComponent: (
        <View onLayout={({ nativeEvent }) => measure('footer', nativeEvent.layout.height)}>{footer}</View>
      ),
    },
  };
}
