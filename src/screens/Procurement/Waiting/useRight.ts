import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';

/** The service's answer about a right in a project, or in the current one; none while it is asked or has failed. */
export function useRight(code: string, projectId?: string) {
  const stores = useStores();
  return useLoaded(
    async () => stores.procurement.fetchHasPermission({ code, projectId: projectId || (await stores.getProjectId()) }),
    [code, projectId],
  ).data;
}

export const isGranted = (answer?: { hasPermission?: unknown }) => String(answer?.hasPermission) === 'true';
