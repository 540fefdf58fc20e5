import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { sum } from '~/components/table/tableLayout';
import type { TableColumn } from '~/components/table/tableProps';
import { fitText } from '~/components/text/AutoFitText';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import type { ReportCell, ReportDefinition } from '~/services/DataCenter/report';
import { dangerColor, primaryColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { parseLink } from '~/utils/links';
import { bodyRows, COVERED, type GridRow, type HeaderColumn, headerColumns, spanOf, textOf } from './reportGrid';

/** A report as the table takes it. */
export function buildReportTable(report: ReportDefinition | undefined) {
  const rows = report?.data ?? [];
  const dataSource = bodyRows(rows);
  const heights = heightsOf(dataSource);
  const isEven = heights.every((height) => height === ROW_HEIGHT);
  return {
    columns: toColumns(headerColumns(rows), heights),
    dataSource,
    heightOfRow: isEven ? undefined : (index: number) => heights[index],
  };
}

export const ROW_HEIGHT = 40;
/** Names get no smaller; their row grows. */
const SMALLEST = 12;
const LINE_HEIGHT = 16;

/** How wide a name may be. */
const roomIn = ({ width }: ReportCell) => Math.max((width || 100) - 10, SMALLEST);

/** Of each row, so that the names in it fit. */
function heightsOf(rows: readonly GridRow[]) {
  const heights = rows.map(() => ROW_HEIGHT);
  rows.forEach(({ cells }, index) => {
    for (const cell of cells) {
      if (!cell || cell === COVERED || !cell.linkUrl) continue;
      const letters = sum([...textOf(cell)].map((letter) => (letter <= 'ÿ' ? 0.6 : 1)));
      const lines = Math.ceil(letters / Math.floor(roomIn(cell) / SMALLEST));
      const others = sum(heights.slice(index + 1, index + spanOf(cell.rowSpan)));
      heights[index] = Math.max(heights[index], lines * LINE_HEIGHT + 8 - others);
    }
  });
  return heights;
}

/** Leaves that share a header cell share its title, too. */
function toColumns(columns: readonly HeaderColumn[], heights: readonly number[]) {
  let last: string | undefined;
  return columns.map((column) => {
    last = column.title ?? last;
    return toColumn(column, last, heights);
  });
}

function toColumn(column: HeaderColumn, header: string | undefined, heights: readonly number[]): TableColumn<GridRow> {
  const { id, title = '', isFixed, width, place, children } = column;
  if (children) {
    return {
      key: id,
      title,
      width,
      fixed: isFixed,
      align: 'center',
      children: toColumns(children, heights),
    };
  }
  return {
    dataIndex: id,
    title,
    width,
    fixed: isFixed,
    hasFilter: true,
    fixedFilter: isFixed,
    adjust: true,
    render: (_, row, index) => drawCell(row.cells[place ?? 0], isCompared(header), heights, index),
  };
}

/** Its figures are differences: what is below zero is red. */
const isCompared = (header: string | undefined) => Boolean(header?.endsWith('对比'));

function drawCell(cell: GridRow['cells'][number], isComparison: boolean, heights: readonly number[], index: number) {
  if (cell === COVERED) return { props: { rowSpan: 0 } };
  if (!cell) return '';
  const text = textOf(cell);
  const isNegative = isComparison && Number(text) < 0;
  const content = cell.linkUrl ? (
    <ReportLinkCell cell={cell} text={text} isNegative={isNegative} />
  ) : isNegative ? (
    <Text style={styles.red}>{text}</Text>
  ) : (
    text
  );
  const rowSpan = spanOf(cell.rowSpan);
  const height = sum(heights.slice(index, index + rowSpan));
  return rowSpan > 1 ? { props: { rowSpan, height }, children: content } : content;
}

interface ReportLinkCellProps {
  cell: ReportCell;
  text: string;
  isNegative: boolean;
}

function ReportLinkCell({ cell, text, isNegative }: ReportLinkCellProps) {
  const navigation = useNavigation();
  const open = () => {
    const { path, query } = parseLink(cell.linkUrl ?? '');
    // The service names the route, perhaps one that is newer than the app.
    if (navigation.getState()?.routeNames.includes(path as never)) push(path as RouteName, query as never);
    else Toast.show('当前版本不支持查看，请更新应用');
  };
  const { fontSize } = fitText({ text, width: roomIn(cell), height: 28, min: SMALLEST });
  return (
    <TouchableOpacity style={styles.link} onPress={open} accessibilityRole="link">
      <Text style={[styles.name, { fontSize }, isNegative && styles.red]}>{text}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 40, alignSelf: 'stretch', justifyContent: 'center' },
  name: { lineHeight: LINE_HEIGHT, color: primaryColor },
  red: { color: dangerColor },
});
