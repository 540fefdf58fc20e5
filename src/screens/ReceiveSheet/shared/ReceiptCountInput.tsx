import { StyleSheet, View } from 'react-native';
import { AlertMark } from '../../../components/controls/AlertMark';
import { StockQuantityInput } from '../../../components/controls/StockQuantityInput';
import { Row } from '../../../components/layout/Row';
import { Text } from '../../../components/text/Text';
import type { MaterialRow } from '../../../services/material';
import { spaces } from '../../../theme/sizes';

interface ReceiptCountInputProps<Material> {
  data: Material;
  /** More is received than is due. */
  isRed?: boolean;
  /** Gets the row with the text as it was typed. */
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
      onChange={(receiptCount) => onChange?.({ ...data, receiptCount })}
      isRed={isRed}
      keyboardType="numeric"
      accessibilityLabel={`${data.materialName ?? ''}收料数量`}
      inputViewStyle={styles.input}
    />
    <Row style={styles.below}>
      {isRed && <AlertMark onPress={() => onAlert?.()} />}
      <Text note style={styles.unit}>
        {data.unit || data.unitName}
      </Text>
    </Row>
  </View>
);

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', gap: spaces.xs },
  input: { minHeight: 32 },
  below: { alignItems: 'center', minHeight: 18 },
  unit: { flex: 1, textAlign: 'right' },
});
