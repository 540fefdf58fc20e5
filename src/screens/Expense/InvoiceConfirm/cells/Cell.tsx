import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { normalColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

export const rule = { width: 0.5, color: normalColor };

export interface CellProps {
  title: string;
  /** Without it the value is only shown. */
  edit?: boolean;
}

/** A row of the printed invoice: its title, and the lines of its value. */
export const Cell = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.title}>
      <Text style={styles.text}>{title}</Text>
    </View>
    <View style={styles.value}>{children}</View>
  </View>
);

interface CellLineProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const CellLine = ({ onPress, style, children }: CellLineProps) =>
  onPress ? (
    <TouchableOpacity style={[styles.line, style]} onPress={() => onPress()} accessibilityRole="button">
      {children}
    </TouchableOpacity>
  ) : (
    <View style={[styles.line, style]}>{children}</View>
  );

interface CellTextProps {
  value?: string | number | null;
  placeholder?: string;
  color?: string;
  numberOfLines?: number;
}

export function CellText({ value, placeholder, color = normalColor, numberOfLines }: CellTextProps) {
  const text = String(value ?? '');
  return (
    <Text
      numberOfLines={numberOfLines}
      style={[styles.text, styles.fill, { color: text ? color : placeholderTextColor }]}
    >
      {text || placeholder}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: rule.width, borderColor: rule.color },
  title: {
    width: 95,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: rule.width,
    borderColor: rule.color,
  },
  value: { flex: 1, justifyContent: 'center' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.xs,
  },
  text: { fontSize: fontSizes.body },
  fill: { flex: 1 },
});
