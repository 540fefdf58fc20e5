import { StyleSheet } from 'react-native';
import { LabelValueModal } from '~/components/dialogs/LabelValueModal';
import { MISSING, ratioText } from '~/screens/Payment/Plan/shared/figures';
import type { ContractPaymentSummary } from '~/services/Payment/paymentRequest';
import { amountColor } from '~/theme/colors';

interface ContractAmountModalProps {
  visible: boolean;
  data?: ContractPaymentSummary | null;
  /** Also shows what has been applied for and not yet paid. */
  isInApprovalDetail?: boolean;
  /** In place of the data's. */
  earlyWarningAmount?: number | string | null;
  onClose: () => void;
}

const figure = (amount: unknown) => (Number(amount) ? String(amount) : MISSING);

/** Where a supplier's contract stands. */
export function ContractAmountModal({
  data,
  isInApprovalDetail,
  earlyWarningAmount,
  ...dialog
}: ContractAmountModalProps) {
  const rows = {
    合同金额: figure(data?.contractAmount),
    累计对账金额: figure(data?.accumulateSettlementAmount),
    累计应付金额: figure(data?.accumulatePayableAmount),
    累计付款金额: figure(data?.accumulatePaymentAmount),
    支付比例: ratioText(data?.paymentRatio),
    累计欠付金额: figure(data?.contractBalanceAmount),
    累计发票金额: figure(data?.contractInvoiceAmount),
    合同预警金额: figure(earlyWarningAmount || data?.earlyWarningAmount),
    预付款金额: figure(data?.contractSurplusAdvanceAmount),
    ...(isInApprovalDetail && { 已申请未付款: figure(data?.waitPayAmount) }),
  };
  const items = Object.entries(rows).map(([label, value]) => ({ label, value, type: 1, color: amountColor }));
  return <LabelValueModal {...dialog} title="合同付款情况" data={items} style={styles.card} />;
}

const styles = StyleSheet.create({ card: { width: 284, maxHeight: '82%', paddingTop: 8 } });
