import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { liesBelowAnother } from '~/navigation/navigate';
import { useStable } from './useStable';

/** Tells whether the person is at this screen now. What lies outside of screens is always in front. */
export function useInFront() {
  const screen = useContext(NavigationContext);
  const showing = useContext(NavigationContainerRefContext);
  return useStable(() => (screen?.isFocused() ?? true) && !liesBelowAnother(showing)) as () => boolean;
}
