import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ActionBar } from '~/components/controls/ActionBar';
import { MoreActionSheet } from '~/components/dialogs/MoreActionSheet';
import { NativeShare } from '~/native/NativeShare';
import { navigate, push, replaceScreen } from '~/navigation/navigate';
import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { useStores } from '~/stores/useStores';
import { footerActions, moreActions, type OrderAction } from './orderActions';

interface OrderFooterProps {
  order: PurchaseOrder;
  orderId: string;
  /** After one of the flows that start here has changed the order. */
  onRefresh?: () => unknown;
}

/** The steps that an order's status allows, and where each leads. */
export function OrderFooter({ order, orderId, onRefresh }: OrderFooterProps) {
  const stores = useStores();
  const navigation = useNavigation();
  const route = useRoute();
  const [isMoreOpen, setMoreOpen] = useState(false);
  const title = `${order.name ?? ''}采购单`;
  const projectId = order.projectId ?? undefined;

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

  return (
    <>
      <ActionBar
        actions={footerActions(order).map(({ text, action }, index, all) => ({
          text,
          onPress: actions[action],
          isMain: action === 'approve' || (action !== 'edit' && index === all.length - 1),
        }))}
      />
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
    </>
  );
}
