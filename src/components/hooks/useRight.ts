import { useEffect } from 'react';
import { failureOf } from '~/framework/loading';
import { getHasPermission, isGranted } from '~/services/dataCenter';
import { useStores } from '~/stores/useStores';
import { useLoaded } from './useLoaded';
import { useObserved } from './useObserved';

const ASK_AGAIN_AFTER = 5000;

/**
 * Whether the service grants the person a right in a project, or in the current one. There is no answer while it is being
 * asked; a question that failed is asked again.
 */
export function useRight(code: string, projectId?: string): boolean | undefined {
  const stores = useStores();
  const current = useObserved(() => stores.projectId);
  const { data, loading, reload } = useLoaded(
    async () => isGranted(await getHasPermission({ code, projectId: projectId || (await stores.getProjectId()) })),
    [code, projectId || current],
  );
  const failure = failureOf(loading);
  useEffect(() => {
    if (!failure) return;
    const timer = setTimeout(reload, ASK_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [failure, reload]);
  return data;
}
