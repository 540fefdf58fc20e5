import { useCallback, useEffect, useRef, useState } from 'react';
import type { LoadingFlag } from '../../framework/loading';
import { useStable } from './useStable';

/**
 * What one screen or list loads for itself, so that nothing another one loads can change it. It loads when
 * it is first shown, and anew for another `subject`; the newest load counts.
 */
export function useLoaded<T>(load: () => Promise<T>, subject?: unknown) {
  const [state, setState] = useState<{ data?: T; loading: LoadingFlag }>({ loading: 1 });
  const newest = useRef<Promise<T>>(undefined);
  const latest = useStable(load);

  const reload = useCallback(() => {
    const run = latest() as Promise<T>;
    newest.current = run;
    const settle = (change: Partial<typeof state>) => {
      if (newest.current === run) setState((before) => ({ ...before, ...change }));
    };
    settle({ loading: 1 });
    run.then(
      (data) => settle({ data, loading: 0 }),
      (error) => settle({ loading: error ?? {} }),
    );
  }, [latest]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject is another load
  useEffect(() => {
    reload();
    return () => {
      newest.current = undefined;
    };
  }, [reload, subject]);

  return { ...state, reload };
}
