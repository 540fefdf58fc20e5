import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { SectionGap } from '~/components/layout/Dividers';
import { ImageUploader } from '~/components/media/ImageUploader';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BatchPaymentTable } from '~/screens/Approval/Views/shared/BatchPaymentTable';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import { money } from '~/screens/Payment/Plan/shared/figures';
import { useStores } from '~/stores/useStores';
import { blackColor, excessColor, linkColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import formatAmountInWords from '~/utils/amounts';

const funds = [
  ['上期结余资金', 'prevPeriodAmount'],
  ['本期新增资金', 'currPeriodAmount'],
  ['本期申请支付金额', 'currApplyAmount'],
  ['项目结余资金', 'projectSurplusAmount'],
] as const;

const green = '#09A857';
const states: Record<string, [label: string, color: string] | undefined> = {
  1: ['审批中', '#FFAA1D'],
  2: ['已拒绝', excessColor],
  3: ['已通过', green],
  4: ['付款中', linkColor],
  5: ['已支付', green],
  6: ['批复中', '#FF6F18'],
};

/** In these nothing has been confirmed or paid. */
const beforePaying = ['1', '2', '3'];

/** The requests of one period, made at once against the project's funds. */
export default function PaymentRequestDetails({ route }: ScreenProps<'PaymentRequestDetails'>) {
  const { id } = route.params;
  const { paymentRequestStore } = useStores();
  const { data, loading, reload } = useLoaded(
    () => paymentRequestStore.fetchPaymentRequestDetails({ applyUuid: id }),
    id,
  );
  const { auditStatus, batchAmount, list } = data ?? {};

  return (
    <BluePage>
      <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
        {() => (
          <ScrollView>
            <BatchPaymentStatusBadge status={auditStatus} />
            {funds.map(([label, key]) => (
              <FundRow key={key} label={label} amount={batchAmount?.[key] || 0} />
            ))}
            <ImageUploader preview isSpace label="附件" labelStyle={styles.label} value={batchAmount?.paymentFile} />
            <SectionGap />
            <AccentSectionHeader label="申请详情" isBottomBorder={false} />
            <BatchPaymentTable rows={list} isRecord hasPayments={!beforePaying.includes(String(auditStatus))} />
          </ScrollView>
        )}
      </LoadState>
    </BluePage>
  );
}

function BatchPaymentStatusBadge({ status }: { status?: number | null }) {
  const [label, backgroundColor] = states[String(status)] ?? ['未知状态', green];
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Text style={styles.status}>{label}</Text>
    </View>
  );
}

const FundRow = ({ label, amount }: { label: string; amount: number | string }) => (
  <View style={styles.fund}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.figures}>
      <Text style={styles.amount}>{money(amount)}</Text>
      <Text style={styles.words}>{formatAmountInWords(amount)}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    height: 31,
    marginRight: spaces.m,
    paddingHorizontal: spaces.xs,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
  },
  status: { fontSize: fontSizes.small, color: whiteColor },
  fund: {
    flexDirection: 'row',
    gap: spaces.edge,
    marginHorizontal: spaces.m,
    paddingVertical: 30,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E1E1E1',
  },
  label: { fontSize: 16, fontWeight: 'bold', color: '#272C45' },
  figures: { flex: 1, alignItems: 'flex-end', gap: 2 },
  amount: { fontSize: 16, fontWeight: '500', color: blackColor },
  words: { fontSize: fontSizes.small, color: noteColor, textAlign: 'right' },
});
