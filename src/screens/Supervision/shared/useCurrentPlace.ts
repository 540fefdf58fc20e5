import { use, useState } from 'react';
import { useObserved } from '~/components/hooks/useObserved';
import { useStores } from '~/stores/useStores';

/** Names the current company and project, once the host has said which they are: what is loaded of them isn't another's. */
export function useCurrentPlace() {
  const root = useStores();
  const place = useObserved(() => `${root.companyId ?? ''} ${root.projectId ?? ''}`);
  const [isKnown] = useState(() => Boolean(root.projectId));
  if (!isKnown) use(root.whenProjectKnown);
  return place;
}
