import { useRef } from 'react';

/** Whether `value` is true or ever was: what opens on demand need not be made before, but must stay to close. */
export function useHasBeen(value: boolean) {
  const hasBeen = useRef(false);
  hasBeen.current ||= value;
  return hasBeen.current;
}
