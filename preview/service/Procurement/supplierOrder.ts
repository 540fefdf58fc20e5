/*
 * Serves the supplier order endpoints: a list per project, the detail and the receipt of goods.
 * Six orders are built on load by `order`, which derives dates, despatch and receipt from the
 * order's number and status. Receiving moves an order from status 2 to 3 and fills in the same
 * receipt fields that orders built as received already have. The orders are changed in place, so
 * list and detail show the receipt afterwards.
 */
import type { ReceiptSubmission } from '~/services/Procurement/supplierOrder';
import { collection } from '../collection';
import { factsOf } from '../data/applications';
import { company } from '../data/company';
import { daysAgo, now, timeAgo } from '../data/dates';
import { fileUrl } from '../data/files';
import { me } from '../data/people';
import { projects } from '../data/projects';
import { suppliers } from '../data/suppliers';
import { type Endpoints, page, Refusal } from '../types';

/**
 * `material` is the number handed to factsOf, not an id.
 */
type Line = [material: number, quantity: number, price: number, brand?: string];

function order(number: number, orderStatus: number, supplier: number, lines: Line[], isFloating = false) {
  const { supplierId, supplierName, contacts } = suppliers[supplier];
  // Spreads the orders over time, three days apart. Order 1 was created 3 days ago, was despatched
  // 1 day ago if shipped, and is due a day from now (3 - 4 = -1).
  const days = 3 * number;
  // Status 2 to 5 counts as shipped and 3 to 5 as received. Status 6 is closed and has neither,
  // but gets a closing date and reason instead.
  const isShipped = orderStatus > 1 && orderStatus < 6;
  const isReceived = isShipped && orderStatus > 2;
  const receipt = {
    code: `SH2600${number}`,
    receivingDate: timeAgo(days - 2, '14:10:00'),
    operator: { userName: '吴思远' },
    receivingEvidenceBuildUrl: [fileUrl('材料进场.jpg'), fileUrl('送货单.jpg')],
    remark: '数量与送货单一致',
  };
  return {
    id: `so${number}`,
    projectId: 'p1',
    orderBaseInfo: {
      orderCode: `JH2600${number}`,
      orderStatus,
      supplierId,
      supplierName,
      projectName: projects[0].name,
      companyName: company.name,
      createDate: timeAgo(days),
      priceType: Number(isFloating),
      ...(orderStatus === 6 ? { closeDate: timeAgo(days - 1), closeReason: '设计变更，规格需要调整' } : undefined),
    },
    orderReceivingInfo: {
      provisionsArrivalDate: daysAgo(days - 4),
      address: { allAddress: `${projects[0].address}工地东门` },
      contactInfo: { contactUser: me.userName, contactPhone: me.phone },
      ...(isReceived ? receipt : undefined),
    },
    orderDespatchInfo: isShipped
      ? {
          despatchDate: timeAgo(days - 2),
          despatchWay: '1',
          consignor: { contactUser: contacts },
          carrier: { contactUser: '刘师傅', contactPhone: '13757100321' },
          carNumber: '浙A·8K352',
        }
      : undefined,
    orderMaterialList: lines.map(([material, quantity, price, brand]) => {
      // Name, specification and unit come from the shared material facts. The despatched and
      // received quantities equal the ordered one, or stay undefined until that stage is reached.
      const { materialName, specification, unit, materialSubjectName } = factsOf(material);
      return {
        id: `so${number}-${material}`,
        materialName,
        materialCode: `WL00${material}`,
        category: { categoryName: materialSubjectName },
        brand,
        specification,
        unit,
        price,
        type: Number(isFloating),
        orderQuantity: quantity,
        despatchQuantity: isShipped ? quantity : undefined,
        receivedQuantity: isReceived ? quantity : undefined,
      };
    }),
  };
}

/**
 * Orders 1 and 2 have status 2 and are the ones that can be received at first. Order 2 is also the
 * only one with a floating price.
 */
const orders = collection(
  [
    order(1, 2, 2, [
      [5, 12.5, 425, '海螺'],
      [6, 30, 126],
      [3, 2400, 3.2, '开元'],
    ]),
    order(2, 2, 0, [[1, 32, 3840, '沙钢']], true),
    order(3, 1, 1, [[2, 260, 458.5]]),
    order(4, 3, 0, [[4, 300, 17.5, '友发']]),
    order(5, 5, 1, [[2, 2600, 458.5]]),
    order(6, 6, 2, [[8, 120, 16.2, '伟星']]),
  ],
  { name: '订单' },
);

function receive({ orderId, orderMaterialCountList, receivingEvidenceUrl, remark }: ReceiptSubmission) {
  const { orderBaseInfo, orderReceivingInfo, orderMaterialList } = orders.find(orderId);
  // Also stops a second receipt, since the first one raises the status to 3.
  if (orderBaseInfo.orderStatus !== 2) throw new Refusal('该订单当前不能收货');
  // Keeps the order of the lines, as the counts are written back by index. A line missing from the
  // submission becomes NaN.
  const counts = orderMaterialList.map((line) =>
    Number(orderMaterialCountList.find(({ id }) => id === line.id)?.count),
  );
  // NaN fails this comparison, so a missing or unreadable count is refused along with negative
  // ones; zero passes. Nothing has been written yet at this point, so a refusal leaves the order
  // as it was.
  if (!counts.every((count) => count >= 0)) throw new Refusal('实收数量不正确');
  for (const [index, line] of orderMaterialList.entries()) line.receivedQuantity = counts[index];
  orderBaseInfo.orderStatus = 3;
  // The receipt code reuses the order's number: JH26001 becomes SH26001.
  Object.assign(orderReceivingInfo, {
    code: orderBaseInfo.orderCode.replace('JH', 'SH'),
    receivingDate: now(),
    operator: { userName: me.userName },
    receivingEvidenceBuildUrl: receivingEvidenceUrl,
    remark,
  });
  return true;
}

/**
 * The list wraps each line's category in an array, while the detail returns the single object as
 * stored.
 */
export const supplierOrder: Endpoints = {
  'POST /procurement/order/company/page/v1': ({ projectId, ...paging }) =>
    page(
      orders.filter({ projectId }).map(({ id, orderBaseInfo, orderMaterialList }) => ({
        id,
        ...orderBaseInfo,
        orderMaterialList: orderMaterialList.map((line) => ({ ...line, category: [line.category] })),
      })),
      paging,
    ),
  'GET /procurement/order/detail/v1': ({ id }) => orders.find(id),
  'POST /procurement/order/receive/v1': receive,
};
