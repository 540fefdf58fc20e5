import { useEffect, useRef } from 'react';
import { Cancelled } from '~/utils/feedback';
import { useInFront } from './useInFront';
import { useShownAgain } from './useShownAgain';
import { useStable } from './useStable';

/** Tells an action that takes a while whether the person is still at the screen in which it began. */
export function usePresence() {
  const isInFront = useInFront();
  const isOpen = useRef(true);
  const waiting = useRef<(() => void)[]>([]);
  const wake = useStable(() => {
    for (const goOn of waiting.current.splice(0)) goOn();
  });
  useShownAgain(wake);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      wake();
    };
  }, [wake]);

  const until = async (isSo: () => boolean) => {
    while (isOpen.current && !isSo()) await new Promise<void>((resolve) => waiting.current.push(resolve));
    return isOpen.current;
  };
  return {
    /** To be called as the action begins. The answer waits until the person is back from what has opened above meanwhile. */
    begin: () => {
      const wasInFront = isInFront();
      return () => until(() => !wasInFront || isInFront());
    },
    gone: () => until(() => false),
  };
}

/**
 * For what opens after an answer, be it a screen, a wheel or a question: `const rows = await here(load())` goes on once the
 * person is back from what has opened above meanwhile, and ends the action when this screen has been left.
 */
export function useHere() {
  const { begin } = usePresence();
  return async <Answer>(answer: Answer | Promise<Answer>) => {
    const isBack = begin();
    const value = await answer;
    if (!(await isBack())) throw new Cancelled();
    return value;
  };
}
