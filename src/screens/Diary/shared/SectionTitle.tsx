import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { linkColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface SectionTitleProps {
  label?: string;
  /** False leaves out the blue bar before the label. */
  noLeftLine?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const SectionTitle = ({ label, noLeftLine = true, style }: SectionTitleProps) => (
  <Row style={[styles.title, style]}>
    {noLeftLine && <View style={styles.bar} />}
    <Text style={styles.label}>{label}</Text>
  </Row>
);

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: spaces.s },
  bar: { width: 4, height: 18, backgroundColor: linkColor },
  label: { fontSize: 18, fontWeight: 'bold', color: '#121212' },
});
