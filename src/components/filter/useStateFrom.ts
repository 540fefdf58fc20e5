import equal from 'fast-deep-equal';
import { useState } from 'react';

/** State that starts from what is given and follows it: an equal one that is given anew doesn't undo changes. */
export function useStateFrom<T>(given: T) {
  const [last, setLast] = useState(given);
  const [state, setState] = useState(given);
  if (!equal(last, given)) {
    setLast(given);
    setState(given);
  }
  return [state, setState] as const;
}
