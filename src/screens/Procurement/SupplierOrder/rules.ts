import type { OrderMaterialLine, SupplierOrder } from '~/services/Procurement/supplierOrder';
import formatAmountInWords, { decimal, sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { isEmpty } from '~/utils/objects';

export const OrderStatusMap: Readonly<Record<string, string>> = {
  1: '待发货',
  2: '待收货',
  3: '未结算',
  4: '结算中',
  5: '已结算',
  6: '已关闭',
};

export const RECEIVABLE = 2;
export const SETTLED = 5;
export const CANCELLED = 6;

type Status = number | null | undefined;

export const isShipped = (status: Status) => Number(status) >= RECEIVABLE && status !== CANCELLED;
export const isReceived = (status: Status) => isShipped(status) && status !== RECEIVABLE;

/** Texts side by side; a missing one leaves no trace. */
export const words = (...parts: (string | number | null | undefined)[]) => parts.join('');

export const kindOf = ({ category, brand }: OrderMaterialLine) =>
  words('物料类目:', category?.categoryName, ' / 品牌:', brand || '-');

function amountOf({ price, despatchQuantity }: OrderMaterialLine) {
  return isEmpty(price) || isEmpty(despatchQuantity)
    ? undefined
    : decimal(price).times(decimal(despatchQuantity)).toNumber();
}

export const amountText = (line: OrderMaterialLine) => `￥${formatNumber(amountOf(line), '0,0.00', '-')}`;

export type Fact = readonly [label: string, value: string | null | undefined];

/** What is known of the shipment. */
export function despatchFacts({ orderBaseInfo, orderDespatchInfo, orderMaterialList }: SupplierOrder): Fact[] {
  const { consignor, despatchDate, despatchWay, carrier, courierNumber, carNumber, remark } = orderDespatchInfo ?? {};
  const amounts = (orderMaterialList ?? []).map(amountOf);
  const total = amounts.includes(undefined) ? undefined : formatAmountInWords(sumOf(amounts));
  const facts: Fact[] = [
    ['合计金额(大写)：', orderBaseInfo?.priceType === 0 ? total : '浮动价格'],
    ['发货人：', consignor?.contactUser],
    ['发货时间：', despatchDate],
    ['发货方式：', despatchWay && (String(despatchWay) === '1' ? '承运' : '快递')],
    ['承运人：', carrier?.contactUser],
    ['承运人电话：', carrier?.contactPhone],
    ['快递单号:', courierNumber],
    ['车牌号：', carNumber],
    ['备注：', remark],
  ];
  return facts.filter(([, value]) => value);
}
