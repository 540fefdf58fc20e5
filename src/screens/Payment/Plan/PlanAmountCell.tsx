import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { PaymentPlanItem } from '~/services/Payment/paymentPlan';
import { amountColor, excessColor, whiteColor } from '~/theme/colors';
import { DINProMediumFont, spaces } from '~/theme/sizes';
import type { PlanEdits } from './PlanEdits';
import { isOn, typedAmount } from './rules';
import { exceeds, money } from './shared/figures';

interface PlanAmountCellProps {
  data: PaymentPlanItem;
  /** Of the plan. */
  isEditable: boolean;
  edits?: PlanEdits;
  canEdit?: boolean;
}

/** What is planned for a supplier; red when that is more than it is owed. */
export const PlanAmountCell = observer(function PlanAmountCell({
  data,
  isEditable,
  edits,
  canEdit,
}: PlanAmountCellProps) {
  const amount = edits ? edits.textOf(data) : data.planAmount;
  const look = [styles.amount, exceeds(amount, data.contractBalanceAmount) && styles.excess];
  if (canEdit) {
    // No amount is written as an empty input, never as a 0 alone; "0." is on the way to one.
    const type = (text: string) => {
      const next = typedAmount(text);
      if (next === undefined) return;
      if (!/^0+$/.test(next)) edits?.type(data, next);
      // Whoever deletes "0.5" comes past it.
      else if (amount === '0.') edits?.type(data, '');
    };
    return (
      <StockQuantityInput
        value={amount}
        onChange={type}
        keyboardType="decimal-pad"
        maxLength={15}
        accessibilityLabel={`${data.supplierName ?? ''}排款金额`}
        style={look}
        itemStyle={styles.input}
      />
    );
  }
  return (
    <Row style={styles.cell}>
      {isEditable && isOn(data.isUpdate) && <Text style={styles.tag}>有更新</Text>}
      <Text style={[look, styles.fill]}>{money(amount)}</Text>
    </Row>
  );
});

const styles = StyleSheet.create({
  cell: { flexWrap: 'wrap', alignItems: 'center' },
  amount: { fontSize: 14, fontFamily: DINProMediumFont, textAlign: 'right', color: amountColor },
  fill: { flexGrow: 1 },
  excess: { color: excessColor },
  input: { borderRadius: 4 },
  tag: {
    paddingHorizontal: spaces.xs / 2,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    color: whiteColor,
    backgroundColor: '#FF6F18',
  },
});
