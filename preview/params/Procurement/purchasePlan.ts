import type { PurchasePlanRouteParams } from '~/screens/Procurement/Plan/routes';
import { purchasePlans } from '../../service/data/purchaseOrders';
import type { Samples } from '../types';

export const purchasePlan: Samples<PurchasePlanRouteParams> = {
  ProcurementPlanApproval: { initData: { ...purchasePlans.find('plan1') }, title: '外架搭设采购计划单' },
  ProcurementPlanCreate: [{}, { orderId: 'plan1' }],
  ProcurementPlanDetail: [{ orderId: 'plan2' }, { orderId: 'plan1' }, { orderId: 'plan6' }],
  ProcurementPlanList: undefined,
  ProcWaitDetail: { orderId: 'plan4' },
  ProcWaitList: undefined,
};
