import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { findLabel, type LabelOption, type LabelTable } from '~/utils/labels';
import { FormatStatus } from './FormatStatus';
import { Text, type TextProps } from './Text';

interface FormatValueProps extends Omit<TextProps, 'style'> {
  value?: unknown;
  /** A label table or its name. */
  values?: readonly LabelOption[] | LabelTable;
  type?: 'tag' | 'badge';
  color?: string;
  /** Of the tag or badge. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The word that a label table gives for a code, plain or on a coloured ground. */
export function FormatValue({ value, values, type, color, style, children, ...rest }: FormatValueProps) {
  if (type === 'badge') {
    return (
      <FormatStatus {...rest} value={value} types={values} color={color} isBadge style={style}>
        {children}
      </FormatStatus>
    );
  }
  const label = findLabel(values, value);
  const text = children || label?.label;
  if (type !== 'tag') return <Text {...rest}>{text}</Text>;
  return (
    <View style={[styles.tag, { backgroundColor: color ?? label?.tagColor ?? label?.color ?? '#aaa' }, style]}>
      <Text {...rest} style={styles.tagText}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start', borderRadius: 3, paddingHorizontal: 5, paddingVertical: 3 },
  tagText: { color: whiteColor, fontSize: 12 },
});
