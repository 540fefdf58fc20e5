import { useMemo } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';

/** The signed-in person as the one who has looked, once known. */
export function useInspector() {
  const { inspectionStore } = useStores();
  const { data } = useLoaded(() => inspectionStore.fetchInspection());
  return useMemo(() => (data?.userId ? [data] : undefined), [data]);
}
