import type { CallOrder } from '~/services/callMaterial';
import type { PiecemealPurchase } from '~/services/piecemeal';
import { between, collection, containing } from './collection';
import { returnWaitingMaterials, takeWaitingMaterials } from './data/applications';
import { amountOf, type Bought, boughtLines } from './data/cashOrders';
import { daysAgo, daysSince } from './data/dates';
import { file } from './data/files';
import { findMaterial } from './data/materials';
import { me, people } from './data/people';
import { projects } from './data/projects';
import { suppliers } from './data/suppliers';
import { type Endpoints, page, Refusal } from './types';
import { type NewApproval, startApproval } from './workflow';

type Purchase = PiecemealPurchase & Pick<CallOrder, 'approvalId' | 'receiptOrderId'> & { id: string };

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

const call = (number: number, status: number, supplier: number, lines: Bought[]): Purchase => ({
  id: `doc1-${number}`,
  source: 2,
  projectId: 'p1',
  projectName: projects[0].name,
  supplierId: suppliers[supplier].supplierId,
  supplierName: suppliers[supplier].supplierName,
  calledDate: daysAgo(2 * number),
  approachDate: daysAgo(2 * number - 5),
  creatorName: me.userName,
  remark: number === 1 ? '卸在二号楼东侧堆场，到场前电话联系' : undefined,
  status,
  receiptOrderId: status === 2 ? 'receipt1' : undefined,
  itemsList: boughtLines(lines).map((line, i) => ({
    ...line,
    id: `doc1-${number}-${i + 1}`,
    applyCount: line.calledCount,
    excessCount:
      Math.max(Number(line.calledCount) - Number(findMaterial(line)?.remainingContractCount), 0) || undefined,
    images: i ? [] : [file('样品.jpg'), file('合格证.jpg')],
  })),
});

const calls = [
  call(1, 1, 2, [
    [5, 20, 415, '海螺'],
    [6, 40, 120],
  ]),
  call(2, 1, 0, [[1, 16, 3795, '沙钢']]),
  call(3, 2, 1, [[2, 60, 452]]),
  call(4, 1, 2, [[3, 1800, 3.1]]),
  call(5, 2, 0, [[1, 8, 3795, '中天']]),
  call(6, 3, 2, [[4, 500, 19]]),
];

/** Piecemeal purchases and first-version call orders, told apart by `source`. */
export const calledOrders = collection<Purchase>([...Array.from({ length: 26 }, purchase), ...calls], {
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

function buy({ id, projectId, itemsList, supplierName, source, approvalId, calledDate, creatorName }: Purchase) {
  const processId = approvalId ?? undefined;
  const made = { gmtCreate: calledDate ?? daysAgo(0), purchaser: creatorName ?? me.userName };
  takeWaitingMaterials({ orderId: id, projectId, itemsList, supplierName, processId, method: source ?? 1, ...made });
  return id;
}

for (const id of ['doc2-2', 'doc2-3']) buy(calledOrders.find(id));

function askForCall(order: Purchase, more: Partial<NewApproval>) {
  order.approvalId = startApproval({
    businessType: 'PURCHASE_REGISTRATION',
    title: '叫料登记',
    projectId: order.projectId ?? undefined,
    inputData: { purchaseRegistration: order },
    summary: { 供应商: order.supplierName, 进场时间: order.approachDate },
    onDecided(decision) {
      order.status = decision === 1 ? 1 : 3;
      if (decision !== 1) returnWaitingMaterials(order.id);
    },
    ...more,
  }).processId;
}

for (const [id, state] of [
  ['doc1-4', 'approved'],
  ['doc1-5', 'approved'],
  ['doc1-6', 'rejected'],
] as const) {
  askForCall(calledOrders.find(id), {
    processId: `wf-${id}`,
    state,
    daysAgo: daysSince(calledOrders.find(id).calledDate as string),
  });
}

/** A registration from the library's cart names its lines `items`. An order that is registered again is a new one. */
function create({
  id: _,
  approver,
  items,
  ...sent
}: Purchase & Pick<NewApproval, 'approver'> & { items?: Purchase['itemsList'] }) {
  const order = calledOrders.add({
    itemsList: items,
    ...sent,
    status: approver ? 0 : 1,
    calledDate: daysAgo(0),
    creatorName: me.userName,
  });
  if (approver) askForCall(order, { approver });
  return buy(order);
}

const approvalSetting = ({ projectId }: { projectId?: string }) => ({
  callMaterialApproval: Number(projectId !== 'p2'),
  piecemealReimbursement: 1,
});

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
  'POST /category/procurement/called/create': create,
  'POST /category/procurement/called/update': (sent) =>
    buy(Object.assign(openOrder(sent.id), { approachDate: undefined }, sent)),
  'GET /category/procurement/called/delete': ({ id }) => {
    calledOrders.remove(openOrder(id).id);
    returnWaitingMaterials(id);
  },
  'GET /category/procurement/approval/setting/detail': approvalSetting,
  'POST /category/procurement/approval/setting/detail': approvalSetting,
};
