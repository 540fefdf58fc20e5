import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** The phone's status bar as this screen wants it, while the screen is the one in front. */
export const FocusStatusBar = (props: StatusBarProps) =>
  useIsFocused() ? <StatusBar translucent={false} {...props} /> : null;
