import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface PurchaseCountCellProps {
  count?: number | string | null;
  unit?: string | null;
  /** Gives the unit where `unit` doesn't. */
  record?: { unitName?: string | null; unit?: string | null };
  isInquired?: unknown;
  /** Shows a link to the records behind the quantity. */
  onPress?: () => void;
}

export const PurchaseCountCell = ({ count, unit, record, isInquired, onPress }: PurchaseCountCellProps) => (
  <View style={styles.cell}>
    {isInquired === 1 && <Text style={styles.badge}>已询价</Text>}
    <Text style={styles.count}>{`${count ?? '-'} ${unit || record?.unitName || record?.unit || ''}`}</Text>
    {onPress && <CellLink text="查看明细" onPress={onPress} />}
  </View>
);

export const CellLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity onPress={() => onPress()} hitSlop={12} accessibilityRole="button">
    <Text style={styles.link}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', alignItems: 'center', gap: 2 },
  count: { fontSize: 14, textAlign: 'center' },
  link: { fontSize: fontSizes.note, color: primaryColor },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: spaces.xs,
    fontSize: 10,
    color: whiteColor,
    backgroundColor: primaryColor,
  },
});
