import equal from 'fast-deep-equal';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { LoadingFlag } from '~/framework/loading';
import { toFailure } from '~/utils/mistakes';
import { useStable } from './useStable';

interface LoadedState<T> {
  /** Stays while the same subject loads again, and when that fails. */
  data?: T;
  /** Whether there has been an answer about this subject. */
  isLoaded: boolean;
  loading: LoadingFlag;
}

export interface Loaded<T = unknown> extends LoadedState<T> {
  /** Ends with the load, and never fails: `loading` tells. */
  reload: () => Promise<void>;
}

const NOTHING_YET: LoadedState<never> = { isLoaded: false, loading: 1 };

/**
 * What one screen or list loads for itself, so that nothing another one loads can change it. It loads when it is
 * first shown, and from nothing again for another `subject`, which is compared by value. The newest load counts.
 */
export function useLoaded<T>(load: () => Promise<T>, subject?: unknown): Loaded<T> {
  const [state, setState] = useState<LoadedState<T>>(NOTHING_YET);
  const [shown, setShown] = useState({ subject });
  const isOther = !equal(subject, shown.subject);
  if (isOther) {
    setShown({ subject });
    setState(NOTHING_YET);
  }
  const newest = useRef<Promise<T>>(undefined);
  const latest = useStable(load);

  const reload = useCallback(() => {
    const run = latest() as Promise<T>;
    newest.current = run;
    const settle = (change: Partial<LoadedState<T>>) => {
      if (newest.current === run) setState((before) => ({ ...before, ...change }));
    };
    setState((before) => (before.loading === 1 ? before : { ...before, loading: 1 }));
    return run.then(
      (data) => settle({ data, isLoaded: true, loading: 0 }),
      (error) => settle({ loading: toFailure(error) }),
    );
  }, [latest]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject is another load
  useEffect(() => {
    reload();
    return () => {
      newest.current = undefined;
    };
  }, [reload, shown]);

  return { ...(isOther ? NOTHING_YET : state), reload };
}
