import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';

interface InProject {
  projectId?: string | null;
  projectName?: string | null;
}

/**
 * The project of a plan or order: the first source that names one, else the current one. A new document also
 * gets the service's default values for that project. For observers only.
 */
export function useDocumentProject(isNew: boolean, ...sources: (InProject | null | undefined)[]) {
  const stores = useStores();
  const source = sources.find((one) => one?.projectId) ?? stores.getProjectInfo();
  const projectId = source.projectId ?? undefined;
  const { data } = useLoaded(
    async () => (isNew && projectId ? stores.procurementPlanStore.fetchDefaultInfo({ projectId }) : null),
    projectId,
  );
  return { project: { projectId, projectName: source.projectName ?? undefined }, defaultInfo: data };
}
