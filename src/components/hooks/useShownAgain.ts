import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStable } from './useStable';

/** Calls back whenever the person returns to this screen or tab, but not when it is first shown. */
export function useShownAgain(onShown: () => unknown) {
  const navigation = useNavigation();
  const tell = useStable(onShown);

  useEffect(() => {
    let wasLeft = false;
    const stopLeaving = navigation.addListener('blur', () => {
      wasLeft = true;
    });
    const stopReturning = navigation.addListener('focus', () => {
      if (wasLeft) tell();
    });
    return () => {
      stopLeaving();
      stopReturning();
    };
  }, [navigation, tell]);
}
