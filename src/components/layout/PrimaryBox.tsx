import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { primaryColor, whiteColor } from '~/theme/colors';

interface PrimaryBoxProps {
  boxStyle?: StyleProp<ViewStyle>;
  childrenStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Frames a screen's white body on the primary colour, for rounded corners below a blue header. */
export const PrimaryBox = ({ boxStyle, childrenStyle, children }: PrimaryBoxProps) => (
  <View style={[styles.box, boxStyle]}>
    <View style={[styles.body, childrenStyle]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: primaryColor },
  body: { flex: 1, backgroundColor: whiteColor, overflow: 'hidden' },
});
