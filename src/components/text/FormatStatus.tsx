import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { findLabel, type LabelOption, type LabelTable } from '~/utils/labels';
import { Badge } from './Badge';
import { Text, type TextProps } from './Text';

export interface FormatStatusProps extends Omit<TextProps, 'style'> {
  value?: unknown;
  /** The code to look up, if it isn't `value`. */
  type?: unknown;
  /** A label table or its name. */
  types?: readonly LabelOption[] | LabelTable;
  /** In place of the label's own colour. */
  color?: string;
  isBadge?: boolean;
  /** With small corners in place of round ends. */
  square?: boolean;
  /** As low as the text allows. */
  thin?: boolean;
  /** Of the badge, or of the text where there is none. */
  style?: StyleProp<ViewStyle & TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** The word and colour that a label table gives for a code. */
export function FormatStatus({
  value,
  type = value,
  types,
  color,
  isBadge,
  square,
  thin,
  style,
  textStyle,
  children,
  ...rest
}: FormatStatusProps) {
  const label: Partial<LabelOption> = findLabel(types, type) ?? {};
  const text = children || label.label;
  const textColor = color ?? label.color;
  const look = [styles.text, textColor ? { color: textColor } : null];
  if (!isBadge && !label.backgroundColor) {
    return (
      <Text {...rest} style={[look, style]}>
        {text}
      </Text>
    );
  }
  const isThin = isBadge && thin;
  return (
    <Badge
      style={[
        { backgroundColor: label.backgroundColor ?? faded(textColor) },
        square && styles.square,
        isThin && styles.thin,
        style,
      ]}
      textStyle={[look, isThin && styles.thinText, isBadge ? textStyle : (style as StyleProp<TextStyle>)]}
      textProps={rest}
    >
      {text}
    </Badge>
  );
}

/** A colour written in hex at a tenth of its strength. */
const faded = (color = '#999999') => (color.length === 4 ? `${color}2` : `${color.slice(0, 7)}1A`);

const styles = StyleSheet.create({
  text: { fontSize: 12 },
  square: { borderRadius: 3 },
  thin: { height: 20, paddingVertical: 0, paddingHorizontal: 1 },
  thinText: { paddingHorizontal: 0, lineHeight: 13 },
});
