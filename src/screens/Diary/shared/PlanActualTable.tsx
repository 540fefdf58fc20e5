import { type ColorValue, StyleSheet, TouchableOpacity, View } from 'react-native';
import { DataTable } from '~/components/table/DataTable';
import { CELL_EDGE } from '~/components/table/figures';
import type { OnRow, TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { PlanActualRow } from '~/services/Diary/diary';
import { primaryColor } from '~/theme/colors';
import {
  type DifferenceLook,
  type GroupedRow,
  getDataSource,
  getDiffInfo,
  getGroupColumnsData,
} from './planActualRows';

interface PlanActualTableProps {
  rows?: readonly PlanActualRow[] | null;
  /** Stands behind the sums. */
  unitOf?: (row: PlanActualRow) => string | null | undefined;
  /** How the two counts of a row differ, unless the service has said so. */
  differenceOf?: (row: PlanActualRow) => DifferenceLook;
  onPressName?: (row: PlanActualRow) => void;
  onRow?: OnRow<GroupedRow>;
  rowColor?: (row: PlanActualRow) => ColorValue | undefined;
  rowHeight?: number;
  /** Was so before a change. */
  isDelete?: boolean;
}

/** Who was planned and who came; a work type that was counted at several parts stands in one cell. */
export function PlanActualTable({
  rows,
  unitOf,
  differenceOf = getDiffInfo,
  onPressName,
  onRow,
  rowColor,
  rowHeight = 40,
  isDelete,
}: PlanActualTableProps) {
  const struck = isDelete && styles.struck;
  const merged =
    (draw: (row: GroupedRow) => React.ReactNode): TableColumn<GroupedRow>['render'] =>
    (_, row) => ({
      props: { rowSpan: row.rowSpan },
      children: (
        <>
          {/* A cell over several rows has a ground of its own. */}
          {row.isMergerows && <View style={[StyleSheet.absoluteFill, { backgroundColor: rowColor?.(row) }]} />}
          {draw(row)}
        </>
      ),
    });
  const sum = (row: GroupedRow, total?: number) => (
    <Text style={[styles.figure, struck]}>{total === undefined ? '' : `${total}${unitOf?.(row) ?? ''}`}</Text>
  );
  const columns: TableColumn<GroupedRow>[] = [
    {
      title: '工种',
      flex: 1,
      render: merged((row) => {
        const name = (
          <Text numberOfLines={2} style={[styles.name, struck]}>
            {row.name || '-'}
          </Text>
        );
        if (!onPressName) return name;
        // All of the cell: just beside the name the row may be asked about.
        return (
          <TouchableOpacity
            style={[StyleSheet.absoluteFill, styles.nameCell]}
            onPress={() => onPressName(row)}
            accessibilityRole="button"
          >
            {name}
          </TouchableOpacity>
        );
      }),
    },
    { title: '计划', width: 56, align: 'center', render: merged((row) => sum(row, row.totalPlanAmount)) },
    { title: '实际', width: 56, align: 'center', render: merged((row) => sum(row, row.totalActualAmount)) },
    {
      title: '差异',
      width: 64,
      align: 'center',
      render: (_, row) => {
        const { text, color } = differenceOf(row);
        return <Text style={[styles.figure, { color }, struck]}>{text}</Text>;
      },
    },
  ];
  return (
    <DataTable
      columns={columns}
      dataSource={getDataSource(getGroupColumnsData(rows), true)}
      // Rows of several parts can share an id.
      rowKey={(_, index) => index + 1}
      rowHeight={rowHeight}
      headerStyle={styles.header}
      onRow={(row, index) => {
        const press = onRow?.(row, index);
        return press && { ...press, style: { backgroundColor: rowColor?.(row) } };
      }}
    />
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: '#F4F8FF' },
  nameCell: { justifyContent: 'center', paddingHorizontal: CELL_EDGE },
  name: { lineHeight: 18, color: primaryColor },
  figure: { textAlign: 'center' },
  struck: { textDecorationLine: 'line-through' },
});
