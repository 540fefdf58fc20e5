import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';

export const RoundedCard = ({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({ card: { borderRadius: 8, backgroundColor: whiteColor } });
