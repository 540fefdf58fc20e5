import type { PurchaseOrderRouteParams } from '~/screens/Procurement/Order/routes';
import { purchasePlans } from '../../service/data/purchaseOrders';
import type { Samples } from '../types';

const plan = purchasePlans.find('plan2');

export const purchaseOrder: Samples<PurchaseOrderRouteParams> = {
  ProcCreate: [
    {},
    { orderId: 'order6' },
    { planId: plan.id, planName: plan.subjectName, list: plan.infoList.slice(1, 3), launchType: 'waitList' },
    { appointId: 'appoint1' },
  ],
  ProcDetail: [{ orderId: 'order6' }, { orderId: 'order1' }, { orderId: 'order3' }],
  ProcList: undefined,
};
