import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { blackColor, whiteColor } from '~/theme/colors';
import { StickyColumnCell } from './StickyColumnCell';
import { TableEmpty } from './TableEmpty';
import { type ScrollHandler, TableFrame, useTableScroll } from './TableFrame';
import { TableHeader } from './TableHeader';
import { type TableEntry, TableList } from './TableList';
import { TableRow } from './TableRow';
import { keyOf, useConfig } from './tableLayout';
import type { AnyRow, RowSelection, TableProps } from './tableProps';
import { useRowSelection } from './useRowSelection';
import { RowBox } from './useRowWindow';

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
  extraData,
  bordered = true,
  borderedVertical,
  borderColor = '#999',
  hasSideBorder = true,
  ...empty
}: FixedColumnTableProps) {
  const layout = useConfig(columns, dataSource, scrollX, disabled, rowSelection);
  const scroll = useTableScroll();
  const selection = useRowSelection(dataSource, rowKey, rowSelection);
  if (hasEmpty && !dataSource.length) return <TableEmpty {...empty} onRefresh={onRefresh} refreshing={refreshing} />;

  const look = { large, rowHeight, extraData, bordered, borderedVertical, borderColor, hasSideBorder };
  const isWide = layout.hasX && scrollX;
  const fixedCount = isWide ? layout.fixedCount : 0;
  const inView = isWide && { width: layout.windowWidth };

  const bandStyle = [inView, sticky && [styles.stickyBand, bordered && [styles.lines, { borderColor }]]];
  const entries = dataSource.flatMap((row, index): TableEntry[] => {
    const key = keyOf(row, index, rowKey);
    const band = groupRender?.(row, index, dataSource);
    const entry = {
      key,
      draw: () => (
        <TableRow
          {...look}
          columns={layout.leafColumns}
          fixedCount={fixedCount}
          data={row}
          index={index}
          zebra={zebra}
          isFirstRow={index === 0 || Boolean(band)}
          isLastRow={index === dataSource.length - 1}
          checked={selection.isChecked(index)}
          onCheck={rowSelection && selection.onCheck}
          onRow={onRow}
        />
      ),
    };
    if (!band) return [entry];
    return [
      {
        key: `band ${key}`,
        isSticky: sticky,
        draw: () => <StickyColumnCell style={bandStyle}>{band}</StickyColumnCell>,
      },
      entry,
    ];
  });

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
        hasEvenRows={scrollY && Boolean(rowHeight)}
        lastRow={dataSource.length - 1}
        style={[isTopRadius && styles.topRadius, style]}
      >
        {hasHeader ? (
          <TableHeader
            {...look}
            columns={layout.headerColumns}
            fixedCount={isWide ? layout.leftColumnsLength : 0}
            selectAll={selection.selectAll}
            style={headerStyle}
          />
        ) : (
          <View style={styles.noHeader} />
        )}
        {scrollY ? (
          <TableList
            entries={entries}
            scroll={scroll}
            rowHeight={groupRender ? undefined : rowHeight}
            onScroll={onScroll}
            onRefresh={onRefresh}
            refreshing={refreshing}
            footer={<StickyColumnCell style={inView}>{tableFooter}</StickyColumnCell>}
          />
        ) : (
          entries.map((entry, at) => (
            <RowBox key={entry.key} index={at}>
              {entry.draw()}
            </RowBox>
          ))
        )}
      </TableFrame>
      {scrollY ? null : tableFooter}
    </>
  );
});

const styles = StyleSheet.create({
  noHeader: { height: 1, backgroundColor: blackColor },
  topRadius: { borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: 'hidden' },
  stickyBand: { backgroundColor: whiteColor },
  lines: { borderTopWidth: StyleSheet.hairlineWidth, borderBottomWidth: StyleSheet.hairlineWidth },
});
