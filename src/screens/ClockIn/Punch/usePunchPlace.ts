import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useInFront } from '~/components/hooks/useInFront';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { useStores } from '~/stores/useStores';

/**
 * Keeps the place true from which the person would punch: it is sought as the page opens, and again once the person is
 * back after the app was in the background.
 */
export function usePunchPlace() {
  const { attendanceStore, locationStore } = useStores();
  const isInFront = useInFront();

  useEffect(() => {
    attendanceStore.judgePlace();
  }, [attendanceStore]);

  /** What was found while the app was in the background doesn't count. */
  const wasAway = useRef(false);
  const seekAnew = useStable(() => {
    if (!isInFront()) return;
    attendanceStore.catchUp();
    if (!wasAway.current && attendanceStore.punchPlace.state !== 'unknown') return;
    wasAway.current = false;
    attendanceStore.judgePlace({ isSilent: true });
  });
  useShownAgain(seekAnew);
  useEffect(() => {
    const app = AppState.addEventListener('change', (state) => {
      // Android asks for the right to locate in front of the app.
      if (state === 'background' && !locationStore.isAskingRight) {
        wasAway.current = true;
        attendanceStore.forgetPlace();
      }
      if (state === 'active') seekAnew();
    });
    return () => app.remove();
  }, [attendanceStore, locationStore, seekAnew]);
}
