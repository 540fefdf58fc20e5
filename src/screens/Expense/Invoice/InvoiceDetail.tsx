import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { failureOf } from '~/framework/loading';
import { navigate, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { AbortReasonModal } from '~/screens/Procurement/Waiting/shared/AbortReasonModal';
import { InvoiceStatus } from '~/services/Expense/invoice';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { InvoiceHead, InvoiceProgress, VoidStamp } from './InvoiceDetailParts';
import { actionsOf } from './invoiceRules';
import InvoiceCommitView from './shared/InvoiceCommitView';
import { NoticeBar } from './shared/NoticeBar';

/** One invoice with its approval, and what can be done with it. */
export default function InvoiceDetail({ route }: ScreenProps<'InvoiceDetail'>) {
  const { id } = route.params;
  const { invoiceStore } = useStores();
  const { data, loading, reload } = useLoaded(() => invoiceStore.fetchInvoiceDetail({ id }), id);
  const [isVoiding, setVoiding] = useState(false);
  const [, run] = useRunning();
  const onRefresh = () => {
    reload();
    route.params.onRefresh?.();
  };

  // From its approval the invoice can be started again, on screens that tell this one nothing.
  const wasAtApproval = useRef(false);
  useShownAgain(() => {
    if (wasAtApproval.current) onRefresh();
    wasAtApproval.current = false;
  });

  if (!data || isEmptyRecord(data) || failureOf(loading))
    return <LoadState loading={loading} isGone onRefresh={reload} />;

  const { status, processId, invalidReason } = data;
  const { canEdit, canVoid, canSubmit } = actionsOf(data);
  const isVoided = status === InvoiceStatus.VOIDED;
  const onward = { id, onRefresh, entranceType: data.projectId ? 'project' : 'company' };

  const openApproval = () => {
    wasAtApproval.current = true;
    push('ApprovalDetail', { processId: processId ?? undefined });
  };
  const voidInvoice = async (invalidReason?: string) => {
    const isDone = await invoiceStore.fetchInvoiceInvalid({ id, invalidReason });
    setVoiding(false);
    if (isDone) onRefresh();
    else Toast.show('作废失败，请稍后再试');
  };

  return (
    <View style={styles.page}>
      <ScrollView>
        <InvoiceHead invoice={data} />
        {isVoided && invalidReason ? <NoticeBar title="作废原因：" text={invalidReason} /> : null}
        <View>
          <InvoiceCommitView value={data} />
          {isVoided && <VoidStamp />}
        </View>
        {processId ? (
          <InvoiceProgress processId={processId} status={status} onOpen={canSubmit ? undefined : openApproval} />
        ) : null}
      </ScrollView>
      <ActionBar
        disabled={loading === 1}
        actions={[
          canEdit && { text: '修改', isMain: !canSubmit, onPress: () => navigate('InvoiceIndex', onward) },
          canVoid && { text: '作废发票', isMain: false, isDanger: true, onPress: () => setVoiding(true) },
          canSubmit && {
            text: status === InvoiceStatus.REJECTED ? '重新发起审批' : '发起审批',
            onPress: () => navigate('InvoiceDetailApproval', { ...onward, data }),
          },
        ]}
      />
      <AbortReasonModal
        visible={isVoiding}
        title="确定作废发票？"
        subtitle="作废发票后不会统计发票额"
        placeholder="作废原因"
        onSureText="作废"
        onSure={(reason) => run(() => voidInvoice(reason))}
        onClose={() => setVoiding(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
