import { createContext, type ReactNode, use, useLayoutEffect, useReducer } from 'react';
import { RetryLine } from '~/components/states/RetryLine';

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

/** Stands in place of a view whose code is on its way. */
export function ViewOnItsWay() {
  useStillMissing(true);
  return <RetryLine loading={1} onRetry={nothing} />;
}

const nothing = () => {};
