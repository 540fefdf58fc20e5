import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brightBlueColor, placeholderTextColor } from '~/theme/colors';
import { Text } from '../text/Text';
import { Row } from './Row';

interface AccentSectionHeaderProps {
  label?: string;
  isBottomBorder?: boolean;
  /** Stands at the right end. */
  right?: ReactNode;
}

/** The heading of a section, with a blue bar before it. */
export const AccentSectionHeader = ({ label, isBottomBorder = true, right }: AccentSectionHeaderProps) => (
  <Row style={[styles.header, isBottomBorder && styles.border]}>
    <Row style={styles.heading}>
      <View style={styles.bar} />
      <Text style={styles.label} accessibilityRole="header">
        {label}
      </Text>
    </Row>
    {right}
  </Row>
);

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingTop: 12,
    paddingBottom: 8,
  },
  border: { borderBottomWidth: 1, borderBottomColor: placeholderTextColor },
  heading: { flexShrink: 1, alignItems: 'center' },
  bar: { width: 4, height: 16, backgroundColor: brightBlueColor },
  label: { flexShrink: 1, marginLeft: 8, fontSize: 16, fontWeight: '600' },
});
