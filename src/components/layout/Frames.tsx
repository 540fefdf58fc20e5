import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const frameColor = '#666666FF';

interface FrameProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Holds a table whose header draws the line above it. */
export const TableBox = ({ children, style }: FrameProps) => <View style={[styles.table, style]}>{children}</View>;

export const BorderedFrame = ({ children, style }: FrameProps) => (
  <View style={[styles.bordered, style]}>{children}</View>
);

const sides = {
  left: ['borderLeftWidth'],
  top: ['borderTopWidth'],
  right: ['borderRightWidth'],
  bottom: ['borderBottomWidth'],
  rightBottom: ['borderRightWidth', 'borderBottomWidth'],
  leftTop: ['borderLeftWidth', 'borderTopWidth'],
} as const;

type Side = keyof typeof sides;

/** One cell of a grid: the first side named is drawn, in the border colour and width of `style`. */
export function SideBorderFrame({ children, style, ...flags }: FrameProps & Partial<Record<Side, boolean>>) {
  const { borderColor = frameColor, borderWidth = 1, ...rest } = StyleSheet.flatten(style) ?? {};
  const side = (Object.keys(sides) as Side[]).find((name) => flags[name]);
  const border = side && Object.fromEntries(sides[side].map((width) => [width, borderWidth]));
  return <View style={[{ borderColor }, border, rest]}>{children}</View>;
}

/** To spread into a style: children from left to right, centred vertically. */
export const horizontalContainer = { flexDirection: 'row', alignItems: 'center' } as const satisfies ViewStyle;

const styles = StyleSheet.create({
  table: {
    marginHorizontal: 6,
    backgroundColor: '#fff',
    borderWidth: 0.5,
    borderTopWidth: 0,
    borderColor: frameColor,
  },
  bordered: { borderWidth: 1, borderColor: frameColor },
});
