import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

/** Closes exactly this search screen, once, whatever was opened since. */
export function useSearchScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();

  const isOpen = useCallback(
    () => navigation.getState()?.routes.some((route) => route.key === key) ?? false,
    [navigation, key],
  );
  const close = useCallback(() => {
    if (isOpen()) navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
  }, [navigation, key, isOpen]);
  return { isOpen, close };
}
