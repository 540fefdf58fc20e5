import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { AutoFitText } from '~/components/text/AutoFitText';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import type { ReportCell, ReportDefinition } from '~/services/DataCenter/report';
import { dangerColor, primaryColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { parseLink } from '~/utils/links';
import { bodyRows, COVERED, type GridRow, type HeaderColumn, headerColumns, textOf } from './reportGrid';

/** A report as the table takes it. */
export function buildReportTable(report: ReportDefinition | undefined) {
  const rows = report?.data ?? [];
  return { columns: toColumns(headerColumns(rows)), dataSource: bodyRows(rows) };
}

/** Leaves that share a header cell share its title, too. */
function toColumns(columns: readonly HeaderColumn[]) {
  let last: string | undefined;
  return columns.map((column) => {
    last = column.title ?? last;
    return toColumn(column, last);
  });
}

function toColumn(column: HeaderColumn, header: string | undefined): TableColumn<GridRow> {
  const { id, title = '', isFixed, width, place, children } = column;
  if (children) {
    return {
      key: id,
      title,
      width,
      fixed: isFixed,
      align: 'center',
      children: toColumns(children),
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
    render: (_, row) => drawCell(row.cells[place ?? 0], isCompared(header)),
  };
}

/** Its figures are differences: what is below zero is red. */
const isCompared = (header: string | undefined) => Boolean(header?.endsWith('对比'));

function drawCell(cell: GridRow['cells'][number], isComparison: boolean) {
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
  return Number(cell.rowSpan) > 1 ? { props: { rowSpan: Number(cell.rowSpan) }, children: content } : content;
}

interface ReportLinkCellProps {
  cell: ReportCell;
  text: string;
  isNegative: boolean;
}

function ReportLinkCell({ cell: { linkUrl, width }, text, isNegative }: ReportLinkCellProps) {
  const navigation = useNavigation();
  const open = () => {
    const { path, query } = parseLink(linkUrl ?? '');
    // The service names the route, perhaps one that is newer than the app.
    if (navigation.getState()?.routeNames.includes(path as never)) push(path as RouteName, query as never);
    else Toast.show('当前版本不支持查看，请更新应用');
  };
  return (
    <TouchableOpacity style={styles.link} onPress={open} accessibilityRole="link">
      <AutoFitText height={28} width={width ? width - 10 : undefined} style={isNegative ? styles.red : styles.blue}>
        {text}
      </AutoFitText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 40, alignSelf: 'stretch', justifyContent: 'center' },
  blue: { color: primaryColor },
  red: { color: dangerColor },
});
