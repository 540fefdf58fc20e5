import { createContext, isValidElement, memo, type ReactNode, useContext, useEffect, useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { AutoFitText } from '../text/AutoFitText';
import { FormatDate } from '../text/FormatDate';
import { FormatNumber } from '../text/FormatNumber';
import { FormatStatus } from '../text/FormatStatus';
import { Text } from '../text/Text';
import { TooltipText } from '../text/TooltipText';
import { CELL_EDGE, figureIn, figurePatterns, figureSize, SMALLEST } from './figures';
import type { CellSpan, TableColumn, TableLook, ValueType } from './tableProps';

export interface TableCellProps extends TableLook {
  column: TableColumn;
  /** What the row gives for the column. */
  value?: ReactNode | CellSpan;
  index?: number;
  isFirst?: boolean;
  isLast?: boolean;
  isFirstRow?: boolean;
  isLastRow?: boolean;
  /** Makes it a header cell. */
  header?: boolean;
  /** Drawn in place of the value. */
  children?: ReactNode;
}

/** One cell of a table: a formatted value, a text cut to a few lines, or whatever the column draws. */
export const TableCell = memo(function TableCell({ value, index = 0, children, ...cell }: TableCellProps) {
  const { column, rowHeight } = cell;
  const span = isSpan(value) ? value : undefined;
  const { rowSpan = 1, colSpan = 1, height } = span?.props ?? {};
  const style = [
    styles.cell,
    column.style,
    sizeOf(column),
    alignOf(column) && { alignItems: alignOf(column) },
    linesOf(cell),
    rowHeight ? (cell.header ? { minHeight: rowHeight } : { height: rowHeight, paddingVertical: 0 }) : styles.tall,
  ];
  if (colSpan === 0) return <View style={[style, styles.hidden]} />;
  if (rowSpan === 0) return <CoveredCell style={[style, styles.covered]} />;
  const content = children ?? show((span ? span.children : value) as ReactNode, cell);
  if (rowSpan === 1) return <View style={style}>{content}</View>;
  return (
    <SpanningCell {...cell} index={index} rowSpan={rowSpan} height={height} style={style}>
      {content}
    </SpanningCell>
  );
});

const isSpan = (value: unknown): value is CellSpan =>
  typeof value === 'object' && value !== null && !isValidElement(value) && !Array.isArray(value);

/** Told how many rows a cell reaches over. */
export const SpanContext = createContext<((rows: number) => void) | undefined>(undefined);

/** The index of the table's last row. */
export const LastRowContext = createContext(-1);

/** The height of rows that a cell reaches over, where the table gives none. */
export const SPANNED_ROW_HEIGHT = touchSize;

/** Tells a row that it is one of those. */
export const SpannedRowContext = createContext<((isSpanned: boolean) => void) | undefined>(undefined);

function useSpannedRow() {
  const tell = useContext(SpannedRowContext);
  useLayoutEffect(() => {
    tell?.(true);
    return () => tell?.(false);
  }, [tell]);
}

function CoveredCell({ style }: { style: StyleProp<ViewStyle> }) {
  useSpannedRow();
  return <View style={style} />;
}

interface SpanningCellProps extends TableLook {
  index: number;
  rowSpan: number;
  height?: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

function SpanningCell({
  index,
  rowSpan,
  rowHeight = SPANNED_ROW_HEIGHT,
  height = rowSpan * rowHeight,
  style,
  children,
  ...look
}: SpanningCellProps) {
  useSpannedRow();
  const lastRow = useContext(LastRowContext);
  const onSpan = useContext(SpanContext);
  useEffect(() => {
    onSpan?.(rowSpan);
  }, [onSpan, rowSpan]);
  const lines = linesOf({ ...look, isLastRow: index + rowSpan - 1 === lastRow });
  return (
    <View style={[style, styles.spanning, { height, borderBottomWidth: lines.borderBottomWidth }]}>{children}</View>
  );
}

const numeric = { component: FormatNumber, align: 'flex-end' } as const;

const formats = {
  number: { ...numeric, format: figurePatterns.number },
  int: { ...numeric, format: figurePatterns.int },
  price: { ...numeric, format: figurePatterns.price },
  date: { component: FormatDate },
  dateTime: { component: FormatDate, format: 'YYYY-MM-DD HH:mm:ss' },
  status: { component: FormatStatus },
} satisfies Record<ValueType, object>;

interface Format {
  // biome-ignore lint/suspicious/noExplicitAny: each formatter has properties of its own
  component: React.ComponentType<any>;
  format?: string;
  align?: 'flex-end';
}

function formatOf({ format, dataType }: TableColumn): Format | undefined {
  const type = format === true ? dataType : format;
  return type && Object.hasOwn(formats, type) ? formats[type] : undefined;
}

/** Figures stand at the right unless the column says otherwise. */
const alignOf = (column: TableColumn) => column.align ?? formatOf(column)?.align;

const textAligns: Record<string, TextStyle> = {
  center: { textAlign: 'center' },
  'flex-end': { textAlign: 'right' },
};

export const textAlignOf = (column: TableColumn) => textAligns[alignOf(column) ?? ''];

/** A list of texts reads as one; records in it can't be drawn. */
function fromList(list: readonly unknown[]): ReactNode {
  if (list.some((one) => isValidElement(one))) return list as ReactNode;
  return list.filter((one) => typeof one === 'string' || typeof one === 'number').join('、');
}

function show(given: ReactNode, { column, large, rowHeight }: TableCellProps) {
  const value = Array.isArray(given) ? fromList(given) : given;
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  const { width, ellipsis = true, adjust, tooltips, formatConfig } = column;
  const isLarge = large || column.large;
  const fullSize = isLarge ? 16 : 14;
  const style = [{ fontSize: fullSize }, textAlignOf(column)];

  const figure = figureIn(column, value);
  const fontSize = figureSize(figure ?? '', width, fullSize);
  const whole = figure !== undefined && {
    // One that broke after its last digit but one would read as another: it gets smaller, or ends in dots.
    numberOfLines: 1,
    adjustsFontSizeToFit: true,
    minimumFontScale: SMALLEST / fontSize,
    style: [style, { fontSize }],
  };
  const formatted = formatOf(column);
  if (formatted) {
    const { component: Formatter, format } = formatted;
    return (
      <Formatter
        noneText="/"
        {...(format ? { format } : null)}
        {...formatConfig}
        style={style}
        {...whole}
        value={value}
      />
    );
  }
  if (whole) return <Text {...whole}>{value}</Text>;
  if (adjust) {
    return (
      <AutoFitText
        ellipsis={ellipsis}
        max={isLarge ? 16 : 14}
        width={width ? width - 10 : undefined}
        height={rowHeight ? rowHeight - 10 : undefined}
        style={textAlignOf(column)}
      >
        {value}
      </AutoFitText>
    );
  }
  const numberOfLines = ellipsis === true ? 2 : ellipsis || undefined;
  const Shown = tooltips ? TooltipText : Text;
  return (
    <Shown numberOfLines={numberOfLines} style={style}>
      {value}
    </Shown>
  );
}

function sizeOf({ flex, width }: TableColumn): ViewStyle {
  if (flex) return { flex };
  return width ? { width } : { flex: 1 };
}

const line = StyleSheet.hairlineWidth;

function linesOf({
  bordered = false,
  borderedVertical = bordered,
  borderColor,
  hasSideBorder = false,
  isFirst,
  isLast,
  isFirstRow,
  isLastRow,
  header,
}: Omit<TableCellProps, 'column'>): ViewStyle {
  return {
    borderColor,
    borderLeftWidth: bordered && hasSideBorder && isFirst ? line : 0,
    borderRightWidth: bordered && (hasSideBorder || !isLast) ? line : 0,
    borderTopWidth: borderedVertical && !isFirstRow && !header ? line : 0,
    borderBottomWidth: borderedVertical && isLastRow ? line : 0,
  };
}

const styles = StyleSheet.create({
  cell: { flexShrink: 1, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: CELL_EDGE },
  hidden: { opacity: 0 },
  covered: { borderTopWidth: 0 },
  spanning: { zIndex: 1, backgroundColor: whiteColor },
  tall: { minHeight: touchSize },
});
