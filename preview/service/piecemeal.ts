import type { PiecemealPurchase } from '../../src/services/piecemeal';
import { between, collection, containing } from './collection';
import { returnWaitingMaterials, takeWaitingMaterials } from './data/applications';
import { amountOf, type Bought, boughtLines } from './data/cashOrders';
import { daysAgo } from './data/dates';
import { me, people } from './data/people';
import { projects } from './data/projects';
import { suppliers } from './data/suppliers';
import { type Endpoints, page, Refusal } from './types';

type Purchase = PiecemealPurchase & { id: string };

const baskets: Bought[][] = [
  [[8, 50, 19.99, '伟星']],
  [[7, 4, 25]],
  [
    [5, 6, 430, '海螺'],
    [6, 5, 136],
  ],
  [[4, 40, 21.13]],
];

const purchase = (_: unknown, i: number): Purchase => {
  const { supplierId, supplierName, contacts, phone } = suppliers[(i + 2) % 4];
  const settlementMethod = i % 4 === 2 ? 1 : 0;
  return {
    id: `doc2-${i + 1}`,
    source: 1,
    projectId: 'p1',
    projectName: projects[0].name,
    supplierId,
    supplierName,
    contactUser: contacts,
    contactPhone: phone,
    settlementMethod,
    calledDate: daysAgo(2 * i),
    approachDate: settlementMethod ? daysAgo(2 * i - 1) : undefined,
    creatorName: people[i % 2].userName,
    remark: i === 2 ? '二号楼地坪修补，急用' : undefined,
    status: i < 4 ? 1 : 2,
    itemsList: boughtLines(baskets[i % 4]),
  };
};

/** Piecemeal purchases and first-version call orders, told apart by `source`. */
export const calledOrders = collection<Purchase>(Array.from({ length: 26 }, purchase), {
  name: '采购记录',
  prefix: 'doc2-',
});

const shown = (order: Purchase) => ({
  ...order,
  type: 2,
  purchaseAmount: amountOf(order.itemsList),
  materialTypeNum: order.itemsList?.length,
  materialNameJoin: order.itemsList?.map(({ materialName }) => materialName).join('、'),
});

function openOrder(id: string) {
  const order = calledOrders.find(id);
  if (order.status !== 1) throw new Refusal('已收料的采购不能修改或取消');
  return order;
}

function buy({ id, projectId, itemsList, supplierName, source }: Purchase) {
  takeWaitingMaterials({ orderId: id, projectId, itemsList, supplierName, method: source ?? 1 });
  return id;
}

for (const id of ['doc2-2', 'doc2-3']) buy(calledOrders.find(id));

const approvalSetting = () => ({ callMaterialApproval: 1, piecemealReimbursement: 1 });

export const piecemeal: Endpoints = {
  'POST /category/procurement/called/list': ({
    projectId,
    source,
    status,
    supplierId,
    startDate,
    endDate,
    name,
    ...paging
  }) => {
    const rows = calledOrders
      .filter({ projectId, source, status, supplierId, calledDate: between(startDate, endDate) })
      .map(shown);
    return page(
      rows.filter(({ materialNameJoin }) => containing(name)(materialNameJoin)),
      paging,
    );
  },
  'GET /category/procurement/called/detail': ({ id }) => shown(calledOrders.find(id)),
  'POST /category/procurement/called/create': (sent) =>
    buy(calledOrders.add({ ...sent, status: 1, calledDate: daysAgo(0), creatorName: me.userName })),
  'POST /category/procurement/called/update': (sent) =>
    buy(Object.assign(openOrder(sent.id), { approachDate: undefined }, sent)),
  'GET /category/procurement/called/delete': ({ id }) => {
    calledOrders.remove(openOrder(id).id);
    returnWaitingMaterials(id);
  },
  'GET /category/procurement/approval/setting/detail': approvalSetting,
  'POST /category/procurement/approval/setting/detail': approvalSetting,
};
