import { untracked } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useStable } from '~/components/hooks/useStable';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { totalOf } from '~/screens/Diary/shared/planActualRows';
import { groupBy } from '~/utils/ArrayHelper';
import { Amount, AmountCell, DifferenceCell, FIXED_COLOR, ROW_HEIGHT } from './AmountCell';
import type { AmountField, CountLine, CountSheet } from './CountSheet';
import { isFixedRow, toCount } from './countRules';

interface ShownLine {
  key: string;
  line: CountLine;
  /** Over how many rows its name reaches; 0 below one of the same name. */
  rowSpan: number;
  /** Of several rows of one name that can only be read. */
  total?: Record<AmountField, number | undefined>;
}

const aloneOf = (lines: readonly CountLine[]): ShownLine[] =>
  lines.map((line) => ({ key: line.key, line, rowSpan: 1 }));

/** Lines of one name stand together. Where one of them can be typed into, each keeps its own figures. */
const groupedOf = (lines: readonly CountLine[]): ShownLine[] =>
  groupBy(lines, ({ row }) => row.name).flatMap(({ data }) => {
    const rows = data.map(({ row }) => row);
    const total =
      data.length > 1 && rows.every(isFixedRow)
        ? { planAmount: totalOf(rows, 'planAmount'), actualAmount: totalOf(rows, 'actualAmount') }
        : undefined;
    return data.map((line, index) => ({ key: line.key, line, total, rowSpan: index ? 0 : data.length }));
  });

interface CountTableProps {
  sheet: CountSheet;
  isGrouped?: boolean;
  /** A row that was taken over from a headcount. */
  onPressSynchronised?: (line: CountLine) => void;
}

/** Planned and actual counts to type in, with what they differ by. */
export const CountTable = observer(function CountTable({ sheet, isGrouped, onPressSynchronised }: CountTableProps) {
  const { lines, kind } = sheet;
  const [edited, setEdited] = useState<CountLine>();
  const type = useStable((line: CountLine, field: AmountField, text: string) =>
    sheet.change(line, { ...line.row, [field]: toCount(text) }),
  );
  const rows = useMemo(() => untracked(() => (isGrouped ? groupedOf : aloneOf)(lines)), [lines, isGrouped]);
  const columns = useMemo((): TableColumn<ShownLine>[] => {
    const amount = (title: string, field: AmountField): TableColumn<ShownLine> => ({
      title,
      flex: 2,
      align: 'center',
      render: (_, { line, total, rowSpan }) =>
        total ? (
          spanning(line, rowSpan, <Amount value={total[field]} />)
        ) : (
          <AmountCell
            line={line}
            field={field}
            isFixed={isFixedRow(line.row)}
            onType={type}
            onFocus={setEdited}
            onBlur={() => setEdited((last) => (last === line ? undefined : last))}
          />
        ),
    });
    return [
      {
        title: kind.itemName,
        flex: 3,
        render: (_, { line, rowSpan }) =>
          spanning(
            line,
            rowSpan,
            <Text numberOfLines={2} style={line.row.isEditable === 0 && styles.fixed}>
              {line.row.name || '-'}
            </Text>,
          ),
      },
      amount('计划', 'planAmount'),
      amount('实际', 'actualAmount'),
      { title: '差异', flex: 2, align: 'center', render: (_, { line }) => <DifferenceCell line={line} /> },
    ];
  }, [kind, type]);

  return (
    <DataTable
      hasEmpty={sheet.loading === 0}
      emptyTitle="暂无数据"
      columns={columns}
      dataSource={rows}
      rowKey="key"
      rowHeight={ROW_HEIGHT}
      borderColor="#DDDDDD"
      headerStyle={styles.header}
      onRow={({ line }) => ({
        accessible: false,
        activeOpacity: 1,
        style: line.row.isSynch ? styles.synchronised : line === edited && styles.edited,
        onPress: () => (line.row.isSynch && onPressSynchronised ? onPressSynchronised(line) : Keyboard.dismiss()),
      })}
    />
  );
});

const spanning = ({ row }: CountLine, rowSpan: number, content: ReactNode) => ({
  props: { rowSpan },
  children: (
    <>
      {/* A cell over several rows has a ground of its own. */}
      {rowSpan > 1 && row.isSynch ? <View style={[StyleSheet.absoluteFill, styles.synchronised]} /> : null}
      {content}
    </>
  ),
});

const styles = StyleSheet.create({
  header: { backgroundColor: '#F4F8FF' },
  fixed: { color: FIXED_COLOR },
  edited: { backgroundColor: '#F2F2F2' },
  // A tenth of orange on white; opaque, as rows and spanning cells draw it one above the other.
  synchronised: { backgroundColor: '#FDF3EB' },
});
