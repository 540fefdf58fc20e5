import { useCallback, useRef } from 'react';

/** One function for good that always calls the latest one given: memoised children needn't be drawn again for it. */
export function useStable<Args extends unknown[], Result>(latest?: (...args: Args) => Result) {
  const called = useRef(latest);
  called.current = latest;
  return useCallback((...args: Args) => called.current?.(...args), []);
}
