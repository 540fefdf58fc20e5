import { useCallback, useEffect, useRef, useState } from 'react';
import { failureOf, type LoadingFlag } from '../framework/loading';
import { DataList, type FlatDataListProps } from './DataList';
import { NoContentView } from './NoContentView';
import { NoNetworkView } from './NoNetworkView';

interface ListLoad {
  flag: LoadingFlag;
  /** Whether there is something to show, be it from an earlier load. */
  isLoaded: boolean;
  refresh: () => void;
}

const OPENING = { flag: 1, isLoaded: false } as const;

/** Loads when the screen opens and on request, and starts afresh when `load` is another function. */
export function useListLoad(load: () => Promise<unknown>): ListLoad {
  const [state, setState] = useState<Omit<ListLoad, 'refresh'>>(OPENING);
  const newest = useRef<Promise<unknown>>(undefined);

  const refresh = useCallback(() => {
    const operation = load();
    newest.current = operation;
    const settle = (flag: LoadingFlag) => {
      if (newest.current === operation) setState(({ isLoaded }) => ({ flag, isLoaded: isLoaded || flag === 0 }));
    };
    setState(({ isLoaded }) => ({ flag: 1, isLoaded }));
    operation.then(
      () => settle(0),
      (error) => settle(error ?? {}),
    );
  }, [load]);

  useEffect(() => {
    setState(OPENING);
    refresh();
  }, [refresh]);
  return { ...state, refresh };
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
