import { between } from '../collection';
import { amountOf, cashOrders, type SampleCashOrder } from '../data/cashOrders';
import { now } from '../data/dates';
import { icon } from '../data/pictures';
import { type Endpoints, page, Refusal } from '../types';
import { approvals, type NewApproval, startApproval } from '../workflow';
import { submitPurchaseOrder } from './purchaseOrder';

const NOT_SUBMITTED = -1;
const REJECTED = 3;
/** Of the payment or reimbursement, by the status of its approval; a revoked one can be started again. */
const followUpStatus = [1, 2, 3, 4];

const approvalOf = (order: SampleCashOrder, businessType: string, word: string): NewApproval => ({
  businessType,
  title: word,
  projectId: order.projectId ?? undefined,
  inputData: { cashProcurement: { ...order }, settlementMethod: order.settlementMethod },
  summary: { 单据名称: `${order.callOrderName}采购单`, 供应商: order.supplierName, 总价: order.totalPrice },
});

function askForOrder(order: SampleCashOrder, more: Partial<NewApproval>) {
  const onDecided: NewApproval['onDecided'] = (decision) =>
    Object.assign(
      order,
      { 1: { status: 1, approvalStatus: 4 }, 2: { status: REJECTED }, 3: { status: NOT_SUBMITTED } }[decision],
    );
  order.selfApprovalId = startApproval({
    ...approvalOf(order, 'CASH_REGISTRATION', '现金采购'),
    onDecided,
    ...more,
  }).processId;
  return order.selfApprovalId;
}

for (const order of cashOrders.rows) {
  const state = (['waiting', 'approved', 'approved', 'rejected'] as const)[Number(order.status)];
  if (state)
    askForOrder(order, {
      processId: `wf-${order.orderId}`,
      state,
      daysAgo: Math.floor((Date.now() - Date.parse(`${order.calledDate}T00:00`)) / 86_400_000),
    });
}

/** A reimbursement is an approval from a template, which only names the order among its documents. */
const followUpOf = ({ orderId, approvalId }: SampleCashOrder) =>
  approvals.get(approvalId) ??
  approvals.rows.find(({ inputData }) =>
    inputData.expense?.sporadicList?.some(({ id }: { id: string }) => id === orderId),
  );

function shown(order: SampleCashOrder) {
  const followUp = followUpOf(order);
  const isOpen = order.status === NOT_SUBMITTED || order.status === REJECTED;
  return {
    ...order,
    id: order.orderId,
    date: order.gmtCreate?.slice(0, 10),
    approvalId: followUp?.processId,
    approvalStatus: followUp ? followUpStatus[followUp.status] : order.approvalStatus,
    cashApprovalOpen: true,
    canEdit: isOpen,
    canRemove: isOpen,
  };
}

function openOrder(orderId: string) {
  const order = cashOrders.find(orderId);
  if (!shown(order).canEdit) throw new Refusal('该采购单已提交审批');
  return order;
}

const stored = ({ status: _, ...sent }: SampleCashOrder) => ({
  ...sent,
  settlementMethod: Number(sent.settlementMethod),
  totalPrice: amountOf(sent.itemsList),
});

export const cashPurchase: Endpoints = {
  'POST /category/procurement/cash/page': (query) => {
    const { projectId, settlementMethod, supplierId, approvalStatus, startDate, endDate } = query;
    const rows = cashOrders
      .filter({ projectId, settlementMethod, supplierId, gmtCreate: between(startDate, endDate) })
      .map(shown)
      .filter((order) => !approvalStatus || order.approvalStatus === approvalStatus);
    const days = [...new Set(rows.map(({ date }) => date))];
    const groupDate = days.map((date) => ({ date, count: rows.filter((row) => row.date === date).length }));
    return { ...page(rows, query), groupDate };
  },
  'GET /category/procurement/cash/getCashOrder': ({ orderId }) => shown(cashOrders.find(orderId)),
  'POST /category/procurement/cash/create': (sent) =>
    cashOrders.add({ ...stored(sent), status: NOT_SUBMITTED, gmtCreate: now() }).orderId,
  'POST /category/procurement/cash/update': (sent) => Object.assign(openOrder(sent.orderId), stored(sent)).orderId,
  'GET /category/procurement/cash/delete': ({ orderId }) => cashOrders.remove(openOrder(orderId).orderId),

  'POST /contract/material/purchase/start/process': (sent) => {
    if (!sent.orderId) return submitPurchaseOrder(sent);
    return askForOrder(Object.assign(openOrder(sent.orderId), { status: 0 }), { approver: sent.approver });
  },
  'POST /category/procurement/cash/startProcess': ({ orderId, approver }) => {
    const order = cashOrders.find(orderId);
    if (![3, 4].includes(Number(shown(order).approvalStatus))) throw new Refusal('该采购单现在不能发起付款申请');
    order.approvalId = startApproval({
      ...approvalOf(order, 'CASH_PURCHASE_REIMBURSEMENT', '现金采购付款申请'),
      approver,
    }).processId;
    return order.approvalId;
  },
  'GET /category/procurement/cash/selectableFlows': () => [
    { id: 'flow-expense', name: '费用报销', icon: icon('报', '#E07B2E') },
  ],
};
