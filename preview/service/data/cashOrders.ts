import type { MaterialRow } from '~/services/Material/material';
import type { CashPurchaseOrder } from '~/services/Procurement/cashPurchase';
import { decimal, sumOf } from '~/utils/amounts';
import { collection } from '../collection';
import { factsOf } from './applications';
import { company } from './company';
import { daysAgo, timeAgo } from './dates';
import { file } from './files';
import { me } from './people';
import { projects } from './projects';
import { accountOf, suppliers } from './suppliers';

export type Bought = [material: number, calledCount: number, price: number, brand?: string];

export const boughtLines = (lines: readonly Bought[]): MaterialRow[] =>
  lines.map(([material, calledCount, price, brand]) => ({ ...factsOf(material), calledCount, price, brand }));

export const amountOf = (lines: readonly MaterialRow[] | null | undefined) =>
  sumOf(lines, ({ calledCount, price }) => decimal(calledCount).times(decimal(price)).toNumber());

export function deliveryTo(projectId?: string) {
  const project = projects.find(({ id }) => id === projectId) ?? projects[0];
  return {
    calledDate: daysAgo(0),
    deliveryAllAddress: `${project.address}工地东门`,
    purchaseUnitContact: me.userName,
    purchaseUnitPhone: me.phone,
    customProjectName: project.name,
    purchaseUnitName: company.name,
  };
}

export type SampleCashOrder = CashPurchaseOrder & { orderId: string };

function order(
  number: number,
  days: number,
  settlementMethod: number,
  status: number,
  lines: Bought[],
): SampleCashOrder {
  const { supplierId, supplierName, contacts, phone } = suppliers[settlementMethod ? 0 : 2];
  const itemsList = boughtLines(lines).map((line) => ({ ...line, approachDate: daysAgo(days - 1) }));
  const account = {
    cashSupplierName: supplierName,
    cashBankAccount: accountOf(supplierId).bankCardNo,
    cashBank: accountOf(supplierId).openBank,
    cashVoucher: [file('付款凭证.jpg')],
  };
  return {
    ...deliveryTo('p1'),
    ...(settlementMethod ? account : undefined),
    orderId: `cash${number}`,
    id: `cash${number}`,
    projectId: 'p1',
    projectName: projects[0].name,
    callOrderName: factsOf(lines[0][0]).materialName?.slice(0, 24),
    supplierId,
    supplierName,
    supplierContact: contacts,
    supplierPhone: phone,
    callUserId: me.userId,
    callUserName: me.userName,
    calledDate: daysAgo(days),
    gmtCreate: timeAgo(days),
    settlementMethod,
    status,
    approvalStatus: status === 1 || status === 2 ? 4 : undefined,
    itemsList,
    totalPrice: amountOf(itemsList),
  };
}

export const cashOrders = collection<SampleCashOrder, 'orderId'>(
  [
    order(1, 0, 0, -1, [[7, 20, 24.5, '赛邦']]),
    order(2, 0, 0, 0, [[8, 36, 16.8]]),
    order(3, 1, 0, 1, [
      [5, 2, 435, '海螺'],
      [6, 5, 130],
    ]),
    order(4, 9, 0, 3, [[3, 300, 3.6]]),
    order(5, 2, 1, 2, [[4, 260, 18.4]]),
    order(6, 5, 1, -1, [[1, 3.2, 3880, '沙钢']]),
  ],
  { name: '现金采购单', key: 'orderId', prefix: 'cash' },
);
