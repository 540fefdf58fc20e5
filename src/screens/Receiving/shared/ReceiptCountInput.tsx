import { StyleSheet, View } from 'react-native';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import type { MaterialRow } from '~/services/Material/material';
import { spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { CountUnit } from './CountUnit';

interface ReceiptCountInputProps<Material> {
  data: Material;
  /** More is received than is due. */
  isRed?: boolean;
  /** Gets the row with the quantity as it was typed. */
  onChange?: (row: Material) => void;
  onAlert?: () => void;
}

/** How much of a material is received, typed into the cell of a table. */
export const ReceiptCountInput = <Material extends MaterialRow>({
  data,
  isRed,
  onChange,
  onAlert,
}: ReceiptCountInputProps<Material>) => (
  <View style={styles.cell}>
    <StockQuantityInput
      value={data.receiptCount}
      onChange={(text) => onChange?.({ ...data, receiptCount: clearNoNumDot(text) })}
      isRed={isRed}
      keyboardType="numeric"
      accessibilityLabel={`${data.materialName ?? ''}收料数量`}
      inputViewStyle={styles.input}
    />
    <CountUnit unit={data.unit || data.unitName} isRed={isRed} onAlert={onAlert} />
  </View>
);

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', gap: spaces.xs },
  input: { minHeight: touchSize },
});
