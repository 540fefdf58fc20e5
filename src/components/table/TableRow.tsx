import { observer } from 'mobx-react-lite';
import { memo, type ReactNode, useCallback, useContext, useState } from 'react';
import { type ColorValue, StyleSheet, TouchableOpacity, View } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { InputPlace } from '../controls/AppTextInput';
import { CheckBox } from '../controls/CheckBox';
import { type ColumnRun, ColumnWindowContext } from './ColumnWindow';
import { StickyColumnCell } from './StickyColumnCell';
import { SPANNED_ROW_HEIGHT, SpannedRowContext, TableCell, type TableCellProps } from './TableCell';
import { ROW_SELECTION_WIDTH, sum, widthOf } from './tableLayout';
import type { AnyRow, OnRow, TableColumn, TableLook } from './tableProps';

interface CellsProps<Row> extends TableLook {
  columns: readonly TableColumn<Row>[];
  data: Row;
  index?: number;
  /** How many of the columns stay in place while the table scrolls sideways. */
  fixedCount?: number;
  zebra?: boolean;
  background?: ColorValue;
  isFirstRow?: boolean;
  isLastRow?: boolean;
  checked?: boolean;
  /** Adds a check box. It must stay the same function, or every row is drawn again. */
  onCheck?: (index: number, checked: boolean) => void;
}

interface TableRowProps<Row = AnyRow> extends CellsProps<Row> {
  onRow?: OnRow<Row>;
  /** Drawn over the cells. */
  children?: ReactNode;
}

/** One row of a table. Its cells are drawn again only when something of theirs has changed. */
export function TableRow<Row = AnyRow>({ onRow, children, ...cells }: TableRowProps<Row>) {
  const press = cells.data && onRow?.(cells.data, cells.index ?? 0);
  const [spans, setSpans] = useState(0);
  const onSpanned = useCallback((isSpanned: boolean) => setSpans((count) => count + (isSpanned ? 1 : -1)), []);
  const { onCheck, index = 0, checked } = cells;
  // A row to tick is ticked anywhere, unless something is typed in it: there a tap beside an input would tick.
  const [isTypedIn, setTypedIn] = useState(false);
  const noteInput = useCallback(() => setTypedIn(true), []);
  const tick = !press && onCheck && { accessible: false, disabled: isTypedIn, onPress: () => onCheck(index, !checked) };
  const touch = press || tick;
  const Box = touch ? TouchableOpacity : View;
  return (
    <InputPlace value={tick ? noteInput : undefined}>
      <Box {...(touch ? { activeOpacity: 0.6, ...touch } : null)}>
        <SpannedRowContext value={cells.rowHeight ? undefined : onSpanned}>
          <Cells
            {...cells}
            rowHeight={cells.rowHeight ?? (spans ? SPANNED_ROW_HEIGHT : undefined)}
            background={press ? StyleSheet.flatten(press.style)?.backgroundColor : undefined}
          />
        </SpannedRowContext>
        {children}
      </Box>
    </InputPlace>
  );
}

const selectionColumn: TableColumn = { width: ROW_SELECTION_WIDTH, align: 'center' };

interface SelectionCellProps extends Omit<TableCellProps, 'column'> {
  checked?: boolean;
  indeterminate?: boolean;
  onPress: (checked: boolean) => void;
}

/** The box that selects a row or, in the header, all of them. */
export const SelectionCell = ({ checked, indeterminate, onPress, ...cell }: SelectionCellProps) => (
  <TableCell {...cell} column={selectionColumn} isFirst>
    <CheckBox checked={checked} indeterminate={indeterminate} onPress={onPress} hitSlop={0} style={styles.check} />
  </TableCell>
);

const Cells = memo(function Cells({
  columns,
  fixedCount = 0,
  zebra,
  background,
  checked,
  onCheck,
  ...row
}: CellsProps<AnyRow>) {
  const { index = 0, data, ...look } = row;
  const columnWindow = useContext(ColumnWindowContext);
  const selection = onCheck ? (
    <SelectionCell {...look} checked={checked} onPress={(next) => onCheck(index, next)} />
  ) : null;

  const fixedColumns = columns.slice(0, fixedCount);
  const fixedWidth = sum(fixedColumns.map(widthOf)) + (onCheck ? ROW_SELECTION_WIDTH : 0);
  const plain = zebra ? (index % 2 ? '#F9F9F9' : whiteColor) : checked ? '#E7F3FB' : whiteColor;
  const ground = background ?? plain;
  const first = onCheck ? undefined : columns[0];
  const last = columns.at(-1);
  return (
    <View style={[styles.row, { height: look.rowHeight, backgroundColor: ground }]}>
      {fixedCount ? (
        <StickyColumnCell hasSplit style={[styles.row, { width: fixedWidth, backgroundColor: ground }]}>
          {selection}
          <Run {...row} columns={fixedColumns} first={first} last={last} />
        </StickyColumnCell>
      ) : (
        selection
      )}
      {columnWindow ? (
        columnWindow.runs.map((run) => (
          <Run key={run.left} {...row} columns={run.columns} run={run} first={first} last={last} />
        ))
      ) : (
        <Run {...row} columns={columns.slice(fixedCount)} first={first} last={last} />
      )}
    </View>
  );
});

interface RunProps
  extends TableLook,
    Pick<CellsProps<AnyRow>, 'columns' | 'data' | 'index' | 'isFirstRow' | 'isLastRow'> {
  /** The outermost columns of the table. */
  first?: TableColumn;
  last?: TableColumn;
  run?: ColumnRun;
}

/** The cells of some neighbouring columns, or their room while they are far out of sight. */
const Run = observer(function Run({ columns, data, index = 0, first, last, run, ...look }: RunProps) {
  const columnWindow = useContext(ColumnWindowContext);
  if (run && !columnWindow?.isNear(run)) return <View style={{ width: run.width }} />;
  const row = data ?? {};
  return columns.map((column, at) => {
    const field = row[column.dataIndex ?? ''];
    return (
      <TableCell
        key={at}
        {...look}
        column={column}
        value={column.render ? column.render(field, row, index) : field}
        index={index}
        isFirst={column === first}
        isLast={column === last}
      />
    );
  });
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  check: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
