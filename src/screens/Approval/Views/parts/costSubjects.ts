import { useLoaded } from '~/components/hooks/useLoaded';
import type { CostSubject } from '~/services/Expense/invoice';
import { useStores } from '~/stores/useStores';
import { getParentTree } from '~/utils/tree';
import { type List, listOf, type Scalar, textOf } from './values';

/** The names from the top down to the subject; empty for one that the tree lacks. */
export const findSubjectPath = (tree: List<CostSubject>, id: Scalar) =>
  id == null ? '' : textOf(getParentTree(id as string, listOf(tree)).map((subject) => subject.name));

/** A project's cost subjects: none until they have come. */
export function useCostSubjects(projectId: string | null | undefined) {
  const { approvalStore } = useStores();
  const { data, loading, reload } = useLoaded(
    async () => (projectId ? approvalStore.invoiceCatagerySubject({ projectId, type: 1 }) : null),
    projectId,
  );
  return { tree: data?.children, loading, reload };
}
