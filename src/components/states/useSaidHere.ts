import { useLayoutEffect } from 'react';
import { feedback } from '../../utils/feedback';

/** A failure that stands on the page needs no toast, which would cover the way to try again. */
export function useSaidHere(message: string | undefined) {
  useLayoutEffect(() => {
    if (message) feedback.withdraw(message);
  }, [message]);
}
