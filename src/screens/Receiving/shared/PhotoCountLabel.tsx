import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { dangerColor, primaryColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';

interface PhotoCountLabelProps {
  title?: string;
  count: number;
  isRequired?: boolean;
  style?: StyleProp<TextStyle>;
}

export const PhotoCountLabel = ({ title, count, isRequired, style }: PhotoCountLabelProps) => (
  <Text style={[styles.label, style]}>
    {isRequired && <Text style={styles.required}>*</Text>}
    {title}( <Text style={styles.count}>{count}</Text> )
  </Text>
);

const styles = StyleSheet.create({
  label: { fontSize: fontSizes.body },
  required: { fontSize: fontSizes.body, color: dangerColor },
  count: { fontSize: fontSizes.body, fontWeight: 'bold', color: primaryColor },
});
