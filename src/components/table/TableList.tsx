import { type ReactNode, useMemo } from 'react';
import { Animated, type FlatListProps } from 'react-native';
import { SpanContext } from './TableCell';
import type { ScrollHandler } from './TableFrame';
import type { TableScroll } from './TableScrollContext';
import { useRowWindow } from './useRowWindow';

/** A row, or a band above one. */
export interface TableEntry {
  key: string | number;
  /** Stays at the top until the next such entry comes. */
  isSticky?: boolean;
  draw: () => ReactNode;
}

interface TableListProps
  extends Partial<
    Omit<FlatListProps<TableEntry>, 'data' | 'renderItem' | 'keyExtractor' | 'onScroll' | 'ListFooterComponent'>
  > {
  entries: TableEntry[];
  scroll: TableScroll;
  /** Given when every entry has this height; the list then needn't measure them. */
  rowHeight?: number;
  onScroll?: ScrollHandler;
  footer?: ReactNode;
}

/** Rows that scroll under their header; only those near the view are drawn. */
export function TableList({ entries, scroll, rowHeight, onScroll, footer, ...list }: TableListProps) {
  const { windowProps, onSpan } = useRowWindow(scroll, { onScroll, footer });
  const getItemLayout = useMemo(
    () =>
      rowHeight ? (_: unknown, index: number) => ({ length: rowHeight, offset: rowHeight * index, index }) : undefined,
    [rowHeight],
  );
  const firstEntry = list.ListHeaderComponent ? 1 : 0;
  return (
    <SpanContext value={onSpan}>
      <Animated.FlatList
        {...windowProps}
        getItemLayout={getItemLayout}
        stickyHeaderIndices={entries.flatMap(({ isSticky }, at) => (isSticky ? [at + firstEntry] : []))}
        {...list}
        data={entries}
        renderItem={({ item }) => <>{item.draw()}</>}
        keyExtractor={({ key }) => String(key)}
      />
    </SpanContext>
  );
}
