import { useWindowDimensions } from 'react-native';

/** The size of the screen, also after it was turned. */
export function useScreenSize() {
  const { width, height } = useWindowDimensions();
  return { width, height };
}
