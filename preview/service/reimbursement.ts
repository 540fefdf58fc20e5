import { type Endpoints, page } from './types';

const reserves = [
  { id: 'pc1', projectId: 'p1', purpose: '差旅', accumulatedAmount: 5000, balance: 1200 },
  { id: 'pc2', projectId: 'p1', purpose: '零星材料及现场临时用工垫付', accumulatedAmount: 20000, balance: 8650.5 },
  { id: 'pc3', projectId: 'p3', purpose: '办公用品', accumulatedAmount: 1000, balance: 50 },
];

const expenses = ['工人饮用水', '购买扎丝、铁钉', '临时货车运费（含装卸及过路过桥费）', '办公用纸', '工具维修'];

/** Small cash expenses that nobody has been paid back yet. */
const registrations = Array.from({ length: 24 }, (_, i) => ({
  id: `cu${i + 1}`,
  projectId: i % 6 === 5 ? 'p3' : 'p1',
  itemName: expenses[i % expenses.length],
  date: `2026-03-${String(28 - i).padStart(2, '0')}`,
  count: String((i % 4) + 1),
  price: String([36, 128.5, 450, 60][i % 4]),
  totalPrice: String(((i % 4) + 1) * [36, 128.5, 450, 60][i % 4]),
  isPettyPay: i % 3 === 0 ? 1 : 0,
}));

export const reimbursement: Endpoints = {
  'POST /contract/pettyCashSum/listByUserId/v1': ({ projectId }) =>
    reserves.filter((reserve) => reserve.projectId === projectId),
  'POST /contract/cashUse/page/v1': ({ projectId, ...paging }) =>
    page(
      registrations.filter((one) => one.projectId === projectId),
      paging,
    ),
};
