import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { SectionCard } from '~/components/layout/SectionCard';
import { Avatar } from '~/components/media/Avatar';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import { closeScreen, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApprovalProgress } from '~/screens/Approval/shared/ApprovalProgress';
import { ApprovalSectionHeader } from '~/screens/Approval/Views/shared/ApprovalSectionHeader';
import CashProcurementView from '~/screens/Approval/Views/shared/CashProcurementView';
import { AbortBar } from '~/screens/Receiving/shared/AbortBar';
import { type ApprovalInstance, approvalDetail } from '~/services/Approval/approval';
import type { CashPurchaseOrder } from '~/services/Procurement/cashPurchase';
import { useStores } from '~/stores/useStores';
import { dangerColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { confirm, Toast } from '~/utils/feedback';
import { formatNumber } from '~/utils/number';
import { actionsOf, type CashAction, isCompanyPaid, titleOf } from './status';

/** A cash purchase with its approval, and what its state allows next. */
export default function ProcurementCashDetail({
  navigation,
  route: { key, params },
}: ScreenProps<'ProcurementCashDetail'>) {
  const { piecemealStore } = useStores();
  const { orderId, processId, onRefresh } = params;
  const { data: order, loading, reload } = useLoaded(() => piecemealStore.fetchCashDetail({ orderId }), orderId);
  const approvalId = order?.selfApprovalId || processId;
  const approval = useLoaded(async () => (approvalId ? approvalDetail({ processId: approvalId }) : null), approvalId);

  // Whatever was opened from here may have changed the order, and a reimbursement tells nobody.
  useShownAgain(() => {
    reload();
    approval.reload();
    onRefresh?.();
  });

  const title = order ? titleOf(order) : undefined;
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
  const remove = async () => {
    await confirm('删除采购单?', undefined, { isDanger: true });
    await piecemealStore.fetchCashDelete({ orderId });
    onRefresh?.();
    closeScreen(key);
  };
  useHeaderButton(order?.canRemove && '删除', remove, { color: dangerColor });

  if (order === undefined || (loading !== 0 && loading !== 1))
    return <LoadState loading={loading} onRefresh={reload} />;
  if (!order || isEmptyRecord(order)) return <GoneView />;

  const { header, approveUser } = approval.data ?? {};
  const showApproval = (id: string | null | undefined) =>
    id ? push('ApprovalDetail', { processId: id }) : Toast.show('暂无审批记录');
  const actions: Record<CashAction, () => unknown> = {
    edit: () =>
      push('ProcurementCashCreate', { orderId, initData: (processId && header?.inputData?.cashProcurement) || order }),
    approve: () => push('ProcurementOrderCashApproval', { title, initData: order }),
    followUp: () =>
      isCompanyPaid(order)
        ? push('ProcurementCashApproval', { title, initData: order })
        : push('ProcurementCashSelectableFlow', { cashDetail: order }),
    showFollowUp: () => showApproval(order.approvalId),
  };
  const buttons = actionsOf(order).map(([buttonText, action]) => ({
    buttonText,
    bordered: action === 'edit',
    onPress: actions[action],
  }));

  return (
    <>
      <ScrollView>
        {header && <Initiator header={header} totalPrice={order.totalPrice} />}
        <CashProcurementView data={order} type={Number(order.settlementMethod)} />
        {approveUser?.length ? (
          <SectionCard>
            <ApprovalSectionHeader title="审批进度" onPress={() => showApproval(approvalId)} />
            <ApprovalProgress flowItems={approveUser} />
          </SectionCard>
        ) : (
          approvalId && <RetryLine loading={approval.loading} onRetry={approval.reload} />
        )}
      </ScrollView>
      {buttons.length > 0 && <AbortBar buttonList={buttons} disabled={loading === 1} />}
    </>
  );
}

interface InitiatorProps extends Pick<CashPurchaseOrder, 'totalPrice'> {
  header: NonNullable<ApprovalInstance['header']>;
}

const Initiator = ({ header, totalPrice }: InitiatorProps) => (
  <Row style={styles.initiator}>
    <Avatar isAvatar src={header.avatar} style={styles.avatar} />
    <View style={styles.texts}>
      <Text style={styles.title}>{`${header.name ?? ''}发起的现金采购`}</Text>
      <Text style={styles.total}>{`总价 ${formatNumber(totalPrice, '0,0.[0000]', '-')}元`}</Text>
    </View>
    <FormatStatus isBadge value={header.status} types="approvalBgStates">
      {header.statusText}
    </FormatStatus>
  </Row>
);

const styles = StyleSheet.create({
  initiator: {
    alignItems: 'center',
    gap: spaces.edge,
    marginBottom: spaces.s,
    padding: spaces.m,
    backgroundColor: whiteColor,
  },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  texts: { flex: 1, gap: spaces.xs },
  title: { fontSize: 16, fontWeight: 'bold' },
  total: { fontSize: fontSizes.note, color: noteColor },
});
