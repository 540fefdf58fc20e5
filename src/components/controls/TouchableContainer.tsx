import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

interface TouchableContainerProps {
  onPress?: () => void;
  touchStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Makes whatever lies in it one thing to tap. */
export const TouchableContainer = ({ onPress, touchStyles, children }: TouchableContainerProps) => (
  <TouchableOpacity activeOpacity={0.6} style={touchStyles} onPress={() => onPress?.()} accessibilityRole="button">
    {children}
  </TouchableOpacity>
);
