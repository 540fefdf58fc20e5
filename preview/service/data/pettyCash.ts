import type { CashUseRecord } from '~/services/Expense/pettyCash';
import { decimal } from '~/utils/amounts';
import { collection } from '../collection';
import { daysAgo } from './dates';
import { file } from './files';
import { me, people } from './people';

export const reserves = collection(
  [
    { id: 'pc1', projectId: 'p1', purpose: '差旅', accumulatedAmount: 5000, balance: 1200 },
    { id: 'pc2', projectId: 'p1', purpose: '零星材料及现场临时用工垫付', accumulatedAmount: 20000, balance: 8650.5 },
    { id: 'pc3', projectId: 'p3', purpose: '办公用品', accumulatedAmount: 1000, balance: 50 },
  ],
  { name: '备用金', prefix: 'pc' },
);

const expenses = ['工人饮用水', '购买扎丝、铁钉', '临时货车运费（含装卸及过路过桥费）', '办公用纸', '工具维修'];

/** Small cash expenses; the older ones have been paid back. */
export const cashUses = collection<CashUseRecord>(
  Array.from({ length: 30 }, (_, i) => {
    const [count, price] = [(i % 4) + 1, [36, 128.5, 450, 60][i % 4]];
    return {
      id: `cu${i + 1}`,
      projectId: i % 6 === 5 ? 'p3' : 'p1',
      itemName: expenses[i % expenses.length],
      date: daysAgo(i + 1),
      count: String(count),
      price: String(price),
      totalPrice: (count * price).toFixed(2),
      isPettyPay: i % 3 === 0 ? 1 : 0,
      operator: (i % 2 ? people[5] : me).userName,
      remark: i % 4 ? null : '收据已交项目会计',
      voucher: i % 4 ? [] : [file('收据.jpg')],
      status: i < 12 ? 1 : 2,
    };
  }),
  { name: '现金使用登记', prefix: 'cu' },
);

interface Claim {
  amount?: number | string;
  summaryId?: string;
  detailsList?: { id?: string }[];
}

/** An approved reimbursement settles the registrations that it names, and is taken from its reserve. */
export function reimburse({ amount, summaryId, detailsList }: Claim) {
  for (const { id } of detailsList ?? []) if (cashUses.get(id)) cashUses.change(id, { status: 2 });
  const reserve = reserves.get(summaryId);
  if (reserve) reserve.balance = decimal(reserve.balance).minus(decimal(amount)).toNumber();
}
