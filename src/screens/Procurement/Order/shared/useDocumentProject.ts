import { type FormProject, useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';

/**
 * The project of a plan or order, as `useFormProject` finds it. A new document also gets the service's default values
 * for that project.
 */
export function useDocumentProject(isNew: boolean, ...sources: Parameters<typeof useFormProject>) {
  const { procurementPlanStore } = useStores();
  const project: FormProject = useFormProject(...sources);
  const { projectId } = project;
  const { data } = useLoaded(
    async () => (isNew && projectId ? procurementPlanStore.fetchDefaultInfo({ projectId }) : null),
    projectId,
  );
  return { project, defaultInfo: data };
}
