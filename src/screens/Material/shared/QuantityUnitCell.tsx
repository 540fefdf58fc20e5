import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { grayTextColor } from '~/theme/colors';
import { isEmpty } from '~/utils/objects';

interface QuantityUnitCellProps {
  count?: number | string | null;
  /** Brings the unit, unless `unit` does. */
  record?: Pick<MaterialRow, 'unit' | 'unitName'> | null;
  unit?: string | null;
  isRed?: boolean;
  onAlert?: () => void;
}

/** A quantity with its unit, marked when something is wrong with it. */
export function QuantityUnitCell({ count, record, unit, isRed, onAlert }: QuantityUnitCellProps) {
  const Box = onAlert ? TouchableOpacity : View;
  return (
    <Box style={styles.cell} {...(onAlert && { onPress: () => onAlert(), hitSlop: 12, accessibilityRole: 'button' })}>
      {isRed && <CircleAlert size={14} color={red} accessibilityLabel="数量异常" />}
      <Text style={[styles.count, isRed && styles.red]} numberOfLines={1} adjustsFontSizeToFit>
        {isEmpty(count) ? '--' : count}
      </Text>
      <Text style={styles.unit}>/{unit || record?.unitName || record?.unit}</Text>
    </Box>
  );
}

const red = '#E80000';

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center', justifyContent: 'flex-end' },
  count: { flexShrink: 1, marginLeft: 2, fontSize: 14, textAlign: 'right' },
  red: { color: red },
  unit: { fontSize: 14, color: grayTextColor },
});
