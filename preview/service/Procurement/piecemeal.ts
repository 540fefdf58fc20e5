/*
 * Serves the endpoints for piecemeal purchases and called orders, and keeps the waiting materials
 * in step with them. Registering an order takes its quantities out of what waits; cancelling it or
 * having it refused gives them back. An order with an approver starts at status 0 and its approval
 * moves it to 1 or 3, while one without an approver starts at 1. On load, a few orders already
 * held go through the same steps.
 */
import { between, collection, containing } from '../collection';
import { returnWaitingMaterials, takeWaitingMaterials } from '../data/applications';
import { calledOrders, type Purchase } from '../data/calledOrders';
import { amountOf } from '../data/cashOrders';
import { daysAgo, daysSince } from '../data/dates';
import { asFirstVersion, findOrder, ordersDue, WAITING } from '../data/ordersDue';
import { me } from '../data/people';
import { type Endpoints, page, Refusal } from '../types';
import { approvals, type NewApproval, startApproval } from '../workflow';

/**
 * Adds figures derived from the lines. An order without itemsList gets undefined for the count and
 * the joined names.
 */
const shown = (order: Purchase) => ({
  ...order,
  type: 2,
  purchaseAmount: amountOf(order.itemsList),
  materialTypeNum: order.itemsList?.length,
  materialNameJoin: order.itemsList?.map(({ materialName }) => materialName).join('、'),
});

/**
 * Guards both update and delete: an order at any status but 1 is refused, which includes one whose
 * approval is still open (0) or was refused (3).
 */
function openOrder(id: string) {
  const order = calledOrders.find(id);
  if (order.status !== 1) throw new Refusal('已收料的采购不能修改或取消');
  return order;
}

/**
 * Books the order's lines against the waiting materials. The approval's id goes along as
 * processId, so an order that needs approval must have its approvalId set before this is called.
 * Without a source the method is 1.
 */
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
    // Decision 1 makes the order valid; any other sets 3 and releases the materials that buy took
    // when the order was registered.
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
  // A sent itemsList wins over `items`, as it is spread later. Status, date and creator come after
  // the spread, so the caller cannot set them.
  const order = calledOrders.add({
    itemsList: items,
    ...sent,
    status: approver ? 0 : 1,
    calledDate: daysAgo(0),
    creatorName: me.userName,
  });
  // Must precede buy, which passes the approvalId set here on to the waiting materials. The
  // quantities are taken even while the approval is open.
  if (approver) askForCall(order, { approver });
  return buy(order);
}

/**
 * Project p2 gets 0 and any other project 1, as does a request without a projectId.
 */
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
    // Who asks for what waits, whatever its source, stands at the gate.
    const orders = status === WAITING && !source ? ordersDue().map(asFirstVersion) : calledOrders.rows;
    const rows = collection(orders)
      .filter({ projectId, source, status, supplierId, calledDate: between(startDate, endDate) })
      .map(shown);
    // The name is matched after `shown`, because the joined material names do not exist on the
    // stored order.
    return page(
      rows.filter(({ materialNameJoin }) => containing(name)(materialNameJoin)),
      paging,
    );
  },
  'GET /category/procurement/called/detail': ({ id }) => shown(asFirstVersion(findOrder(id) ?? calledOrders.find(id))),
  'GET /category/procurement/called/detail/approval/id': ({ approvalId }) =>
    approvals.find(approvalId).inputData.purchaseRegistration,
  'POST /category/procurement/called/create': create,
  'POST /category/procurement/called/update': (sent) =>
    buy(Object.assign(openOrder(sent.id), { approachDate: undefined }, sent)),
  'GET /category/procurement/called/delete': ({ id }) => {
    // openOrder runs first as the argument, so a refusal leaves both the order and its materials
    // untouched.
    calledOrders.remove(openOrder(id).id);
    returnWaitingMaterials(id);
  },
  'GET /category/procurement/approval/setting/detail': approvalSetting,
  'POST /category/procurement/approval/setting/detail': approvalSetting,
  'POST /contract/purchase/piecemeal/applyChannel/v1': () => 'true',
};
