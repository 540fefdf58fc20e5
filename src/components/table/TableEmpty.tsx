import { EmptyView, type EmptyViewProps } from '../states/EmptyView';
import type { TableEmptyProps } from './tableProps';

type Props = Omit<TableEmptyProps, 'hasEmpty'> & Pick<EmptyViewProps, 'onRefresh' | 'refreshing'>;

/** Stands in place of a table without rows. */
export const TableEmpty = ({
  emptyTitle = '暂无数据',
  emptyCode,
  emptySource,
  emptyImgStyle,
  emptyProps,
  onRefresh,
  refreshing,
}: Props) => (
  <EmptyView
    code={emptyCode}
    title={emptyTitle}
    source={emptySource}
    imgStyle={emptyImgStyle}
    onRefresh={onRefresh}
    refreshing={refreshing}
    {...emptyProps}
  />
);
