import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { dangerColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';

interface CountLineProps {
  lead?: string;
  total?: number | null;
  open?: number | null;
  style?: StyleProp<TextStyle>;
}

/** How many orders there are, and how many of them are still open. */
export const CountLine = ({ lead = '共计', total, open, style }: CountLineProps) => (
  <Text style={[styles.line, style]}>
    {`${lead}${total ?? '-'}张，`}
    {open === 0 ? '已全部整改' : '其中'}
    {open === 0 ? null : <Text style={[styles.line, styles.open]}>{`未整改${open ?? '-'}张`}</Text>}
  </Text>
);

const styles = StyleSheet.create({
  line: { fontSize: fontSizes.note, lineHeight: 20 },
  open: { color: dangerColor },
});
