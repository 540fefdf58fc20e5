import { StyleSheet } from 'react-native';
import { LabelValueModal } from '~/components/dialogs/LabelValueModal';
import type { PayContractSummary } from '~/services/Payment/payRequest';
import { formatNumber } from '~/utils/number';
import { PayType } from '../vocabulary';

type Figure = readonly [label: string, key: keyof PayContractSummary];

const payments: Figure[] = [
  ['合同金额(元)', 'contractAmount'],
  ['累计结算金额(元)', 'accumulateSettlementAmount'],
  ['已申请金额(元)', 'accumulateApplyAmount'],
  ['累计付款金额(元)', 'accumulatePaymentAmount'],
  ['合同支付比例', 'paymentRatio'],
  ['累计发票金额(元)', 'accumulateInvoiceAmount'],
];

const refunds: Figure[] = [
  ['合同金额(元)', 'contractAmount'],
  ['累计专票金额(元)', 'specialInvoiceAmount'],
  ['累计专票税额(元)', 'specialInvoiceTaxAmount'],
  ['累计退税金额(元)', 'accumulateApplyAmount'],
];

const percent = (ratio: unknown) => (ratio ? formatNumber(ratio, '0.00%') : '0%');

export const referenceFigures = (type: number | undefined, data?: PayContractSummary | null) =>
  (type === PayType.TAX_REFUND ? refunds : payments).map(([label, key]) => ({
    type: 1,
    label: `${label}：`,
    value: key === 'paymentRatio' ? percent(data?.[key]) : String(data?.[key] || 0),
  }));

interface ContractReferencePopupProps {
  visible: boolean;
  type?: number;
  data?: PayContractSummary | null;
  onClose: () => void;
}

export const ContractReferencePopup = ({ type, data, ...dialog }: ContractReferencePopupProps) => (
  <LabelValueModal {...dialog} title="参考信息" data={referenceFigures(type, data)} style={styles.card} />
);

const styles = StyleSheet.create({ card: { width: 325, maxWidth: '94%', maxHeight: 600 } });
