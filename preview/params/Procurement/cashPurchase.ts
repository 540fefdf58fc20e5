import type { CashPurchaseRouteParams } from '~/screens/Procurement/CashPurchase/routes';
import { cashOrders } from '../../service/data/cashOrders';
import { handBack, type Samples } from '../types';

const order = (orderId: string) => ({ ...cashOrders.find(orderId) });

export const cashPurchase: Samples<CashPurchaseRouteParams> = {
  ProcurementCashApproval: { initData: order('cash5'), title: '脚手架钢管采购单', onRefresh: handBack },
  ProcurementCashCreate: [{}, { orderId: 'cash6', initData: order('cash6'), onRefresh: handBack }],
  ProcurementCashDetail: [{ orderId: 'cash1' }, { orderId: 'cash3' }, { orderId: 'cash5' }],
  ProcurementCashRecords: undefined,
  ProcurementCashSelectableFlow: { cashDetail: order('cash3') },
  ProcurementOrderCashApproval: { initData: order('cash1'), onRefresh: handBack },
};
