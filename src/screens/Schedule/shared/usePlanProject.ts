import { useEffect } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenNavigation } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { isSameId } from '~/utils/ids';

interface Named {
  projectId?: string;
  projectName?: string;
}

/** The project of a plan's screen, whose name goes into the header. */
export function usePlanProject(params: Named, navigation: ScreenNavigation<Named>): Named {
  const root = useStores();
  const project = useFormProject(params);
  const current = isSameId(project.projectId, root.projectId) ? root.projectName : undefined;
  const projectName = project.projectName ?? current;
  const isShown = Boolean(params.projectName);
  useEffect(() => {
    if (!isShown && projectName) navigation.setParams({ projectName });
  }, [isShown, projectName, navigation]);
  return { projectId: project.projectId, projectName };
}
