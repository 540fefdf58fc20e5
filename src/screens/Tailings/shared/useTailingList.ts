import { useRef, useState } from 'react';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import type { TailingItem } from '~/services/Tailings/tailing';
import type { TailingListKind } from '~/stores/Tailings/TailingStore';
import { useStores } from '~/stores/useStores';
import { isSameId } from '~/utils/ids';
import { quietly } from '~/utils/quietly';

/**
 * A list for one screen and one like it for its search. Whenever the person comes back, the rows tell what was written
 * meanwhile, wherever that was. `refresh` is for those who know of a change earlier.
 */
export function useTailingList<Row = TailingItem>(kind: TailingListKind) {
  const root = useStores();
  const { tailingStore } = root;
  const [lists] = useState(() => ({
    list: tailingStore.getPageStore<Row>(kind),
    searched: tailingStore.getPageStore<Row>(kind),
  }));
  const { list } = lists;
  const known = useRef({ changes: tailingStore.changes, projectId: root.projectId });
  // The host may say only now which project that is.
  known.current.projectId ||= root.projectId;

  const refresh = useStable(() => {
    const { projectId } = known.current;
    known.current = { changes: tailingStore.changes, projectId: root.projectId };
    // Another project's rows must not be seen, or picked, while these load.
    const isOther = projectId && !isSameId(projectId, root.projectId);
    quietly(isOther ? list.initList(list.params) : list.refreshList());
  });

  useShownAgain(() => {
    const { changes, projectId } = known.current;
    if (changes !== tailingStore.changes || (projectId && !isSameId(projectId, root.projectId))) refresh();
  });

  return { ...lists, refresh };
}
