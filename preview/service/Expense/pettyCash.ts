import type { CashUseRecord } from '~/services/Expense/pettyCash';
import { decimal } from '~/utils/amounts';
import { between, collection, containing } from '../collection';
import { daysAgo } from '../data/dates';
import { file } from '../data/files';
import { me, people } from '../data/people';
import { type Endpoints, page, Refusal } from '../types';
import { startApproval } from '../workflow';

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

const withTexts = (one: CashUseRecord) => ({
  ...one,
  isPettyPayText: one.isPettyPay === 1 ? '有' : '否',
  statusText: one.status === 1 ? '未报销' : '已报销',
  isEditDelete: one.status === 1 ? 1 : 0,
});

/** By the first digits of a card's number. */
const banks: Record<string, string> = {
  6222: '中国工商银行',
  6217: '中国建设银行',
  6228: '中国农业银行',
  6225: '招商银行',
};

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

export const pettyCash: Endpoints = {
  'POST /contract/pettyCashSum/listByUserId/v1': ({ projectId }) => reserves.filter({ projectId }),
  'POST /contract/apply/payment/getBankName/v1': ({ bankCardNo }) => {
    const name = banks[String(bankCardNo).slice(0, 4)];
    return name ? { name } : null;
  },
  'POST /contract/pettyCash/add/v1': ({ approver, ...reserveFund }) => {
    const { projectId, purpose } = reserveFund;
    const amount = Number(reserveFund.amount);
    if (!(amount > 0)) throw new Refusal('申请金额必须大于0');
    return startApproval({
      title: '备用金申请',
      businessType: 'PETTY_CASH_APPLY',
      inputData: { reserveFund },
      projectId,
      approver,
      summary: { 备用金用途: purpose, 申请金额: amount },
      onDecided: (decision) =>
        decision === 1 && reserves.add({ projectId, purpose, accumulatedAmount: amount, balance: amount }),
    }).processId;
  },

  'POST /contract/cashUse/page/v1': ({ projectId, status, ...paging }) => cashUses.page(paging, { projectId, status }),
  'POST /contract/app/cashUse/page/v1': ({ projectId, itemName, operator, startDate, endDate, ...paging }) => {
    const where = {
      projectId,
      itemName: containing(itemName),
      operator: containing(operator),
      date: between(startDate, endDate),
    };
    return page(cashUses.filter(where).map(withTexts), paging);
  },
  'GET /contract/app/cashUse/get/v1': ({ id }) => withTexts(cashUses.find(id)),
  'POST /contract/app/cashUse/add/v1': (sent) =>
    (sent.id ? cashUses.change(sent.id, sent) : cashUses.add({ ...sent, status: 1 })).id,
  'POST /contract/cashUse/remove/v1': ({ id }) => cashUses.remove(id),
};
