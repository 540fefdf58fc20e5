import { createContext, type ReactNode, use, useLayoutEffect, useReducer } from 'react';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf, type LoadingFlag } from '~/framework/loading';

interface Unread {
  /** Parts that are still to come. */
  missing: number;
  /** Parts that can't be shown here at all. */
  unavailable: number;
}

const Count = createContext<((change: Partial<Unread>) => void) | undefined>(undefined);

const add = (before: Unread, { missing = 0, unavailable = 0 }: Partial<Unread>): Unread => ({
  missing: before.missing + missing,
  unavailable: before.unavailable + unavailable,
});

/** How much of the details below the person can't read, and what has to lie around these. */
export function useDetailsOnTheirWay() {
  const [unread, count] = useReducer(add, { missing: 0, unavailable: 0 });
  const around = (details: ReactNode) => <Count value={count}>{details}</Count>;
  return { ...unread, around };
}

function useCounted(part: keyof Unread, isSo: boolean) {
  const count = use(Count);
  useLayoutEffect(() => {
    if (!isSo || !count) return;
    count({ [part]: 1 });
    return () => count({ [part]: -1 });
  }, [part, isSo, count]);
}

/** A part of the details says that it can't be read yet. */
export const useStillMissing = (isMissing: boolean) => useCounted('missing', isMissing);

/** A part of the details says that it can't be shown here. */
export const useUnavailable = () => useCounted('unavailable', true);

/** How a part without content came to be: an answer that holds nothing has failed, too. */
export const missingOf = (loading: LoadingFlag): LoadingFlag => (loading === 1 ? 1 : (failureOf(loading) ?? {}));

/** Stands in place of a view whose code is on its way. */
export function ViewOnItsWay() {
  useStillMissing(true);
  return <RetryLine loading={1} onRetry={nothing} />;
}

const nothing = () => {};
