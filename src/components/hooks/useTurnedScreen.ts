import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import Director, { Orientation } from 'react-native-orientation-director';
import { useScreenSize } from './useScreenSize';

/**
 * Turns the phone on its side for what needs the width, and back. Whichever way the screen is left, the phone is upright
 * again. What is drawn large is best left out while `isTurning`, or it would be laid out twice.
 */
export function useTurnedScreen() {
  const { width, height } = useScreenSize();
  const isPortrait = height >= width;
  const [isTurning, setTurning] = useState(false);

  const navigation = useContext(NavigationContext);
  const hasTurned = useRef(false);

  // Every other screen, also of the host, is for the phone as the host has it.
  useEffect(() => {
    const turnBack = () => {
      if (hasTurned.current) Director.resetSupportedInterfaceOrientations();
      hasTurned.current = false;
    };
    const stop = navigation?.addListener('blur', turnBack);
    return () => {
      stop?.();
      turnBack();
    };
  }, [navigation]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the screen has turned
  useEffect(() => setTurning(false), [isPortrait]);

  useEffect(() => {
    if (!isTurning) return;
    // One side, since an iPhone before iOS 16 can't be asked for either.
    const side = isPortrait ? Orientation.landscapeRight : Orientation.portrait;
    const turning = setTimeout(() => Director.lockTo(side), 100);
    // The content comes back even if the screen doesn't turn.
    const givingUp = setTimeout(() => setTurning(false), 1500);
    return () => {
      clearTimeout(turning);
      clearTimeout(givingUp);
    };
  }, [isTurning, isPortrait]);

  const turn = () => {
    hasTurned.current = true;
    setTurning(true);
  };
  return { isPortrait, isTurning, turn };
}
