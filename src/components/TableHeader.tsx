import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StickyColumnCell } from './StickyColumnCell';
import { TableCell } from './TableCell';
import { selectionColumn } from './TableRow';
import { leavesOf, ROW_SELECTION_WIDTH, sum, widthOf } from './tableLayout';
import type { TableColumn, TableLook } from './tableProps';

interface HeaderCellProps extends TableLook {
  column: TableColumn;
  drawTitle: (column: TableColumn) => ReactNode;
  isFirst?: boolean;
  isLast?: boolean;
}

/** A title, or a heading above the titles of its own columns. */
function HeaderCell({ column, isFirst, isLast, ...rest }: HeaderCellProps) {
  const { drawTitle, ...look } = rest;
  const { title, children = [] } = column;
  const content = typeof title === 'function' ? title() : drawTitle(column);
  if (!children.length) {
    return (
      <TableCell {...look} header column={{ ...column, style: column.titleStyle }} isFirst={isFirst} isLast={isLast}>
        {content}
      </TableCell>
    );
  }
  const heading: TableColumn = { align: column.align, style: column.titleStyle };
  return (
    <View style={sizeOfGroup(column)}>
      <TableCell {...look} header column={heading} isFirst={isFirst} isLast={isLast} isLastRow>
        {content}
      </TableCell>
      <View style={styles.row}>
        {children.map((child, at) => (
          <HeaderCell
            key={at}
            {...rest}
            column={child}
            isFirst={isFirst && at === 0}
            isLast={isLast && at === children.length - 1}
          />
        ))}
      </View>
    </View>
  );
}

/** As wide as the cells below it together. */
function sizeOfGroup(group: TableColumn): ViewStyle {
  const leaves = leavesOf([group]);
  return {
    flexGrow: sum(leaves.map(({ flex, width }) => flex ?? (width ? 0 : 1))),
    flexShrink: 1,
    flexBasis: sum(leaves.map((leaf) => (leaf.flex ? 0 : widthOf(leaf)))),
  };
}

interface TableHeaderProps extends TableLook {
  columns: readonly TableColumn[];
  /** How many of the columns stay in place while the table scrolls sideways. */
  fixedCount: number;
  drawTitle: (column: TableColumn) => ReactNode;
  /** The box that selects all rows. */
  selectAll?: ReactNode;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn after the cells. */
  children?: ReactNode;
}

export function TableHeader({
  columns,
  fixedCount,
  drawTitle,
  selectAll,
  backgroundColor = '#F4F8FF',
  style,
  children,
  ...look
}: TableHeaderProps) {
  const { bordered, borderedVertical = bordered, borderColor } = look;
  const cells = columns.map((column, at) => (
    <HeaderCell
      key={at}
      {...look}
      column={column}
      drawTitle={drawTitle}
      isFirst={at === 0 && !selectAll}
      isLast={at === columns.length - 1}
    />
  ));
  const selection = selectAll ? (
    <TableCell {...look} header column={selectionColumn} isFirst>
      {selectAll}
    </TableCell>
  ) : null;
  const ground = [{ backgroundColor }, style];
  const fixedWidth = sum(leavesOf(columns.slice(0, fixedCount)).map(widthOf)) + (selectAll ? ROW_SELECTION_WIDTH : 0);
  return (
    <View style={[styles.row, borderedVertical && [styles.lines, { borderColor }], ground]}>
      {fixedCount ? (
        <StickyColumnCell
          hasSplit
          style={[styles.row, { width: fixedWidth, backgroundColor: StyleSheet.flatten(ground).backgroundColor }]}
        >
          {selection}
          {cells.slice(0, fixedCount)}
        </StickyColumnCell>
      ) : (
        selection
      )}
      {cells.slice(fixedCount)}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  lines: { borderTopWidth: StyleSheet.hairlineWidth, borderBottomWidth: StyleSheet.hairlineWidth },
});
