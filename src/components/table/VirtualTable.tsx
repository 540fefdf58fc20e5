import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, useMemo } from 'react';
import { type FlatListProps, type SectionListData, type SectionListProps, StyleSheet, View } from 'react-native';
import { blackColor } from '~/theme/colors';
import { StickyColumnCell } from './StickyColumnCell';
import { TableEmpty } from './TableEmpty';
import { type ScrollHandler, TableFrame, useTableScroll } from './TableFrame';
import { TableHeader } from './TableHeader';
import { type TableEntry, TableList } from './TableList';
import { TableRow } from './TableRow';
import type { TableScroll } from './TableScrollContext';
import { TableSections } from './TableSections';
import { keyOf, useConfig } from './tableLayout';
import type { AnyRow, RowKey, TableColumn, TableProps } from './tableProps';

export type Section = SectionListData<AnyRow>;

/** What the platform's list is told as it is. */
type ListOptions = Partial<
  Omit<
    FlatListProps<AnyRow>,
    keyof TableProps | 'data' | 'renderItem' | 'onScroll' | 'children' | 'ListFooterComponent'
  > &
    Pick<SectionListProps<AnyRow>, 'stickySectionHeadersEnabled'>
>;

export interface VirtualTableProps<Row = AnyRow> extends TableProps<Row>, ListOptions {
  /** The rows come in sections, each with its rows in `data`. */
  isSection?: boolean;
  headerBackgroundColor?: string;
  /** Where some rows need more than `rowHeight`. */
  heightOfRow?: (index: number) => number;
  renderSectionHeader?: (info: { section: AnyRow }) => ReactElement | null;
  /** Drawn over the header. */
  renderExtraHeader?: (info: { list: readonly TableColumn[]; header: true }) => ReactNode;
  /** Drawn over every row. Whatever reaches over many columns belongs here: cells far out of sight are left out. */
  renderExtraItem?: (info: { item: Row; index: number; section?: AnyRow }) => ReactNode;
  /** Whether a row stays at the top once it has been scrolled to. */
  checkRowSticky?: (cell: { item: Row; index: number }) => boolean;
  onScroll?: ScrollHandler;
  onHorizontalScroll?: ScrollHandler;
  /** Gets the platform's list, for whoever scrolls to a row. */
  listRef?: TableScroll['listRef'];
  /** Below the rows. */
  ListFooterComponent?: ReactNode;
  /** Drawn after the list where the table scrolls sideways. */
  children?: ReactNode;
}

/** A long table, or one in sections, of which only what is near the view is drawn. */
export const VirtualTable = observer(function VirtualTable({
  columns,
  dataSource = [],
  rowKey,
  onRow,
  zebra,
  hasHeader = true,
  headerStyle,
  headerBackgroundColor,
  style,
  scrollX = true,
  scrollY,
  disabled,
  isSection,
  renderSectionHeader,
  renderExtraHeader,
  renderExtraItem,
  checkRowSticky,
  onScroll,
  onHorizontalScroll,
  listRef,
  children,
  large,
  rowHeight,
  heightOfRow,
  extraData,
  bordered = true,
  borderedVertical = bordered,
  borderColor = '#999',
  hasSideBorder = true,
  hasEmpty,
  emptyTitle,
  emptyCode,
  emptySource,
  emptyImgStyle,
  emptyProps,
  onRefresh,
  refreshing,
  ListFooterComponent,
  ...list
}: VirtualTableProps) {
  const records = useMemo(
    () => (isSection ? dataSource.flatMap((section) => section?.data ?? []) : dataSource),
    [isSection, dataSource],
  );
  const layout = useConfig(columns, records, scrollX, disabled);
  const scroll = useTableScroll(listRef);
  if (hasEmpty && !dataSource.length) {
    const empty = { emptyTitle, emptyCode, emptySource, emptyImgStyle, emptyProps, onRefresh, refreshing };
    return <TableEmpty {...empty} />;
  }

  const look = { large, rowHeight, extraData, bordered, borderedVertical, borderColor, hasSideBorder };
  const isPinned = (index: number) => Boolean(checkRowSticky?.({ item: dataSource[index], index }));
  const drawRow = (item: AnyRow, index: number, count: number, section?: Section) => (
    <TableRow
      {...look}
      rowHeight={heightOfRow?.(index) ?? rowHeight}
      columns={layout.leafColumns}
      fixedCount={layout.hasX ? layout.fixedCount : 0}
      data={item}
      index={index}
      zebra={zebra}
      // A pinned row takes its lower line with it.
      isFirstRow={index === 0 || isPinned(index - 1)}
      isLastRow={index === count - 1 || isPinned(index)}
      onRow={onRow}
    >
      {renderExtraItem?.({ item, index, section })}
    </TableRow>
  );

  const header = hasHeader ? (
    <TableHeader
      {...look}
      columns={layout.headerColumns}
      fixedCount={layout.hasX ? layout.leftColumnsLength : 0}
      isLight
      backgroundColor={headerBackgroundColor}
      style={[isSection && styles.raised, headerStyle]}
    >
      {isSection ? <View style={[styles.shadow, shadowGradient]} /> : null}
      {renderExtraHeader?.({ list: layout.headerColumns, header: true })}
    </TableHeader>
  ) : (
    <View style={[styles.noHeader, { backgroundColor: isSection ? blackColor : borderColor }]} />
  );
  const rows = {
    ...list,
    scroll,
    onScroll,
    onRefresh,
    refreshing,
    footer: (
      <StickyColumnCell style={layout.hasX && { width: layout.windowWidth }}>{ListFooterComponent}</StickyColumnCell>
    ),
  };
  return (
    <TableFrame
      layout={layout}
      scroll={scroll}
      isWide={layout.hasX}
      fills={scrollY}
      hasEvenRows={Boolean(rowHeight)}
      lastRow={isSection ? undefined : dataSource.length - 1}
      onHorizontalScroll={onHorizontalScroll}
      style={[styles.table, style]}
    >
      {header}
      {isSection ? (
        <TableSections
          {...rows}
          sections={dataSource}
          drawRow={drawRow}
          renderSectionHeader={renderSectionHeader}
          borderColor={borderedVertical ? borderColor : undefined}
        />
      ) : (
        <FlatRows
          {...rows}
          rows={dataSource}
          drawRow={drawRow}
          keyOfRow={(row, index) => list.keyExtractor?.(row, index) ?? keyOf(row, index, rowKey)}
          checkRowSticky={checkRowSticky}
          rowHeight={heightOfRow ? undefined : rowHeight}
        />
      )}
      {layout.hasX && children}
    </TableFrame>
  );
});

type DrawRow = (item: AnyRow, index: number, count: number, section?: Section) => ReactNode;

/** What rows need, in sections or not. */
export interface RowsProps extends ListOptions, Pick<VirtualTableProps, 'onScroll' | 'onRefresh' | 'refreshing'> {
  scroll: TableScroll;
  footer: ReactNode;
  drawRow: DrawRow;
}

interface FlatRowsProps extends RowsProps, Pick<VirtualTableProps, 'checkRowSticky' | 'rowHeight'> {
  rows: readonly AnyRow[];
  keyOfRow: (row: AnyRow, index: number) => RowKey;
}

function FlatRows({ rows, drawRow, keyOfRow, checkRowSticky, rowHeight, ...list }: FlatRowsProps) {
  const entries: TableEntry[] = [];
  rows.forEach((item, index) => {
    const draw = () => drawRow(item, index, rows.length);
    const isSticky = Boolean(checkRowSticky?.({ item, index }));
    const above = entries.at(-1);
    if (!isSticky || !above?.isSticky) {
      entries.push({ key: keyOfRow(item, index), isSticky, draw });
      return;
    }
    // Sticky rows that follow each other stay together.
    const drawAbove = above.draw;
    above.draw = () => (
      <>
        {drawAbove()}
        {draw()}
      </>
    );
  });
  return <TableList {...list} entries={entries} rowHeight={entries.length === rows.length ? rowHeight : undefined} />;
}

const gradient = 'linear-gradient(rgba(0,0,0,0.6), rgba(255,255,255,0.2))';
const shadowGradient = { experimental_backgroundImage: gradient, backgroundImage: gradient };

const styles = StyleSheet.create({
  table: { flexShrink: 1 },
  noHeader: { height: 1 },
  raised: { zIndex: 1 },
  shadow: { position: 'absolute', top: '100%', left: 0, right: 0, height: 8, opacity: 0.3, pointerEvents: 'none' },
});
