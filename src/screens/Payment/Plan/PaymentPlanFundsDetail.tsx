import { ScrollView } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { grayTextColor } from '~/theme/colors';
import { PlanInfoRow } from './PlanInfoRow';
import { BluePage } from './shared/BluePage';
import { MISSING, money } from './shared/figures';

export default function PaymentPlanFundsDetail({ route }: ScreenProps<'PaymentPlanFundsDetail'>) {
  const { planId } = route.params;
  const { paymentPlanStore } = useStores();
  const { data, loading, reload } = useLoaded(() => paymentPlanStore.paymentPlanFundsInfo({ planId }), planId);
  return (
    <BluePage>
      <LoadState loading={loading} onRefresh={reload}>
        {() => (
          <ScrollView>
            <Figure title="项目可用资金" amount={data?.availableAmount} />
            <Figure title="应付" amount={data?.contractUnpaidAmount} />
            <Figure title="排款" amount={data?.planSummaryAmount} />
            <Figure title="差额" amount={data?.balance} />
            <SectionGap />
            <Figure grey title="累计结算额" amount={data?.accumulateSettlementAmount} />
            <Figure grey title="累计结算应付款" amount={data?.accumulateContractAmount} />
            <Figure grey title="累计已付款" amount={data?.accumulatePaymentAmount} />
            <Figure grey title="结算未付款" amount={data?.settlementBalanceAmount} />
          </ScrollView>
        )}
      </LoadState>
    </BluePage>
  );
}

const Figure = ({ title, amount, grey }: { title: string; amount?: number | null; grey?: boolean }) => (
  <PlanInfoRow
    title={title}
    titleTextColor={grey ? grayTextColor : undefined}
    content={Number(amount) ? money(amount) : MISSING}
  />
);
