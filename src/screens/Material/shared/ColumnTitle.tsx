import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { dangerColor } from '~/theme/colors';

interface ColumnTitleProps {
  title?: string;
  required?: boolean;
  style?: StyleProp<TextStyle>;
  /** Between title and star. */
  children?: ReactNode;
}

/** The heading of a column that is filled in. */
export const ColumnTitle = ({ title, required, style, children }: ColumnTitleProps) => (
  <Text style={[styles.title, style]}>
    {title}
    {children}
    {required && <Text style={styles.star}>*</Text>}
  </Text>
);

const styles = StyleSheet.create({
  title: { fontSize: 14, fontWeight: '500' },
  star: { fontSize: 14, color: dangerColor },
});
