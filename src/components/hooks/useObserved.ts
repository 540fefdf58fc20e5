import { computed, observe } from 'mobx';
import { useMemo, useSyncExternalStore } from 'react';

/** A value worked out from stores; the component redraws when it changes. */
export function useObserved<T>(read: () => T): T {
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is read are stores, which never change
  const value = useMemo(() => computed(read), []);
  return useSyncExternalStore(
    (changed) => observe(value, changed),
    () => value.get(),
  );
}
