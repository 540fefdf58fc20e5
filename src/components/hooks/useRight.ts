import { useEffect } from 'react';
import { failureOf } from '~/framework/loading';
import { getHasPermission, isGranted } from '~/services/DataCenter/dataCenter';
import { useStores } from '~/stores/useStores';
import { useLoaded } from './useLoaded';
import { useObserved } from './useObserved';

const ASK_AGAIN_AFTER = 5000;

/**
 * Whether the service grants the person a right in a project, or in the current one; null asks about none. There is no
 * answer while it is being asked; a question that failed is asked again.
 */
export function useRight(code: string, projectId?: string | null): boolean | undefined {
  const stores = useStores();
  const current = useObserved(() => stores.projectId);
  const { data, loading, reload } = useLoaded(async () => {
    const asked = projectId === null ? undefined : projectId || (await stores.getProjectId());
    return isGranted(await getHasPermission({ code, projectId: asked }));
  }, [code, projectId === null ? null : projectId || current]);
  const failure = failureOf(loading);
  useEffect(() => {
    if (!failure) return;
    const timer = setTimeout(reload, ASK_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [failure, reload]);
  return data;
}
