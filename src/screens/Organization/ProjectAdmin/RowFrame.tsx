import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

interface RowFrameProps {
  style: StyleProp<ViewStyle>;
  onPress?: () => void;
  children: ReactNode;
}

/** A row that is one button when there is something to open, and holds its own controls otherwise. */
export const RowFrame = ({ onPress, ...row }: RowFrameProps) =>
  onPress ? <TouchableOpacity {...row} onPress={onPress} accessibilityRole="button" /> : <View {...row} />;
