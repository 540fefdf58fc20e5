import { decimal, sumOf } from '~/utils/amounts';
import { calledOrders, type Purchase } from './calledOrders';
import { callOrders, nameOfCall, type SampleCallOrder } from './callOrders';
import { cashOrders, type SampleCashOrder } from './cashOrders';
import { purchaseOrders, type SampleOrder } from './purchaseOrders';
import { receipts } from './receipts';

// Whoever stands at the gate doesn't care on which form the goods were ordered.

export const [WAITING, RECEIVED] = [1, 2];

export type Order = Purchase | SampleCallOrder | SampleCashOrder;

export const findOrder = (id: unknown): Order | undefined =>
  calledOrders.get(id) ?? callOrders.get(id) ?? cashOrders.get(id);

/** The orders whose goods have yet to come, newest first. */
export const ordersDue = (): Order[] =>
  [calledOrders, callOrders, cashOrders]
    .flatMap((orders): Order[] => orders.filter({ status: WAITING }))
    .sort((a, b) => String(b.calledDate).localeCompare(String(a.calledDate)));

const isFirstVersion = (order: Order): order is Purchase => !('orderId' in order && order.orderId);

/** Any order as the first version of its kind is answered. */
export const asFirstVersion = (order: Order): Purchase =>
  isFirstVersion(order)
    ? order
    : {
        ...(order as Purchase),
        id: order.orderId as string,
        source: 'source' in order ? order.source : 1,
        approachDate: order.itemsList?.[0]?.approachDate as string,
        contactUser: order.supplierContact,
        contactPhone: order.supplierPhone,
        creatorName: order.callUserName,
      };

/** Any order as the second version is answered. */
export const asSecondVersion = (order: Order) =>
  isFirstVersion(order)
    ? {
        ...order,
        orderId: order.id,
        callOrderName: nameOfCall(order.itemsList),
        supplierContact: order.contactUser,
        supplierPhone: order.contactPhone,
        date: order.calledDate,
      }
    : { source: 1, ...order, id: order.orderId, date: order.calledDate };

/** The lines of all calls and cash purchases made from a purchase order, each with what has come of it so far. */
const linesFrom = (purchaseOrderId: string, exceptId?: string) =>
  [...callOrders.rows, ...cashOrders.rows, ...calledOrders.rows]
    .filter((order) => !('orderId' in order) || order.orderId !== exceptId)
    .flatMap((order) => {
      const receipt = receipts.get('receiptOrderId' in order ? order.receiptOrderId : undefined);
      return (order.itemsList ?? [])
        .filter((row) => row.orderId === purchaseOrderId)
        .map((row) => ({
          ...row,
          received: receipt?.itemInfoList.find((one) => one.supplierMaterial === row.supplierMaterial),
        }));
    });

/** What can still be called of a purchase order. What a delivery was short of can be called again. */
export function leftToCall({ id, infoList }: SampleOrder, exceptId?: string) {
  const lines = linesFrom(id, exceptId);
  return infoList.flatMap((row) => {
    const called = lines.filter((one) => one.supplierMaterial === row.supplierMaterial);
    const taken = sumOf(called, ({ received, calledCount }) => (received ? received.receiptCount : calledCount));
    const count = decimal(row.consumption).minus(taken).toNumber();
    return count > 0 ? { ...row, count } : [];
  });
}

/** What is to be paid for a piecemeal order: what was delivered of it, or all where nothing had to be called. */
export function owedFor(order: SampleOrder) {
  const lines = linesFrom(order.id);
  if (!lines.length) return order.totalPrice;
  const goods = sumOf(lines, ({ received, price }) => decimal(received?.receiptCount).times(decimal(price)));
  return goods && sumOf([goods, ...order.otherFees.map(({ sumSymbol, amount }) => sumSymbol * Number(amount))]);
}

/** The approved purchase orders as the material pickers offer them, until all of their materials have been called. */
export const ordersToPickFrom = (projectId?: string, supplierId?: string, exceptId?: string) =>
  purchaseOrders
    .filter({ projectId, supplierId, status: (status: number) => status >= 3 })
    .map((order) => ({
      orderId: order.id,
      callOrderName: `${order.name}采购单`,
      items: leftToCall(order, exceptId).map((row) => ({
        ...row,
        id: `${order.id}-${row.supplierMaterial}`,
        orderId: order.id,
      })),
    }))
    .filter(({ items }) => items.length);
