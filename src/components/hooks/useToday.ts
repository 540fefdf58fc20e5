import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { getToday } from '~/utils/date';

/** The present day, 2026-05-10, also for a screen that has stayed open overnight. */
export function useToday() {
  const [today, setToday] = useState(getToday);
  useEffect(() => {
    const app = AppState.addEventListener('change', () => setToday(getToday()));
    return () => app.remove();
  }, []);
  return today;
}
