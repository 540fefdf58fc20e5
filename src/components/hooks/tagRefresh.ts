import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import type { RefreshTag } from '~/stores/TagStore';
import { useStores } from '~/stores/useStores';
import { useInFront } from './useInFront';
import { useShownAgain } from './useShownAgain';
import { useStable } from './useStable';

/**
 * Reloads a screen once `tag` has been marked: at once where it is in front, else when the person comes back to it. A
 * `frozen` screen, such as a hidden page of a tab view, does so once it is visible.
 */
export function useTagRefresh(tag: RefreshTag, refresh: () => void, frozen = false) {
  const { tagStore } = useStores();
  const isInFront = useInFront();
  const seen = useRef(tagStore.count(tag));
  const check = useStable(() => {
    if (frozen || !isInFront() || seen.current === tagStore.count(tag)) return;
    seen.current = tagStore.count(tag);
    refresh();
  });
  useShownAgain(check);
  useEffect(() => reaction(() => tagStore.count(tag), check), [tagStore, tag, check]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: as it becomes visible
  useEffect(check, [frozen]);
}
