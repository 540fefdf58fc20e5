import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { onShowingClosed } from '~/navigation/navigate';
import { useInFront } from './useInFront';
import { useStable } from './useStable';

/**
 * Calls back whenever the person returns to this screen or tab, also from another showing of the module, but not when
 * it is first shown.
 */
export function useShownAgain(onShown: () => unknown) {
  const navigation = useContext(NavigationContext);
  const isInFront = useInFront();
  const tell = useStable(onShown);

  useEffect(() => {
    let wasLeft = false;
    const stop = [
      navigation?.addListener('blur', () => {
        wasLeft = true;
      }),
      navigation?.addListener('focus', () => {
        if (wasLeft) tell();
      }),
      onShowingClosed(() => {
        if (isInFront()) tell();
      }),
    ];
    return () => {
      for (const end of stop) end?.();
    };
  }, [navigation, isInFront, tell]);
}
