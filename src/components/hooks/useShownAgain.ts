import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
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
  const showing = useContext(NavigationContainerRefContext);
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
      onShowingClosed((closed) => {
        // What the closing one asked now would answer into the stores of the one below.
        if (closed !== showing && isInFront()) tell();
      }),
    ];
    return () => {
      for (const end of stop) end?.();
    };
  }, [navigation, showing, isInFront, tell]);
}
