import type { CallOrder } from '~/services/Procurement/callMaterial';
import type { PiecemealPurchase } from '~/services/Procurement/piecemeal';
import { collection } from '../collection';
import { type Bought, boughtLines } from './cashOrders';
import { daysAgo } from './dates';
import { file } from './files';
import { findMaterial } from './materials';
import { me, people } from './people';
import { projects } from './projects';
import { suppliers } from './suppliers';

export type Purchase = PiecemealPurchase & Pick<CallOrder, 'approvalId' | 'receiptOrderId'> & { id: string };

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
  call(2, 1, 0, [[1, 10, 3795, '沙钢']]),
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
