/*
 * Serves the endpoints of purchase orders and runs their approvals. Stored orders are turned into
 * rows by orderOf, which adds totals, texts and the state of a reimbursement, and the lists filter
 * on those derived rows. Submitting an order starts its approval and takes its lines out of the
 * waiting materials; a refusal gives them back. Orders already submitted get their approvals on
 * load.
 */
import type { MaterialRow } from '~/services/Material/material';
import { returnWaitingMaterials, takeWaitingMaterials } from '../data/applications';
import {
  asItStands,
  type DocumentQuery,
  found,
  fresh,
  purchaseOrders,
  purchasePlans,
  type SampleOrder,
  statusAfter,
  submit,
  withFigures,
} from '../data/purchaseOrders';
import { type Endpoints, page } from '../types';
import { approvals, type NewApproval, startApproval } from '../workflow';

/** A reimbursement is an approval from a template, which only names the order among its documents. */
function reimbursementOf(order: SampleOrder) {
  const approval = approvals.rows.find(({ inputData }) =>
    inputData.expense?.sporadicList?.some(({ id }: { id: string }) => id === order.id),
  );
  // Approval status 0, 1 or 2 shows the order as 5, 6 or 7, while 3 leaves the order's own status.
  // Without an approval the result is undefined, and spreading it in orderOf adds nothing.
  return approval && { status: [5, 6, 7, order.status][approval.status], reimburseProcessId: approval.processId };
}

/**
 * The reimbursement may replace the status shown, but totalStatus is taken from the stored one:
 * below 3 gives 1, otherwise 2.
 */
const orderOf = (order: SampleOrder) => ({
  ...order,
  ...reimbursementOf(order),
  totalStatus: order.status < 3 ? 1 : 2,
  infoList: order.infoList.map(withFigures),
  countSize: order.infoList.length,
  invoiceTypeText: ['无发票', '专票', '普票'][order.invoiceType],
  purchasePlanName: purchasePlans.get(order.purchasePlanId)?.subjectName,
});

export const ordersFor = (query: DocumentQuery) =>
  found(purchaseOrders.filter({ projectId: query.projectId }).map(orderOf), query);

/**
 * The approval receives the row as orderOf builds it at this moment, before processId is written
 * to the order.
 */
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

for (const order of purchaseOrders.filter({ status: [1, 2, 3] })) askForOrder(order, asItStands(order));

/** Starts the approval of a purchase order; the endpoint also serves cash purchases. */
export function submitPurchaseOrder({ id, approver }: { id: string } & Pick<NewApproval, 'approver'>) {
  // The order of steps matters: submit first, then the approval, which sets the processId that the
  // next lines read.
  const order = submit(purchaseOrders.find(id));
  askForOrder(order, { approver });
  const { projectId, supplierName, processId, infoList } = order;
  // Method 2 is shared with called orders, so methodText supplies a label of its own. Each row's
  // consumption is passed as its calledCount, and its orderId is dropped.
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

export const purchaseOrder: Endpoints = {
  'POST /contract/material/purchase/page': (query) => page(ordersFor(query), query),
  'POST /contract/material/purchase/count': (query) => {
    // Runs the same search with totalStatus replaced, so the counts follow the other filters in
    // the query.
    const count = (totalStatus: number) => ordersFor({ ...query, totalStatus }).length;
    return { unHandleCount: count(1), handledCount: count(2) };
  },
  'POST /contract/material/purchase/get': ({ id }) => orderOf(purchaseOrders.find(id)),
  'POST /contract/material/purchase/addOrEdit': ({ id, status: _, materialTotalPrice, ...sent }) => {
    // The defaults stand before the spread, so an edit that omits the fees or the tax rate still
    // writes them. The sent status is discarded, leaving it to submit and the approval.
    const order = { otherFees: [], invoiceTaxRate: undefined, ...sent, materialTotal: materialTotalPrice };
    // Without an inquiryId of its own, the order takes that of the first line with a quoteId.
    order.inquiryId ??= order.infoList.find((line: MaterialRow) => line.quoteId)?.inquiryId;
    return (id ? purchaseOrders.change(id, order) : purchaseOrders.add({ ...order, ...fresh() })).id;
  },
  'GET /contract/material/purchase/remove': ({ id }) => {
    purchaseOrders.remove(id);
    return true;
  },
};
