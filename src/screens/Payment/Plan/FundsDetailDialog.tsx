import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DialogFooter } from '~/components/dialogs/DialogFooter';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import type { Loaded } from '~/components/hooks/useLoaded';
import { DashLine } from '~/components/layout/Dividers';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { PaymentPlanFunds } from '~/services/Payment/paymentPlan';
import { amountColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProMediumFont, fontSizes, spaces } from '~/theme/sizes';
import { PlanInfoRow } from './PlanInfoRow';
import { yuan } from './shared/figures';

type Figures = readonly [title: string, field: keyof PaymentPlanFunds][];

const headlines: Figures = [
  ['本月可用 (元)', 'availableAmount'],
  ['排款总额 (元)', 'planSummaryAmount'],
];
const payable: Figures = [
  ['结算应付总额', 'contractUnpaidAmount'],
  ['应付余额', 'balance'],
];
const toDate: Figures = [
  ['累计结算金额', 'accumulateSettlementAmount'],
  ['累计结算应付款', 'accumulateContractAmount'],
  ['累计已付款', 'accumulatePaymentAmount'],
  ['结算未付款', 'settlementBalanceAmount'],
];

interface FundsDetailDialogProps {
  visible: boolean;
  funds: Loaded<PaymentPlanFunds | null>;
  onClose: () => void;
}

export const FundsDetailDialog = ({ visible, funds, onClose }: FundsDetailDialogProps) => (
  <DialogLayer visible={visible} onPressBackdrop={onClose} onRequestClose={onClose}>
    <View style={styles.card}>
      <Text style={styles.title}>资金详情</Text>
      {funds.loading ? <RetryLine loading={funds.loading} onRetry={funds.reload} /> : <Funds data={funds.data ?? {}} />}
      <DialogFooter buttons={[{ text: '知道了', onPress: onClose }]} height={50} textStyle={styles.button} />
    </View>
  </DialogLayer>
);

function Funds({ data }: { data: PaymentPlanFunds }) {
  const rowOf = ([title, field]: Figures[number]) => (
    <PlanInfoRow
      key={field}
      title={title}
      titleTextColor={grayTextColor}
      content={yuan(data[field])}
      style={styles.row}
    />
  );
  return (
    <ScrollView contentContainerStyle={styles.body}>
      <View style={styles.frame}>
        {headlines.map(([title, field]) => (
          <Fragment key={field}>
            <Text style={styles.label}>{title}</Text>
            <Text style={styles.headline}>{yuan(data[field])}</Text>
            <DashLine />
          </Fragment>
        ))}
        {payable.map(rowOf)}
      </View>
      {toDate.map((figure, index) => (
        <Fragment key={figure[1]}>
          {index > 0 && <DashLine />}
          {rowOf(figure)}
        </Fragment>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { width: '86%', maxHeight: '88%', borderRadius: 12, overflow: 'hidden', backgroundColor: whiteColor },
  title: {
    paddingVertical: spaces.edge,
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    textAlign: 'center',
    color: whiteColor,
    backgroundColor: primaryColor,
  },
  body: { padding: spaces.m, paddingBottom: spaces.xs },
  frame: { paddingHorizontal: spaces.edge, borderWidth: 1, borderRadius: 8, borderColor: '#E1E1E1' },
  label: { marginTop: spaces.edge, fontSize: fontSizes.note, textAlign: 'center', color: grayTextColor },
  headline: {
    marginVertical: spaces.s,
    fontSize: 22,
    fontFamily: DINProMediumFont,
    textAlign: 'center',
    color: amountColor,
  },
  row: { paddingHorizontal: 0 },
  button: { fontSize: fontSizes.title, color: primaryColor },
});
