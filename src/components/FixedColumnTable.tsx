import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { blackColor, whiteColor } from '../theme/colors';
import { AutoFitText } from './AutoFitText';
import { CheckBox } from './CheckBox';
import { StickyColumnCell } from './StickyColumnCell';
import { SpanContext, textAlignOf } from './TableCell';
import { TableEmpty } from './TableEmpty';
import { type ScrollHandler, TableFrame, useTableScroll } from './TableFrame';
import { TableHeader } from './TableHeader';
import { TableRow } from './TableRow';
import { keyOf, useConfig } from './tableLayout';
import type { AnyRow, RowSelection, TableColumn, TableProps } from './tableProps';
import { useRowSelection } from './useRowSelection';
import { RowBox, useRowWindow } from './useRowWindow';

export interface FixedColumnTableProps<Row = AnyRow> extends TableProps<Row> {
  rowSelection?: RowSelection<Row>;
  /** Below the rows. */
  tableFooter?: ReactNode;
  /** A band above a row, or nothing. */
  groupRender?: (row: Row, index: number, rows: readonly Row[]) => ReactNode;
  /** Bands stay under the header until the next one comes. */
  sticky?: boolean;
  isTopRadius?: boolean;
}

interface Entry {
  row: AnyRow;
  index: number;
  /** Drawn in place of the row, which is an entry of its own. */
  band?: ReactNode;
  isFirstRow?: boolean;
}

/** Rows under the header they belong to, with bands between them. */
const entriesOf = (rows: readonly AnyRow[], groupRender: FixedColumnTableProps['groupRender']) =>
  rows.flatMap((row, index): Entry[] => {
    const band = groupRender?.(row, index, rows);
    const entry = { row, index, isFirstRow: index === 0 || Boolean(band) };
    return band ? [{ row, index, band }, entry] : [entry];
  });

/** A table whose columns fill its place or scroll sideways, but for those that are fixed. */
export const FixedColumnTable = observer(function FixedColumnTable({
  columns,
  dataSource = [],
  rowKey = 'id',
  rowSelection,
  onRow,
  zebra,
  hasHeader = true,
  headerStyle,
  style,
  scrollX = true,
  scrollY,
  onEndReached,
  onRefresh,
  refreshing,
  tableFooter,
  groupRender,
  sticky,
  isTopRadius,
  disabled,
  hasEmpty,
  large,
  rowHeight,
  bordered = true,
  borderedVertical,
  borderColor = '#999',
  hasSideBorder = true,
  ...empty
}: FixedColumnTableProps) {
  const layout = useConfig(columns, scrollX, disabled, rowSelection);
  const scroll = useTableScroll();
  const selection = useRowSelection(dataSource, rowKey, rowSelection);
  const { listProps, onSpan } = useRowWindow(groupRender ? undefined : rowHeight);
  if (hasEmpty && !dataSource.length) return <TableEmpty {...empty} onRefresh={onRefresh} refreshing={refreshing} />;

  const look = { large, rowHeight, bordered, borderedVertical, borderColor, hasSideBorder };
  const isWide = layout.hasX && scrollX;
  const fixedCount = isWide ? layout.fixedCount : 0;
  const inView = isWide && { width: layout.windowWidth };

  const entries = entriesOf(dataSource, groupRender);
  const keyOfEntry = ({ row, index, band }: Entry) => `${band ? 'band' : 'row'} ${keyOf(row, index, rowKey)}`;
  const drawEntry = ({ row, index, band, isFirstRow }: Entry) =>
    band ? (
      <StickyColumnCell
        style={[inView, sticky && styles.stickyBand, sticky && bordered && [styles.lines, { borderColor }]]}
      >
        {band}
      </StickyColumnCell>
    ) : (
      <TableRow
        {...look}
        columns={layout.leafColumns}
        fixedCount={fixedCount}
        data={row}
        index={index}
        zebra={zebra}
        isFirstRow={isFirstRow}
        isLastRow={index === dataSource.length - 1}
        checked={selection.isChecked(index)}
        onCheck={rowSelection && selection.onCheck}
        onRow={onRow}
      />
    );

  const onScroll: ScrollHandler = ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
    if (contentOffset.y + layoutMeasurement.height > contentSize.height - 20) onEndReached?.();
  };

  return (
    <>
      <TableFrame
        layout={layout}
        scroll={scroll}
        isWide={isWide}
        fills={scrollY}
        style={[isTopRadius && styles.topRadius, style]}
      >
        {hasHeader ? (
          <TableHeader
            {...look}
            columns={layout.headerColumns}
            fixedCount={isWide ? layout.leftColumnsLength : 0}
            drawTitle={(column) => <Title column={column} rowHeight={rowHeight} />}
            selectAll={
              rowSelection && (
                <CheckBox checked={selection.isAllChecked} onPress={selection.onCheckAll} style={styles.selectAll} />
              )
            }
            style={headerStyle}
          />
        ) : (
          <View style={styles.noHeader} />
        )}
        {scrollY ? (
          <SpanContext value={onSpan}>
            <FlatList
              {...listProps}
              nestedScrollEnabled
              data={entries}
              renderItem={({ item }) => drawEntry(item)}
              keyExtractor={keyOfEntry}
              stickyHeaderIndices={sticky ? entries.flatMap(({ band }, at) => (band ? [at] : [])) : undefined}
              ListFooterComponent={<StickyColumnCell style={inView}>{tableFooter}</StickyColumnCell>}
              onScroll={onScroll}
              onRefresh={onRefresh}
              refreshing={Boolean(refreshing)}
            />
          </SpanContext>
        ) : (
          entries.map((entry, at) => (
            <RowBox key={keyOfEntry(entry)} index={at}>
              {drawEntry(entry)}
            </RowBox>
          ))
        )}
      </TableFrame>
      {scrollY ? null : tableFooter}
    </>
  );
});

const Title = ({ column, rowHeight }: { column: TableColumn; rowHeight?: number }) => (
  <AutoFitText width={column.width && column.width - 12} height={rowHeight} style={[styles.title, textAlignOf(column)]}>
    {column.title as string}
  </AutoFitText>
);

const styles = StyleSheet.create({
  title: { fontWeight: '500' },
  selectAll: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  noHeader: { height: 1, backgroundColor: blackColor },
  topRadius: { borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: 'hidden' },
  stickyBand: { backgroundColor: whiteColor },
  lines: { borderTopWidth: StyleSheet.hairlineWidth, borderBottomWidth: StyleSheet.hairlineWidth },
});
