import ArrowDownIcon from 'lucide-react-native/icons/chevron-down';
import ArrowUpIcon from 'lucide-react-native/icons/chevron-up';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { grayTextColor, normalColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';

interface ExceptionListHeaderProps {
  leftText: string;
  rightText: string;
  /** Whether the order has been reversed. */
  isOpen?: boolean;
  /** Reverses the order, where it can be. */
  onPress?: () => void;
}

export const ExceptionListHeader = ({ leftText, rightText, isOpen, onPress }: ExceptionListHeaderProps) => (
  <Row style={styles.row}>
    <Text style={styles.text}>{leftText}</Text>
    <TouchableOpacity
      style={styles.right}
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole={onPress ? 'button' : undefined}
      accessibilityState={onPress ? { selected: isOpen } : undefined}
    >
      <Text style={styles.text}>{rightText}</Text>
      {onPress && (
        <View>
          <ArrowUpIcon size={10} strokeWidth={4} color={isOpen ? pale : normalColor} />
          <ArrowDownIcon size={10} strokeWidth={4} color={isOpen ? normalColor : pale} style={styles.lower} />
        </View>
      )}
    </TouchableOpacity>
  </Row>
);

const pale = '#B6B6B6';

const styles = StyleSheet.create({
  row: { minHeight: touchSize, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 14 },
  text: { fontSize: 14, color: grayTextColor },
  right: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: 2 },
  lower: { marginTop: -3 },
});
