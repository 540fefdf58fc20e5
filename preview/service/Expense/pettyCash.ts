import type { CashUseRecord } from '~/services/Expense/pettyCash';
import { between, containing } from '../collection';
import { cashUses, reserves } from '../data/pettyCash';
import { type Endpoints, page, Refusal } from '../types';
import { startApproval } from '../workflow';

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
