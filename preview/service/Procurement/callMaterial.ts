import { between } from '../collection';
import { returnWaitingMaterials, takeWaitingMaterials } from '../data/applications';
import { callOrders, type SampleCallOrder } from '../data/callOrders';
import { deliveryTo } from '../data/cashOrders';
import { asSecondVersion, findOrder } from '../data/ordersDue';
import { me } from '../data/people';
import { type Endpoints, page, Refusal } from '../types';

const shown = (order: SampleCallOrder) => ({
  ...order,
  id: order.orderId,
  date: order.calledDate,
  shareUrl: `https://h5.vorrim.example/callOrder.html?id=${order.orderId}`,
});

function openOrder(orderId: string) {
  const order = callOrders.find(orderId);
  if (order.status !== 1) throw new Refusal('已收料的叫料单不能修改或删除');
  return order;
}

function call({ orderId, projectId, supplierName, itemsList }: SampleCallOrder) {
  takeWaitingMaterials({ orderId, projectId, supplierName, itemsList, method: 2 });
  return orderId;
}

export const callMaterial: Endpoints = {
  'GET /category/procurement/calledV2/defaultValue': ({ projectId }) => ({
    ...deliveryTo(projectId),
    callUserId: me.userId,
    callUserName: me.userName,
  }),
  'POST /category/procurement/calledV2/page': ({ projectId, supplierId, status, startDate, endDate, ...paging }) =>
    page(
      callOrders.filter({ projectId, supplierId, status, calledDate: between(startDate, endDate) }).map(shown),
      paging,
    ),
  'GET /category/procurement/calledV2/getCalledOrder': ({ orderId }) =>
    callOrders.get(orderId)
      ? shown(callOrders.find(orderId))
      : asSecondVersion(findOrder(orderId) ?? callOrders.find(orderId)),
  'POST /category/procurement/calledV2/create': (sent) => call(callOrders.add({ ...sent, source: 2, status: 1 })),
  'POST /category/procurement/calledV2/update': (sent) =>
    call(Object.assign(openOrder(sent.orderId), sent, { status: 1 })),
  'GET /category/procurement/calledV2/delete': ({ orderId }) => {
    callOrders.remove(openOrder(orderId).orderId);
    returnWaitingMaterials(orderId);
  },
};
