import { createContext, type ReactNode, use, useLayoutEffect, useReducer } from 'react';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf, type LoadingFlag } from '~/framework/loading';

const Count = createContext<((change: number) => void) | undefined>(undefined);

/** How many parts of the details below are still to come, and what has to lie around these. */
export function useDetailsOnTheirWay() {
  const [missing, count] = useReducer((before: number, change: number) => before + change, 0);
  const around = (details: ReactNode) => <Count value={count}>{details}</Count>;
  return { missing, around };
}

/** A part of the details says that it can't be read yet. */
export function useStillMissing(isMissing: boolean) {
  const count = use(Count);
  useLayoutEffect(() => {
    if (!isMissing || !count) return;
    count(1);
    return () => count(-1);
  }, [isMissing, count]);
}

/** How a part without content came to be: an answer that holds nothing has failed, too. */
export const missingOf = (loading: LoadingFlag): LoadingFlag => (loading === 1 ? 1 : (failureOf(loading) ?? {}));

/** Stands in place of a view whose code is on its way. */
export function ViewOnItsWay() {
  useStillMissing(true);
  return <RetryLine loading={1} onRetry={nothing} />;
}

const nothing = () => {};
