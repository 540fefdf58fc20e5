import { useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { closeScreen, holdWork, isFirstScreen, leaveGuards, leaveModule } from '~/navigation/navigate';
import { useRunning } from './useRunning';
import { useShownAgain } from './useShownAgain';
import { useStable } from './useStable';

/**
 * Asks before the person leaves the screen: by the header's arrow, Android's back key or the iPhone's swipe.
 * `ask` hands back a `confirm()`, or nothing when there is nothing to lose. Closing from code asks nothing, nor does a
 * screen that `useSaving` has just saved. `mayHoldWork` is for a screen that often has nothing of the person's.
 */
export function useLeaveGuard(
  ask: () => Promise<unknown> | false | undefined,
  { mayHoldWork = () => true, onSaved }: { mayHoldWork?: () => boolean; onSaved?: () => void } = {},
) {
  const navigation = useNavigation<StackNavigationProp<Record<string, undefined>>>();
  const { key } = useRoute();
  const [, run] = useRunning();
  const isSaved = useRef(false);
  const isThere = useStable(() => !isSaved.current && mayHoldWork()) as () => boolean;
  const settle = useStable((saved: boolean) => {
    isSaved.current = saved;
    if (saved) onSaved?.();
  });
  useShownAgain(() => settle(false));
  const guard = useStable((leave: () => void) => {
    run(async () => {
      if (!isSaved.current) await ask();
      leave();
    });
  });

  useEffect(() => {
    leaveGuards.set(key, guard);
    const drop = holdWork({ screen: key, isThere, settle });
    const stopGuarding = navigation.addListener('beforeRemove', (event) => {
      const { type, source } = event.data.action;
      if (type !== 'GO_BACK' && !(type === 'POP' && source === key)) return;
      event.preventDefault();
      guard(() => closeScreen(key));
    });
    // On the first screen the key would go past the navigator, to the host.
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!navigation.isFocused() || !isFirstScreen(navigation)) return false;
      leaveModule();
      return true;
    });
    return () => {
      leaveGuards.delete(key);
      drop();
      stopGuarding();
      backKey.remove();
    };
  }, [navigation, key, guard, isThere, settle]);
}
