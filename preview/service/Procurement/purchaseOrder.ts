import type { MaterialRow } from '~/services/Material/material';
import { containing } from '../collection';
import { returnWaitingMaterials, takeWaitingMaterials } from '../data/applications';
import { daysSince, now } from '../data/dates';
import { findMaterial } from '../data/materials';
import { me } from '../data/people';
import {
  ordersOf,
  purchaseOrders,
  purchasePlans,
  type SampleOrder,
  type SamplePlan,
  waitingIn,
} from '../data/purchaseOrders';
import { blankQuoteOf, shareInfoOf } from '../Inquiry/orderEnquiry';
import { type Endpoints, page, Refusal } from '../types';
import { approvals, type Decision, type NewApproval, startApproval } from '../workflow';

interface Query {
  projectId?: string;
  name?: string;
  totalStatus?: number;
  ascs?: string[];
  current?: number;
}

const withFigures = (line: MaterialRow) => ({ ...findMaterial(line), ...line });

function planOf(plan: SamplePlan) {
  const waiting = waitingIn(plan);
  const purchaseAmount = ordersOf(plan.id).length;
  const isInquired = plan.infoList.some((line) => line.inquiryId);
  const status = plan.status !== 3 ? plan.status : purchaseAmount ? 5 : isInquired ? 4 : 3;
  return {
    ...plan,
    status,
    totalStatus: status >= 6 ? 3 : status >= 4 ? 2 : 1,
    infoList: plan.infoList.map((line) => ({ ...withFigures(line), status: waiting.includes(line) ? 3 : 7 })),
    countSize: plan.infoList.length,
    purchaseAmount,
    showFinishBtn: String(plan.status === 3),
  };
}

/** A reimbursement is an approval from a template, which only names the order among its documents. */
function reimbursementOf(order: SampleOrder) {
  const approval = approvals.rows.find(({ inputData }) =>
    inputData.expense?.sporadicList?.some(({ id }: { id: string }) => id === order.id),
  );
  return approval && { status: [5, 6, 7, order.status][approval.status], reimburseProcessId: approval.processId };
}

const orderOf = (order: SampleOrder) => ({
  ...order,
  ...reimbursementOf(order),
  totalStatus: order.status < 3 ? 1 : 2,
  infoList: order.infoList.map(withFigures),
  countSize: order.infoList.length,
  invoiceTypeText: ['无发票', '专票', '普票'][order.invoiceType],
  purchasePlanName: purchasePlans.get(order.purchasePlanId)?.subjectName,
});

type Listed = ReturnType<typeof planOf | typeof orderOf>;

function found<Row extends Listed>(rows: Row[], { name, totalStatus, ascs }: Query) {
  const namesOf = (row: Listed) => [
    'name' in row ? row.name : row.subjectName,
    ...row.infoList.map(({ materialName }) => materialName),
  ];
  return rows
    .filter((row) => (!totalStatus || row.totalStatus === totalStatus) && namesOf(row).some(containing(name)))
    .sort((a, b) => (ascs ? a.arrivalDate.localeCompare(b.arrivalDate) : b.gmtCreate.localeCompare(a.gmtCreate)));
}

const plansFor = (query: Query) => found(purchasePlans.filter({ projectId: query.projectId }).map(planOf), query);
const ordersFor = (query: Query) => found(purchaseOrders.filter({ projectId: query.projectId }).map(orderOf), query);

const statusAfter = (decision: Decision) => ({ 1: 3, 2: 2, 3: 0 })[decision];

function askForPlan(plan: SamplePlan, more: Partial<NewApproval>) {
  plan.processId = startApproval({
    businessType: 'MATERIAL_SHARE_PROCURE_APPLY',
    title: '采购计划单',
    projectId: plan.projectId,
    inputData: { shareProcureApply: planOf(plan) },
    summary: { 单据名称: plan.subjectName, 到场日期: plan.arrivalDate },
    onDecided: (decision) => Object.assign(plan, { status: statusAfter(decision) }),
    ...more,
  }).processId;
}

function askForOrder(order: SampleOrder, more: Partial<NewApproval>) {
  order.processId = startApproval({
    businessType: 'CASH_REGISTRATION',
    title: '采购单',
    projectId: order.projectId,
    inputData: { cashOrder: orderOf(order) },
    summary: { 单据名称: order.name, 供应商: order.supplierName, 总价: order.totalPrice },
    onDecided(decision) {
      order.status = statusAfter(decision);
      if (decision !== 1) returnWaitingMaterials(order.id);
    },
    ...more,
  }).processId;
}

const asItStands = ({ id, status, gmtCreate }: SamplePlan | SampleOrder): Partial<NewApproval> => ({
  processId: `wf-${id}`,
  state: status === 1 ? 'waiting' : status === 2 ? 'rejected' : 'approved',
  daysAgo: daysSince(gmtCreate),
});
for (const plan of purchasePlans.filter({ status: [1, 2, 3] })) askForPlan(plan, asItStands(plan));
for (const order of purchaseOrders.filter({ status: [1, 2, 3] })) askForOrder(order, asItStands(order));

function submit<Row extends { status: number }>(document: Row) {
  if (document.status !== 0 && document.status !== 2) throw new Refusal('该单据已发起审批');
  return Object.assign(document, { status: 1 });
}

/** Starts the approval of a purchase order; the endpoint also serves cash purchases. */
export function submitPurchaseOrder({ id, approver }: { id: string } & Pick<NewApproval, 'approver'>) {
  const order = submit(purchaseOrders.find(id));
  askForOrder(order, { approver });
  const { projectId, supplierName, processId, infoList } = order;
  takeWaitingMaterials({
    orderId: id,
    projectId,
    supplierName,
    processId,
    method: 2,
    methodText: '已下采购单',
    itemsList: infoList.map(({ orderId: _, ...row }) => ({ ...row, calledCount: row.consumption })),
  });
  return order.processId;
}

const fresh = () => ({ status: 0, creatorName: me.userName, gmtCreate: now() });

export const purchaseOrder: Endpoints = {
  'POST /contract/material/machine/share/page/v2': (query) => page(plansFor(query), query),
  'POST /contract/material/machine/share/app/awaitPage': (query) =>
    page(
      plansFor(query).filter(({ status, infoList }) => status >= 3 && infoList.some((line) => line.status === 3)),
      query,
    ),
  'POST /contract/material/machine/share/count/v2': (query) => {
    const count = (totalStatus: number) => plansFor({ ...query, totalStatus }).length;
    return { purchaseCount: count(1), unHandleCount: count(2), handledCount: count(3) };
  },
  'POST /contract/material/machine/share/get/v1': ({ id, projectId }) =>
    projectId ? blankQuoteOf(id) : planOf(purchasePlans.find(id)),
  'POST /contract/material/machine/share/getInfo/v1': ({ id }) => (id ? shareInfoOf(id) : { creatorPhone: me.phone }),
  'POST /contract/material/machine/share/addOrEdit/v1': ({ id, status: _, ...plan }) =>
    (id ? purchasePlans.change(id, plan) : purchasePlans.add({ ...plan, ...fresh() })).id,
  'POST /contract/material/machine/share/start/process/v1': ({ id, approver }) => {
    const plan = submit(purchasePlans.find(id));
    askForPlan(plan, { approver });
    return plan.processId;
  },
  'GET /contract/material/machine/share/finish': ({ id }) => purchasePlans.change(id, { status: 7 }).id,

  'POST /contract/material/purchase/page': (query) => page(ordersFor(query), query),
  'POST /contract/material/purchase/count': (query) => {
    const count = (totalStatus: number) => ordersFor({ ...query, totalStatus }).length;
    return { unHandleCount: count(1), handledCount: count(2) };
  },
  'POST /contract/material/purchase/get': ({ id }) => orderOf(purchaseOrders.find(id)),
  'POST /contract/material/purchase/addOrEdit': ({ id, status: _, materialTotalPrice, ...sent }) => {
    const order = { otherFees: [], invoiceTaxRate: undefined, ...sent, materialTotal: materialTotalPrice };
    order.inquiryId ??= order.infoList.find((line: MaterialRow) => line.quoteId)?.inquiryId;
    return (id ? purchaseOrders.change(id, order) : purchaseOrders.add({ ...order, ...fresh() })).id;
  },
  'POST /contract/material/purchase/reimburseList': (query) =>
    page(
      ordersFor(query)
        .filter(({ type, status }) => type === 1 && [3, 7, 11].includes(status))
        .map(({ id, gmtCreate, totalPrice, supplierName, infoList }) => ({
          id,
          type: 1,
          calledDate: gmtCreate.slice(0, 10),
          purchaseAmount: totalPrice,
          supplierName,
          materialNameJoin: infoList.map(({ materialName }) => materialName).join('、'),
        })),
      query,
    ),
  'GET /contract/material/purchase/remove': ({ id }) => {
    purchaseOrders.remove(id);
    return true;
  },
};
