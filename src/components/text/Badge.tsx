import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { badgeTheme, themeVariables } from '~/theme/variables';
import { Text, type TextProps } from './Text';

type Look = 'primary' | 'warning' | 'info' | 'success' | 'danger';

interface BadgeProps extends Partial<Record<Look, boolean>> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Further properties of the text. */
  textProps?: TextProps;
}

/** A short text on a coloured ground with round ends. */
export const Badge = ({
  primary,
  warning,
  info,
  success,
  danger,
  children,
  style,
  textStyle,
  textProps,
}: BadgeProps) => (
  <View
    style={[
      styles.badge,
      primary && styles.primary,
      warning && styles.warning,
      info && styles.info,
      success && styles.success,
      danger && styles.danger,
      style,
    ]}
  >
    <Text {...textProps} style={[styles.text, textStyle]}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create(badgeTheme(themeVariables));
