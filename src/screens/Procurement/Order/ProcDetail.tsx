import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { closeScreen, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ProgressSection } from '~/screens/Approval/Views/shared/ProgressSection';
import { PurchaseOrderDetailBlock } from '~/screens/Procurement/shared/PurchaseOrderDetailBlock';
import { approvalDetail } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import { dangerColor, whiteColor } from '~/theme/colors';
import { confirm, Toast } from '~/utils/feedback';
import { isSameId } from '~/utils/ids';
import { OrderFooter } from './OrderFooter';
import { mayDelete } from './orderActions';
import { ApprovalInitiatorHeader } from './shared/ApprovalInitiatorHeader';

/** A purchase order with its approval, and what can be done with it next. */
export default function ProcDetail({ route, navigation }: ScreenProps<'ProcDetail'>) {
  const { orderId, onRefresh, enquiryVisible } = route.params;
  const stores = useStores();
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
  useLeaveGuard(() => void enquiryVisible?.(), { mayHoldWork: () => false });

  const title = order && `${order.name ?? ''}采购单`;
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  const remove = async () => {
    await confirm('确定删除该采购单吗？', undefined, { isDanger: true });
    await stores.procurementStore.fetchProcRemove({ id: orderId });
    onRefresh?.();
    Toast.show('删除成功');
    // An edit leaves the detail that it started from below the new one.
    const lowest = navigation
      .getState()
      .routes.find(
        ({ name, params }) => name === route.name && isSameId((params as typeof route.params).orderId, orderId),
      );
    closeScreen(route.key, lowest?.key);
  };
  useHeaderButton(order && mayDelete(order) && '删除', remove, { color: dangerColor });

  if (!loaded.isLoaded) return <LoadState loading={loaded.loading} onRefresh={loaded.reload} />;
  if (!order || isEmptyRecord(order)) return <GoneView />;

  const { header, approveUser } = approval.data ?? {};

  return (
    <View style={styles.page}>
      <ScrollView>
        {header && <ApprovalInitiatorHeader approveHeader={header} customData={order} nameTail="采购单" />}
        <PurchaseOrderDetailBlock data={order} projectId={projectId} />
        {approveUser ? (
          <>
            <SectionGap />
            <ProgressSection flowItems={approveUser} onOpen={() => push('ApprovalDetail', { processId })} />
          </>
        ) : (
          processId && <RetryLine loading={approval.loading} onRetry={approval.reload} />
        )}
      </ScrollView>
      {failureOf(loaded.loading) ? (
        // The buttons of an order that may have moved on would offer a step twice.
        <RetryLine loading={loaded.loading} onRetry={loaded.reload} />
      ) : (
        <OrderFooter order={order} orderId={orderId} onRefresh={onRefresh} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
});
