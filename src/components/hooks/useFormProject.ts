import { use, useMemo, useState } from 'react';
import { useStores } from '~/stores/useStores';
import { isSameId } from '~/utils/ids';

export interface FormProject {
  projectId?: string;
  projectName?: string;
}

type Named = { projectId?: string | null; projectName?: string | null } | null | undefined;

/**
 * The project that a form is about, for all that it looks up, offers and sends: that of the first record which names
 * one, else the current one as the form opened. What becomes current meanwhile changes nothing. The screen is drawn
 * once the host has said which that is.
 */
export function useFormProject(...records: Named[]): FormProject {
  const root = useStores();
  // Only a form that opens waits: none that is open gives way while no project is current.
  const [isKnown] = useState(() => Boolean(root.projectId));
  if (!isKnown) use(root.whenProjectKnown);
  const [current] = useState(() => root.getProjectInfo());
  const all = [...records, current];
  const projectId = all.find((one) => one?.projectId)?.projectId;
  // A record may know its project by the id alone.
  const projectName = all.find((one) => one?.projectName && isSameId(one.projectId, projectId))?.projectName;
  return useMemo(
    () => ({ projectId: projectId ?? undefined, projectName: projectName ?? undefined }),
    [projectId, projectName],
  );
}
