import { failureOf } from '~/framework/loading';
import type { Loaded } from '../hooks/useLoaded';
import { NoContentView } from '../states/NoContentView';
import { NoNetworkView } from '../states/NoNetworkView';
import { DataList, type FlatDataListProps } from './DataList';

export interface RefreshListProps<Row> extends Omit<FlatDataListProps<Row>, 'refreshing' | 'onRefresh'> {
  /** From `useLoaded`. */
  load: Loaded;
}

/** Rows that come all at once and are loaded anew by pulling them down. */
export function RefreshList<Row>({ load: { loading, isLoaded, reload }, ...list }: RefreshListProps<Row>) {
  if (!isLoaded) {
    return (
      <NoNetworkView title={failureOf(loading)?.message || '网络错误'} isLoading={loading === 1} onRefresh={reload} />
    );
  }
  return <DataList ListEmptyComponent={NoContentView} {...list} refreshing={loading === 1} onRefresh={reload} />;
}
