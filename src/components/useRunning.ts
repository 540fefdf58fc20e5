import { useRef, useState } from 'react';

/** Runs one operation at a time: taps that come meanwhile are left out. */
export function useRunning() {
  const isBusy = useRef(false);
  const [isRunning, setRunning] = useState(false);

  const run = async (operation: () => unknown) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(true);
    try {
      await operation();
    } finally {
      isBusy.current = false;
      setRunning(false);
    }
  };
  return [isRunning, run] as const;
}
