import { useRef, useState } from 'react';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import type { TailingItem } from '~/services/Tailings/tailing';
import type { TailingListKind } from '~/stores/Tailings/TailingStore';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';

/**
 * A list for one screen and one like it for its search. Whenever the person comes back, the rows tell what was written
 * meanwhile, wherever that was. `refresh` is for those who know of a change earlier.
 */
export function useTailingList<Row = TailingItem>(kind: TailingListKind) {
  const { tailingStore } = useStores();
  const [lists] = useState(() => ({
    list: tailingStore.getPageStore<Row>(kind),
    searched: tailingStore.getPageStore<Row>(kind),
  }));
  const { list } = lists;
  const known = useRef(tailingStore.changes);

  const refresh = useStable(() => {
    known.current = tailingStore.changes;
    quietly(list.refreshList());
  });

  useShownAgain(() => {
    if (known.current !== tailingStore.changes) refresh();
  });

  return { ...lists, refresh };
}
