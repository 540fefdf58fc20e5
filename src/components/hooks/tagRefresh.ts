import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { RefreshTag } from '~/stores/TagStore';
import { useStores } from '~/stores/useStores';

/**
 * Reloads a screen when the person comes back to it and `tag` was marked meanwhile. A `frozen` screen,
 * such as a hidden page of a tab view, does so once it is visible.
 */
export function useTagRefresh(tag: RefreshTag, refresh: () => void, frozen = false) {
  const { tagStore } = useStores();
  const navigation = useNavigation();
  const needRefresh = useRef(false);
  const latest = useRef({ refresh, frozen });
  latest.current = { refresh, frozen };

  const check = useRef(() => {
    if (!needRefresh.current || latest.current.frozen || !navigation.isFocused()) return;
    needRefresh.current = false;
    const marked = tagStore.getTag(tag);
    tagStore.reset(tag);
    if (marked) latest.current.refresh();
  });

  useEffect(() => {
    tagStore.reset(tag);
    const unsubscribe = [
      navigation.addListener('focus', () => check.current()),
      navigation.addListener('blur', () => {
        needRefresh.current = true;
      }),
    ];
    return () => {
      for (const stop of unsubscribe) stop();
      tagStore.reset(tag);
    };
  }, [navigation, tagStore, tag]);

  useEffect(() => {
    if (!frozen) check.current();
  }, [frozen]);
}
