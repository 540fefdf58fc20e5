import { useNavigation } from '@react-navigation/native';
import { onBack } from '~/navigation/navigate';

/** The way back from a tab leaves all tabs: its own navigation knows only those. */
export function useFrameBack() {
  const stack = useNavigation().getParent();
  return () => stack && onBack(stack);
}
