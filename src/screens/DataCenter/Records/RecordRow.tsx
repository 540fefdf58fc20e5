/*
 * Draws one line of a record, with the label on the left and the value on the right, and supplies
 * the format for amounts that goes with it.
 */
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';

type Figure = number | string | null | undefined;

export const amountText = (amount: Figure) => formatNumber(amount, '0,0.00', '--');

interface RecordRowProps {
  label: string;
  /**
   * Any falsy value reads "--", and that includes the number 0. Sums therefore go through
   * amountText first, which turns 0 into the text "0.00".
   */
  value: Figure;
  valueStyle?: StyleProp<TextStyle>;
  /**
   * Leaving this out disables the touch and drops the link role, so the row is plain text to a
   * screen reader.
   */
  onPress?: () => void;
}

/** A label and what the record says; nothing reads "--". */
export const RecordRow = ({ label, value, valueStyle, onPress }: RecordRowProps) => (
  <TouchableOpacity style={styles.row} disabled={!onPress} onPress={onPress} accessibilityRole={onPress && 'link'}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, valueStyle]} numberOfLines={2}>
      {value || '--'}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  label: { color: grayTextColor },
  value: { flex: 1, textAlign: 'right' },
});
