import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { PagedListStore } from '~/framework/PagedListStore';
import { quietly } from '~/utils/quietly';

/** For a list that may be shown a second time above itself, which starts its store without this showing's filters. */
export function useListKept(store: PagedListStore) {
  const left = useRef<Pick<PagedListStore, 'initParams' | 'params'>>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (left.current && left.current.initParams !== store.initParams) quietly(store.initList(left.current.params));
      return () => {
        left.current = { initParams: store.initParams, params: store.params };
      };
    }, [store]),
  );
}
