import { reaction } from 'mobx';
import { useLayoutEffect } from 'react';
import { feedback } from '~/utils/feedback';

/** What the page loads beside it, such as the counts of its tabs, fails a moment later with the same words. */
const SAME_FAILURE_TIME = 1000;

/** A failure that stands on the page needs no toast, which would cover the way to try again. */
export function useSaidHere(message: string | undefined) {
  useLayoutEffect(() => {
    if (!message) return;
    const until = Date.now() + SAME_FAILURE_TIME;
    return reaction(
      () => feedback.toasts,
      () => Date.now() < until && feedback.withdraw(message),
      { fireImmediately: true },
    );
  }, [message]);
}
