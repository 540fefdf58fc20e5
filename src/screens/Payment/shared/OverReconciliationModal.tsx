import { StyleSheet } from 'react-native';
import { LabelValueModal } from '~/components/dialogs/LabelValueModal';
import { Text } from '~/components/text/Text';
import { decimal } from '~/utils/amounts';

type Figure = string | number | null;

/** Whether a request would pay more than has been reconciled; nothing reconciled is no limit. */
export function isOverReconciled(row: {
  applyAmount?: Figure;
  contractPaidAmount?: Figure;
  accumulateSettlementAmount?: Figure;
}) {
  const reconciled = decimal(row.accumulateSettlementAmount).round(2);
  return !reconciled.eq(0) && decimal(row.applyAmount).plus(decimal(row.contractPaidAmount)).round(2).gt(reconciled);
}

/** Explains the warning beside such a request. */
export const OverReconciliationModal = (dialog: { visible: boolean; onClose: () => void }) => (
  <LabelValueModal {...dialog} title="异常数据" style={styles.card}>
    <Text style={styles.text}>{'超对账金额（累计付款金额 + 申请支持金额 > 累计对账金额）'}</Text>
  </LabelValueModal>
);

const styles = StyleSheet.create({
  card: { width: 284, maxHeight: 600, paddingTop: 8 },
  text: { paddingHorizontal: 20, paddingBottom: 20, fontSize: 15, lineHeight: 22 },
});
