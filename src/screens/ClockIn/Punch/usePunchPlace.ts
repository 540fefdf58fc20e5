import { useEffect } from 'react';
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

  const seekIfForgotten = useStable(() => {
    if (attendanceStore.placeState === 'unknown' && isInFront()) attendanceStore.judgePlace({ isSilent: true });
  });
  useShownAgain(seekIfForgotten);
  useEffect(() => {
    const app = AppState.addEventListener('change', (state) => {
      // Android asks for the right to locate in front of the app.
      if (state === 'background' && !locationStore.isAskingRight) attendanceStore.forgetPlace();
      if (state === 'active') seekIfForgotten();
    });
    return () => app.remove();
  }, [attendanceStore, locationStore, seekIfForgotten]);
}
