import { useState } from 'react';
import { useStores } from '~/stores/useStores';
import { isSameId } from '~/utils/ids';
import { useFormProject } from './useFormProject';
import { useShownAgain } from './useShownAgain';

/**
 * The current project, for a list that comes all at once and follows it. While another showing lies above, the list
 * stays with the one that it had.
 */
export function useProjectInFront() {
  const root = useStores();
  const [projectId, setProjectId] = useState(useFormProject().projectId);
  useShownAgain(() => setProjectId((before) => (isSameId(before, root.projectId) ? before : root.projectId)));
  return projectId;
}
