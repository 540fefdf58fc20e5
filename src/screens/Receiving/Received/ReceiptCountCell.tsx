import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { CountUnit } from '~/screens/Receiving/shared/CountUnit';
import type { MaterialRow } from '~/services/Material/material';
import { dangerColor } from '~/theme/colors';
import { DINProMediumFont, fontSizes } from '~/theme/sizes';
import { isEmpty } from '~/utils/objects';

interface ReceiptCountCellProps {
  count?: number | string | null;
  /** Brings the unit, unless `unit` does. */
  record?: Pick<MaterialRow, 'unit' | 'unitName'>;
  unit?: string | null;
  /** More was received than was due. */
  isRed?: boolean;
  onAlert?: () => void;
}

export const ReceiptCountCell = ({ count, record, unit, isRed, onAlert }: ReceiptCountCellProps) => (
  <View style={styles.cell}>
    <Text style={[styles.count, isRed && styles.red]} numberOfLines={1} adjustsFontSizeToFit>
      {isEmpty(count) ? '--' : count}
    </Text>
    <CountUnit unit={unit || record?.unitName || record?.unit} isRed={isRed} onAlert={onAlert} />
  </View>
);

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch' },
  count: { textAlign: 'right', fontSize: fontSizes.title, fontFamily: DINProMediumFont },
  red: { color: dangerColor },
});
