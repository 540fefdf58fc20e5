import { useMemo, useState } from 'react';
import { View, type ViewProps } from 'react-native';

interface RowBoxProps extends Pick<ViewProps, 'style' | 'onLayout' | 'children'> {
  index: number;
}

/** Lies above the rows after it, so that its cells can reach down over them. */
export const RowBox = ({ index, style, onLayout, children }: RowBoxProps) => (
  <View style={[style, { zIndex: -index }]} onLayout={onLayout}>
    {children}
  </View>
);

/** What makes a list of table rows draw only those near the view. */
export function useRowWindow(rowHeight?: number) {
  const [longestSpan, setLongestSpan] = useState(1);
  const onSpan = useMemo(() => (rows: number) => setLongestSpan((last) => Math.max(last, rows)), []);
  const listProps = useMemo(
    () => ({
      CellRendererComponent: RowBox,
      initialNumToRender: 15,
      // In screens. A cell that reaches over many rows has to stay while any of them is in view.
      windowSize: 5 + Math.ceil(longestSpan / 5),
      ...(rowHeight && {
        getItemLayout: (_: unknown, index: number) => ({ length: rowHeight, offset: rowHeight * index, index }),
      }),
    }),
    [longestSpan, rowHeight],
  );
  return { listProps, onSpan };
}
