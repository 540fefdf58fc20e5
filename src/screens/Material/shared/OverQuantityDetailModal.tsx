import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet } from 'react-native';
import { LabelValueModal } from '~/components/dialogs/LabelValueModal';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { decimal } from '~/utils/amounts';

interface OverQuantityDetailModalProps {
  visible: boolean;
  /** The row whose quantities are shown. */
  data?: MaterialRow | null;
  /** In place of the row's own. */
  unitName?: string;
  onClose: () => void;
}

/** What is bought or received beyond contract and budget. A budget of 0 is none. */
export function getQuantityWarnings({ budgetCount, contractCount, procurementCount }: MaterialRow) {
  const [budget, contract, received] = [budgetCount, contractCount, procurementCount].map((one) =>
    decimal(one).toNumber(),
  );
  const isOverBudget = (quantity: number) => budget !== 0 && quantity > budget;
  return {
    received: received > contract ? '收货量已超合同量' : isOverBudget(received) ? '收货量已超预算量' : '',
    contract: isOverBudget(contract) ? '合同量已超预算量' : '',
  };
}

/** How much of a material is budgeted, contracted and received. */
export function OverQuantityDetailModal({ visible, data, unitName, onClose }: OverQuantityDetailModalProps) {
  const row = data ?? {};
  const warnings = getQuantityWarnings(row);
  const text = [warnings.received, warnings.contract].filter(Boolean).join('、');
  const line = (label: string, count: MaterialRow['count'], warning = '') => ({
    label,
    value: `${count ?? 0}/${unitName || row.unitName || row.unit || ''}`,
    type: 1,
    color: warning ? red : undefined,
  });
  return (
    <LabelValueModal
      visible={visible}
      onClose={onClose}
      title="数据详情"
      style={styles.card}
      data={[
        line('预算量', row.budgetCount),
        line('合同量', row.contractCount, warnings.contract),
        line('收货量', row.procurementCount, warnings.received),
      ]}
    >
      {text ? (
        <Row style={styles.warning}>
          <CircleAlert size={16} color={red} />
          <Text style={styles.warningText}>{text}</Text>
        </Row>
      ) : null}
    </LabelValueModal>
  );
}

const red = '#E80000';

const styles = StyleSheet.create({
  card: { width: 284 },
  warning: { alignItems: 'center', justifyContent: 'center', gap: 4, marginBottom: 14, marginHorizontal: 16 },
  warningText: { flexShrink: 1, color: red },
});
