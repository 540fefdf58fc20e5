import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { SectionGap } from '~/components/layout/Dividers';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import { PayAttachmentRow, PayDetailRow } from '~/screens/Payment/PlannedRequest/shared/PayDetailRow';
import { isOfRequest, type PaymentEntry, type PaymentRecordDetail } from '~/services/Payment/payment';
import { useStores } from '~/stores/useStores';
import { dangerColor, dividerColor, grayTextColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';

/** One payment without a request, or all payments of one request. */
export default function PaymentDetail({ route }: ScreenProps<'PaymentDetail'>) {
  const { id, source, projectName } = route.params;
  const current = useFormProject();
  const stores = useStores();
  const { data, loading, reload } = useLoaded(
    () => stores.paymentRequestStore.fetchPaymentDetail({ id, source }),
    [id, source],
  );
  const record = data ?? {};
  const hasRequest = isOfRequest(source);
  const payments = hasRequest ? (record.paymentList ?? []) : [record];

  return (
    <BluePage>
      <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
        {() => (
          <ScrollView>
            <AccentSectionHeader label="合同信息" />
            <Line title="项目名称" content={projectName || current.projectName} />
            <Line title="供应商名称" content={record.supplierName} />
            <ContractRow {...record} />
            {hasRequest && <RequestSections {...record} />}
            {payments.map((payment, index) => (
              <Section key={index} title={payments.length > 1 ? `付款记录(${index + 1})` : '付款记录'}>
                <PaymentRows {...payment} />
              </Section>
            ))}
          </ScrollView>
        )}
      </LoadState>
    </BluePage>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <SectionGap />
    <AccentSectionHeader label={title} />
    {children}
  </>
);

const Line = (row: ComponentProps<typeof PayDetailRow>) => <PayDetailRow {...row} style={styles.line} />;

function ContractRow({ contractId: id, contractName, category }: PaymentRecordDetail) {
  const open = id && contractName ? () => push('ContractDetail', { id, category: category ?? undefined }) : undefined;
  const title = (
    <Text style={styles.title}>
      合同名称<Text style={styles.star}>*</Text>
    </Text>
  );
  return <Line title={title} content={contractName || '无'} onPress={open} />;
}

const RequestSections = (record: PaymentRecordDetail) => (
  <>
    <Section title="付款申请信息">
      <Line title="付款申请单" content={`${record.applyUserName ?? ''}提交的付款审批单`} />
      <Line title="是否作为预付款" content={record.isAdvanceText} />
      <Line title="计划支付时间" content={record.planPaymentDate || '无'} />
    </Section>
    <Section title="付款信息">
      <Line title="申请支付金额" content={formatNumber(record.applyAmount)} />
      <Line title="合计支付金额" content={formatNumber(record.actualPaidAmount)} />
    </Section>
  </>
);

function PaymentRows(payment: PaymentEntry) {
  const given: NonNullable<PaymentEntry['paymentFile']> =
    payment.paymentFile ?? payment.payOrders?.map((url) => ({ url })) ?? [];
  const files = given.map(({ url, name }, index) => ({ url, name: name || `图片${index + 1}.jpg` }));
  return (
    <>
      <Line title="支付金额" content={formatNumber(payment.amount ?? payment.payAmount)} />
      <Line title="支付日期" content={payment.payDate ?? payment.paymentDate} />
      <Line title="备注" content={payment.remark || payment.remarks || '无'} />
      {files.length > 0 && (
        <Line title="附件">
          {files.map((file, index) => (
            <PayAttachmentRow key={index} items={files} item={file} />
          ))}
        </Line>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, color: grayTextColor },
  star: { color: dangerColor },
  line: { marginHorizontal: spaces.edge, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
});
