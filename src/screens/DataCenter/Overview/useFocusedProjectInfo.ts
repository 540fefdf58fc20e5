import { useState } from 'react';
import type { ProjectOption } from '~/services/Workbench/home';
import { useStores } from '~/stores/useStores';

/**
 * The project that the tab shows: the data centre's own to begin with, as soon as that is known, and then whatever is
 * chosen here. Only another company takes it away. For observers.
 */
export function useFocusedProjectInfo() {
  const { mainStore } = useStores();
  const { companyId } = mainStore.companyInfo;
  const offered = mainStore.permissionProjectInfo as ProjectOption;
  const [own, setOwn] = useState<{ companyId?: string; project?: ProjectOption }>({});
  const isOwn = own.companyId === companyId;
  if (offered.id && !(isOwn && own.project)) setOwn({ companyId, project: { ...offered } });

  return {
    projectInfo: isOwn ? own.project : undefined,
    setProjectInfo: (project: ProjectOption) => setOwn({ companyId, project }),
  };
}
