import type { ReactElement, ReactNode, Ref } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { EmptyView, type EmptyViewProps } from '../states/EmptyView';
import type { TableEmptyProps } from '../table/tableProps';
import { DataListRow, type RenderRow } from './DataListRow';
import { GroupHeader } from './GroupHeader';
import { SectionedList, type SectionedListProps } from './SectionedList';

export type { RowInfo } from './DataListRow';

interface ListSettings extends TableEmptyProps {
  /** The field that tells rows apart. */
  rowKey?: string;
  white?: boolean;
}

export interface FlatDataListProps<Row>
  extends ListSettings,
    Omit<FlatListProps<Row>, 'data' | 'renderItem' | 'ListHeaderComponent'> {
  isGroup?: false;
  data?: readonly Row[] | null;
  renderRow: RenderRow<Row>;
  /** The heading that a row stands under, such as its day or month: drawn wherever it differs from the row before. */
  groupOf?: (row: Row) => string | null | undefined;
  /** In place of the plain heading; gets the group's first row. */
  renderGroupHeader?: (title: string, row: Row) => ReactNode;
  renderHeader?: ReactElement | null;
  warpRef?: Ref<FlatList<Row>>;
}

export interface GroupedDataListProps<Row> extends ListSettings, SectionedListProps<Row> {
  isGroup: true;
}

const keyBy = (field: string) => (row: unknown, index: number) =>
  String((row as Record<string, unknown> | null)?.[field] || index);

/** Rows under each other, or in sections with an index at their side when `isGroup`. */
export function DataList<Row>(props: GroupedDataListProps<Row>): ReactElement;
export function DataList<Row>(props: FlatDataListProps<Row>): ReactElement;
export function DataList<Row>({
  hasEmpty = true,
  emptyTitle = '暂无数据',
  emptyCode,
  emptySource,
  emptyImgStyle,
  emptyProps,
  rowKey = 'id',
  white,
  ...list
}: FlatDataListProps<Row> | GroupedDataListProps<Row>) {
  if (hasEmpty && !list.data?.length && !list.ListEmptyComponent) {
    return (
      <EmptyView
        {...(list as EmptyViewProps)}
        code={emptyCode}
        title={emptyTitle}
        source={emptySource}
        imgStyle={emptyImgStyle}
        {...emptyProps}
      />
    );
  }

  const style = [white && styles.white, list.style];
  const keyExtractor = list.keyExtractor ?? keyBy(rowKey);
  if (list.isGroup) return <SectionedList {...list} style={style} keyExtractor={keyExtractor} />;

  const { data, renderRow, groupOf, renderGroupHeader = plainHeader, renderHeader, warpRef, ...rest } = list;
  const headerAbove = (row: Row, before: Row | undefined) => {
    const title = row != null && groupOf?.(row);
    return title && (before == null || groupOf?.(before) !== title) ? renderGroupHeader(title, row) : null;
  };
  return (
    <FlatList
      {...rest}
      ref={warpRef}
      style={style}
      data={data}
      keyExtractor={keyExtractor}
      ListHeaderComponent={renderHeader}
      renderItem={({ item, index }) => (
        <>
          {headerAbove(item, data?.[index - 1])}
          <DataListRow
            item={item}
            index={index}
            last={index + 1 === data?.length}
            section={undefined}
            renderRow={renderRow}
            extraData={rest.extraData}
          />
        </>
      )}
    />
  );
}

const plainHeader = (title: string) => <GroupHeader title={title} />;

const styles = StyleSheet.create({ white: { backgroundColor: whiteColor } });
