import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useScreenSize } from '../hooks/useScreenSize';
import { withRoom } from './figures';
import type { AnyRow, RowKey, RowSelection, TableColumn, TableProps } from './tableProps';

export const ROW_SELECTION_WIDTH = 40;

export const keyOf = (row: AnyRow, index: number, rowKey: TableProps['rowKey'] = 'id'): RowKey =>
  typeof rowKey === 'function' ? rowKey(row, index) : row?.[rowKey] || index;

/** The columns that hold cells, without the headings above them. */
export const leavesOf = (columns: readonly TableColumn[]): TableColumn[] =>
  columns.flatMap((column) => (column.children?.length ? leavesOf(column.children) : [column]));

interface ColumnLayout {
  leftColumns: TableColumn[];
  leftColumnsLength: number;
  rightColumns: TableColumn[];
  contentColumns: TableColumn[];
  allColumns: TableColumn[];
  /** What the columns ask for, before they are widened to fill the table. */
  totalWidth: number;
  windowWidth: number;
  /** Whether the columns keep their widths and can scroll sideways. */
  hasX: boolean;
  /** The columns in the order they are drawn: the fixed ones first. */
  headerColumns: TableColumn[];
  leafColumns: TableColumn[];
  /** How many of the leaf columns are fixed at the left. */
  fixedCount: number;
  /** The width of everything drawn. */
  tableWidth: number;
}

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
export const widthOf = (column: TableColumn) => column.width || 0;

function widen(column: TableColumn, extra: number): TableColumn {
  const { children } = column;
  const total = sum((children ?? []).map(widthOf));
  return {
    ...column,
    width: widthOf(column) + extra,
    children: children?.map((child) => (child.width ? widen(child, (child.width / total) * extra) : child)),
  };
}

/** A column that takes what the others leave gets this where they leave too little to read: the table scrolls. */
const LEAST_SHARE = 72;
const SHARE_WHEN_SCROLLED = 100;

function withShares(columns: readonly TableColumn[], room: number) {
  const free = columns.filter((column) => !column.width && !column.children);
  const taken = sum(columns.map(widthOf));
  if (!taken || !free.length || free.some(({ flex }) => flex)) return columns;
  if ((room - taken) / free.length >= LEAST_SHARE) return columns;
  return columns.map((column) => (free.includes(column) ? { ...column, width: SHARE_WHEN_SCROLLED } : column));
}

/** Sets the fixed columns apart and widens the others until the table fills its place. */
export function layOut(
  given: readonly TableColumn[],
  windowWidth: number,
  { scrollX = true, selectionWidth = 0 } = {},
): ColumnLayout {
  const columns = scrollX ? withShares(given, windowWidth - selectionWidth) : given;
  const isLeft = ({ fixed }: TableColumn) => fixed === true || fixed === 'left';
  const isRight = ({ fixed }: TableColumn) => fixed === 'right';
  const isContent = (column: TableColumn) => !isLeft(column) && !isRight(column);

  const totalWidth = selectionWidth + sum(columns.map(widthOf));
  const contentWidth = selectionWidth + sum(columns.filter(isContent).map(widthOf));
  const haveWidths = columns.every(widthOf);
  const spare = haveWidths ? Math.max(0, windowWidth - totalWidth) : 0;
  const allColumns = columns.map((column) =>
    spare && isContent(column) ? widen(column, (widthOf(column) / contentWidth) * spare) : column,
  );
  const leftColumns = allColumns.filter(isLeft);
  const rightColumns = allColumns.filter(isRight);
  const contentColumns = allColumns.filter(isContent);
  const headerColumns = [...leftColumns, ...contentColumns, ...rightColumns];
  return {
    leftColumns,
    leftColumnsLength: leftColumns.length,
    rightColumns,
    contentColumns,
    allColumns,
    totalWidth,
    windowWidth,
    hasX: haveWidths && (scrollX || totalWidth > windowWidth),
    headerColumns,
    leafColumns: leavesOf(headerColumns),
    fixedCount: leavesOf(leftColumns).length,
    tableWidth: selectionWidth + sum(allColumns.map(widthOf)),
  };
}

/**
 * The layout for the place that the table has, which is the screen until `onLayout` tells better.
 * A disabled table keeps the layout it had.
 */
export function useConfig(
  given: readonly TableColumn[],
  rows: readonly AnyRow[],
  scrollX = true,
  disabled = false,
  rowSelection?: RowSelection,
) {
  const { width: screenWidth } = useScreenSize();
  const [place, setPlace] = useState({ screenWidth, width: screenWidth });
  const width = place.screenWidth === screenWidth ? place.width : screenWidth;
  const selectionWidth = rowSelection ? ROW_SELECTION_WIDTH : 0;

  // Each figure is written out for it: too much for every tick of a long list.
  const roomy = useMemo(() => withRoom(given, rows), [given, rows]);
  const widths = leavesOf(roomy).map(widthOf).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: rows that need no other widths leave the cells as they are
  const columns = useMemo(() => roomy, [given, widths]);
  const last = useRef<ColumnLayout>(undefined);
  const layout = useMemo(
    () => (disabled && last.current) || layOut(columns, width, { scrollX, selectionWidth }),
    [columns, width, disabled, scrollX, selectionWidth],
  );
  useEffect(() => {
    last.current = layout;
  }, [layout]);

  const onLayout = useCallback(
    (event: LayoutChangeEvent) => {
      const { width: measured } = event.nativeEvent.layout;
      if (measured > 0) setPlace((last) => (last.width === measured ? last : { screenWidth, width: measured }));
    },
    [screenWidth],
  );
  return { ...layout, onLayout };
}
