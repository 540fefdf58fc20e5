import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { dangerColor } from '~/theme/colors';

interface ExceedQuantityCellProps {
  count?: number | string | null;
  /** Brings the unit, unless `unit` does. */
  record?: { unitName?: string | null; unit?: string | null } | null;
  unit?: string | null;
  /** Marks a negative count. */
  hasCheck?: boolean;
  /** How much more this is than was still to be bought. */
  differCount?: number | string | null;
}

/** A quantity in a table, with a note when it goes beyond what was asked for. */
export const ExceedQuantityCell = ({ count, record, unit, hasCheck, differCount }: ExceedQuantityCellProps) => (
  <View style={styles.cell}>
    <Text style={styles.quantity}>
      <Text style={hasCheck && Number(count) < 0 && styles.danger}>{count || count === 0 ? count : '- -'}</Text>
      <Text style={styles.unit}>{unit || record?.unitName || record?.unit}</Text>
    </Text>
    {differCount ? <Text style={[styles.note, styles.danger]}>{`超出待采${differCount}`}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  cell: { alignItems: 'flex-end' },
  quantity: { textAlign: 'right' },
  unit: { color: '#676B7C' },
  note: { fontSize: 11, textAlign: 'right' },
  danger: { color: dangerColor },
});
