import { useRef, useState } from 'react';
import { isExpected } from '~/utils/ApiClient';
import { firstReports } from '../form/firstReports';

/**
 * Runs what a tap starts, one operation at a time: taps that come meanwhile are left out. A failure that the
 * person has been told of ends there, or in `onRefused`.
 */
export function useRunning(onRefused?: (error: Error) => void) {
  const isBusy = useRef(false);
  const [isRunning, setRunning] = useState(false);

  const run = async (operation: () => unknown) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(true);
    try {
      await firstReports.duringTap(operation);
    } catch (error) {
      if (!isExpected(error)) throw error;
      onRefused?.(error);
    } finally {
      isBusy.current = false;
      setRunning(false);
    }
  };
  return [isRunning, run] as const;
}
