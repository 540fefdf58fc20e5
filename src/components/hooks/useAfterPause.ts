import { useEffect, useState } from 'react';

/** Follows what is typed once the person pauses. What still waits when the screen closes is dropped. */
export function useAfterPause<Value extends string | number | null | undefined>(value: Value, pause = 600) {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    if (value === settled) return;
    const timer = setTimeout(() => setSettled(value), pause);
    return () => clearTimeout(timer);
  }, [value, settled, pause]);
  return settled;
}
