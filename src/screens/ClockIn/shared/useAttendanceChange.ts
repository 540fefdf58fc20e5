import { useRef } from 'react';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStores } from '~/stores/useStores';

/** Reloads what a screen shows of the person's days, when he comes back after having punched or applied for a punch. */
export function useAttendanceChange(reload: () => unknown) {
  const { attendanceStore } = useStores();
  const seen = useRef(attendanceStore.changes);
  useShownAgain(() => {
    if (seen.current === attendanceStore.changes) return;
    seen.current = attendanceStore.changes;
    reload();
  });
}
