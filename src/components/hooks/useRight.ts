import { useEffect, useRef } from 'react';
import { failureOf } from '~/framework/loading';
import { getHasPermission, isGranted } from '~/services/Organization/permission';
import { useStores } from '~/stores/useStores';
import { type Loaded, useLoaded } from './useLoaded';
import { useObserved } from './useObserved';

const ASK_AGAIN_AFTER = 5000;

/**
 * Whether the service grants the person a right in a project, or in the current one; null asks about none. There is no
 * answer while it is being asked; a question that failed is asked again.
 */
export const useRight = (code: string, projectId?: string | null) => useRightLoad(code, projectId).data;

/** `useRight` for a screen that asks anew when the person does. */
export function useRightLoad(code: string, projectId?: string | null): Loaded<boolean> {
  const stores = useStores();
  const isTold = useRef(false);
  const current = useObserved(() => stores.projectId);
  const load = useLoaded(async () => {
    const asked = projectId === null ? undefined : projectId || (await stores.getProjectId());
    // The person hears of a failure once, however often it is asked again.
    const isSilent = isTold.current;
    isTold.current = true;
    const answer = await getHasPermission({ code, projectId: asked }, { isSilent });
    isTold.current = false;
    return Boolean(isGranted(answer));
  }, [code, projectId === null ? null : projectId || current]);
  const { loading, reload } = load;
  const failure = failureOf(loading);
  useEffect(() => {
    if (!failure) return;
    const timer = setTimeout(reload, ASK_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [failure, reload]);
  return load;
}
