import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '../../components/controls/ActionBar';
import { MoreActionSheet } from '../../components/dialogs/MoreActionSheet';
import { useHeaderButton } from '../../components/hooks/useHeaderButton';
import { useLeaveGuard } from '../../components/hooks/useLeaveGuard';
import { useLoaded } from '../../components/hooks/useLoaded';
import { useShownAgain } from '../../components/hooks/useShownAgain';
import { SectionGap } from '../../components/layout/Dividers';
import { EmptyView } from '../../components/states/EmptyView';
import { LoadState } from '../../components/states/LoadState';
import { RetryLine } from '../../components/states/RetryLine';
import { failureOf } from '../../framework/loading';
import { NativeShare } from '../../native/NativeShare';
import { closeScreen, navigate, push, replaceScreen } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { approvalDetail } from '../../services/workflow';
import { useStores } from '../../stores/useStores';
import { dangerColor, whiteColor } from '../../theme/colors';
import { spaces } from '../../theme/sizes';
import { confirm, Toast } from '../../utils/feedback';
import { ApprovalProgress } from '../Approval/shared/ApprovalProgress';
import { ApprovalSectionHeader } from '../ApprovalViews/shared/ApprovalSectionHeader';
import { PurchaseOrderDetailBlock } from '../Procurement/shared/PurchaseOrderDetailBlock';
import { footerActions, mayDelete, moreActions, type OrderAction } from './orderActions';
import { ApprovalInitiatorHeader } from './shared/ApprovalInitiatorHeader';

/** A purchase order with its approval, and what can be done with it next. */
export default function ProcDetail({ route, navigation }: ScreenProps<'ProcDetail'>) {
  const { orderId, onRefresh, enquiryVisible } = route.params;
  const stores = useStores();
  const [isMoreOpen, setMoreOpen] = useState(false);
  const loaded = useLoaded(() => stores.procurementStore.fetchProcDetail({ id: orderId }), orderId);
  const order = loaded.data;
  const processId = order?.processId ?? undefined;
  const projectId = order?.projectId ?? undefined;
  const approval = useLoaded(async () => (processId ? approvalDetail({ processId }) : null), processId);

  // Not every flow that starts here reports back.
  useShownAgain(() => {
    loaded.reload();
    approval.reload();
    onRefresh?.();
  });
  useLeaveGuard(() => void enquiryVisible?.());

  const title = order && `${order.name ?? ''}采购单`;
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  const remove = async () => {
    await confirm('确定删除该采购单吗？');
    await stores.procurementStore.fetchProcRemove({ id: orderId });
    onRefresh?.();
    Toast.show('删除成功');
    // An edit leaves the detail that it started from below the new one.
    const lowest = navigation
      .getState()
      .routes.find(({ name, params }) => name === route.name && (params as typeof route.params).orderId === orderId);
    closeScreen(lowest?.key ?? route.key);
  };
  useHeaderButton(order && mayDelete(order) && '删除', remove, { color: dangerColor });

  if (!loaded.isLoaded) return <LoadState loading={loaded.loading} onRefresh={loaded.reload} />;
  if (!order || !title) return <EmptyView code="content" title="采购单不存在或已被删除" />;

  const actions: Record<OrderAction, () => void> = {
    more: () => setMoreOpen(true),
    share: () =>
      NativeShare.shareWeb(
        `【通知】${stores.orgName ?? ''}分享的采购单`,
        `${stores.newHtmlHost ?? ''}share/material/purchaseOrder?id=${orderId}`,
        title,
      ),
    edit: () => push('ProcCreate', { orderId, onRefresh }),
    compare: () =>
      navigate('EnquirySupplierComparisonDetail', {
        orderId: order.inquiryId as string,
        purchaseId: orderId,
        projectId,
        onRefresh,
      }),
    approve: () => navigate('ProcurementOrderCashApproval', { title, initData: order, onRefresh }),
    reimburse: () => navigate('ProcurementCashSelectableFlow', { cashDetail: order }),
    // Pushed, and once: another request's form may lie below, whose orders lead here.
    pay: () =>
      navigation.isFocused() &&
      push('PayRequestCreate', {
        orderId,
        type: 7,
        projectId,
        projectName: order.projectName ?? undefined,
        onRefresh,
      }),
    view: () => {
      if (order.applyPaymentId) replaceScreen(route.key, 'PayRequestDetail', { id: order.applyPaymentId });
      else if (order.reimburseProcessId) push('ApprovalDetail', { processId: order.reimburseProcessId });
    },
  };
  const { header, approveUser } = approval.data ?? {};

  return (
    <View style={styles.page}>
      <ScrollView>
        {header && <ApprovalInitiatorHeader approveHeader={header} customData={order} nameTail="采购单" />}
        <PurchaseOrderDetailBlock data={order} projectId={projectId} />
        {approveUser ? (
          <>
            <SectionGap />
            <ApprovalSectionHeader title="审批进度" onPress={() => push('ApprovalDetail', { processId })} />
            <View style={styles.progress}>
              <ApprovalProgress flowItems={approveUser} />
            </View>
          </>
        ) : (
          processId && <RetryLine loading={approval.loading} onRetry={approval.reload} />
        )}
      </ScrollView>
      {failureOf(loaded.loading) ? (
        // The buttons of an order that may have moved on would offer a step twice.
        <RetryLine loading={loaded.loading} onRetry={loaded.reload} />
      ) : (
        <ActionBar
          actions={footerActions(order).map(({ text, action }, index, all) => ({
            text,
            onPress: actions[action],
            isMain: action === 'approve' || (action !== 'edit' && index === all.length - 1),
          }))}
        />
      )}
      <MoreActionSheet
        visible={isMoreOpen}
        onCancel={() => setMoreOpen(false)}
        buttonList={moreActions(order).map(({ text, action }) => ({
          label: text,
          value: action,
          color: '#1677FF',
          onPress: () => {
            setMoreOpen(false);
            actions[action]();
          },
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  progress: { padding: spaces.edge },
});
