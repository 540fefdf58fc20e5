import { failureOf, type LoadingFlag } from '../../framework/loading';
import { useLoaded } from '../hooks/useLoaded';
import { NoContentView } from '../states/NoContentView';
import { NoNetworkView } from '../states/NoNetworkView';
import { DataList, type FlatDataListProps } from './DataList';

interface ListLoad {
  flag: LoadingFlag;
  /** Whether there is something to show, be it from an earlier load. */
  isLoaded: boolean;
  refresh: () => void;
}

/** Loads when the screen opens and on request, and starts afresh when `load` is another function. */
export function useListLoad(load: () => Promise<unknown>): ListLoad {
  const { data, loading, reload } = useLoaded(() => load().then(() => load), load);
  const isLoaded = data === load;
  return { flag: isLoaded ? loading : loading || 1, isLoaded, refresh: reload };
}

export interface RefreshListProps<Row> extends Omit<FlatDataListProps<Row>, 'refreshing' | 'onRefresh'> {
  /** From `useListLoad`. */
  load: ListLoad;
}

/** Rows that come all at once and are loaded anew by pulling them down. */
export function RefreshList<Row>({ load: { flag, isLoaded, refresh }, ...list }: RefreshListProps<Row>) {
  if (!isLoaded) {
    return <NoNetworkView title={failureOf(flag)?.message || '网络错误'} isLoading={flag === 1} onRefresh={refresh} />;
  }
  return <DataList ListEmptyComponent={NoContentView} {...list} refreshing={flag === 1} onRefresh={refresh} />;
}
