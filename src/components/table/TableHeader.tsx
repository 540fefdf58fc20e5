import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { noteColor } from '~/theme/colors';
import { AutoFitText } from '../text/AutoFitText';
import { Text } from '../text/Text';
import { StickyColumnCell } from './StickyColumnCell';
import { TableCell, textAlignOf } from './TableCell';
import { SelectionCell } from './TableRow';
import { leavesOf, ROW_SELECTION_WIDTH, sum, widthOf } from './tableLayout';
import type { TableColumn, TableLook } from './tableProps';

interface HeaderCellProps extends TableLook {
  column: TableColumn;
  isLight?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
}

/** A title, or a heading above the titles of its own columns. */
const HeaderCell = observer(function HeaderCell({ column, isFirst, isLast, ...rest }: HeaderCellProps) {
  const { isLight, ...look } = rest;
  const { title, titleStyle, align, children = [] } = column;
  const content =
    typeof title === 'function' ? title() : <Title column={column} isLight={isLight} rowHeight={look.rowHeight} />;
  if (!children.length) {
    return (
      <TableCell {...look} header column={{ ...column, style: titleStyle }} isFirst={isFirst} isLast={isLast}>
        {content}
      </TableCell>
    );
  }
  return (
    <View style={sizeOfGroup(column)}>
      <TableCell {...look} header column={{ align, style: titleStyle }} isFirst={isFirst} isLast={isLast} isLastRow>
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
});

function Title({ column, isLight, rowHeight }: Pick<HeaderCellProps, 'column' | 'isLight' | 'rowHeight'>) {
  const { title, width, adjust } = column;
  const style = [isLight ? styles.light : styles.strong, textAlignOf(column)];
  if (isLight && !adjust) return <Text style={[styles.large, style]}>{title as string}</Text>;
  return (
    <AutoFitText width={width && width - 12} height={rowHeight} style={style}>
      {title as string}
    </AutoFitText>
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
  /** Titles are large and grey, and get smaller only where their column says so. */
  isLight?: boolean;
  /** The box that selects all rows. */
  selectAll?: { checked: boolean; indeterminate: boolean; onPress: () => void };
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn after the cells. */
  children?: ReactNode;
}

export function TableHeader({
  columns,
  fixedCount,
  isLight,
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
      isLight={isLight}
      isFirst={at === 0 && !selectAll}
      isLast={at === columns.length - 1}
    />
  ));
  const selection = selectAll ? <SelectionCell {...look} {...selectAll} header /> : null;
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
  strong: { fontWeight: '500' },
  light: { color: noteColor },
  large: { fontSize: 16 },
  lines: { borderTopWidth: StyleSheet.hairlineWidth, borderBottomWidth: StyleSheet.hairlineWidth },
});
