import type { MaterialRow } from '~/services/Material/material';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { collection } from '../collection';
import { type Bought, boughtLines, deliveryTo } from './cashOrders';
import { daysAgo } from './dates';
import { findMaterial } from './materials';
import { people } from './people';
import { projects } from './projects';
import { suppliers } from './suppliers';

export type SampleCallOrder = CallOrder & { orderId: string };

/** Without the remark in brackets the first material's name fits the form. */
export const nameOfCall = (lines: readonly MaterialRow[] | null | undefined) =>
  lines?.[0]?.materialName?.split('（')[0];

function order(number: number, days: number, supplier: number, status: number, lines: Bought[]): SampleCallOrder {
  const { supplierId, supplierName, contacts, phone } = suppliers[supplier];
  const { userId, userName } = people[number % 3];
  const orderId = `called${number}`;
  const itemsList = boughtLines(lines).map(
    (line, i): MaterialRow => ({
      ...findMaterial(line),
      ...line,
      id: `${orderId}-${i + 1}`,
      approachDate: daysAgo(days - 2),
    }),
  );
  return {
    ...deliveryTo('p1'),
    orderId,
    source: 2,
    projectId: 'p1',
    projectName: projects[0].name,
    callOrderName: nameOfCall(itemsList),
    supplierId,
    supplierName,
    supplierContact: contacts,
    supplierPhone: phone,
    callUserId: userId,
    callUserName: userName,
    calledDate: daysAgo(days),
    remark: number === 2 ? '早上七点前到场，从东门进' : undefined,
    status,
    itemsList,
  };
}

/** Call orders of the second version: 1 waits for its delivery, 2 has been received. */
export const callOrders = collection<SampleCallOrder, 'orderId'>(
  [
    order(1, 0, 0, 1, [[1, 12, 3795, '沙钢']]),
    order(2, 1, 1, 1, [[2, 80, 452, '海盛']]),
    order(3, 3, 2, 1, [
      [5, 10, 415, '海螺'],
      [6, 30, 120],
    ]),
    order(4, 8, 2, 2, [[3, 4200, 3.1]]),
    order(5, 15, 0, 2, [[1, 12, 3795, '中天']]),
  ],
  { name: '叫料单', key: 'orderId', prefix: 'called' },
);
