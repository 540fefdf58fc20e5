import dayjs from 'dayjs';
import type { PlanAddCheck, PlanAmountLog, PlanChange } from '~/services/Payment/paymentPlan';
import { decimal, sumOf } from '~/utils/amounts';
import { collection, containing } from '../collection';
import { categoryTexts, signedContracts } from '../data/contracts';
import { now, timeAgo } from '../data/dates';
import { figuresOf } from '../data/payments';
import { me, people } from '../data/people';
import { type Endpoints, page, Refusal } from '../types';
import { type NewApproval, startApproval } from '../workflow';

const [OPEN, PASSED, RUNNING, REJECTED, LAPSED] = [0, 1, 2, 3, 4];
const statusTexts = ['待排款', '已通过', '审批中', '已拒绝', '已过期'];

interface Plan {
  id: string;
  projectId: string;
  month: string;
  date: string;
  status: number;
  availableAmount: number;
  operator: string;
  operateTime: string;
}

interface Item {
  id: string;
  planId: string;
  supplierId: string;
  supplierName: string;
  planAmount: number;
  updateList: PlanAmountLog[];
}

const plans = collection<Plan>([], { name: '排款计划', prefix: 'plan' });
const items = collection<Item>([], { name: '排款明细' });

const creation: Record<string, PlanAddCheck> = { p1: { isAdd: 1 }, p2: { isAdd: 2, deadline: -1 } };

const payable = (projectId: string, supplierId?: string) =>
  signedContracts(projectId, supplierId).filter(({ category }) => category !== 6);

/** Over all contracts of a supplier, or of the whole project. */
function settled(projectId: string, supplierId?: string) {
  const all = payable(projectId, supplierId).map(({ id, partyBId }) =>
    figuresOf({ projectId, supplierId: partyBId, contractId: id }),
  );
  const accumulateSettlementAmount = sumOf(all, 'accumulateSettlementAmount');
  const accumulateContractAmount = sumOf(all, 'accumulatePayableAmount');
  const paid = sumOf(all, 'accumulatePaymentAmount');
  return {
    accumulateSettlementAmount,
    accumulateContractAmount,
    accumulatePaymentAmount: paid,
    paymentRatio: accumulateSettlementAmount && paid / accumulateSettlementAmount,
    settlementBalanceAmount: sumOf([accumulateSettlementAmount, -paid]),
    contractBalanceAmount: sumOf([accumulateContractAmount, -paid]),
  };
}

function addPlan(projectId: string, monthsAgo: number, status: number, id = '') {
  const month = dayjs().subtract(monthsAgo, 'month').startOf('month');
  const plan = plans.add({
    id,
    projectId,
    status,
    month: month.format('YYYY-MM-DD'),
    date: month.format('YYYY-MM-DD'),
    availableAmount: projectId === 'p1' ? 500000 : 80000,
    operator: people[9].userName,
    operateTime: id ? timeAgo(0) : now(),
  });
  for (const [supplierId, supplierName] of new Map(payable(projectId).map((one) => [one.partyBId, one.partyBUnit]))) {
    const share = decimal(settled(projectId, supplierId).contractBalanceAmount).times(monthsAgo % 3 ? 0.6 : 0.8);
    const planAmount = Math.max(share.round(-3, 0).toNumber(), 0);
    items.add({
      id: `${plan.id}-${supplierId}`,
      planId: plan.id,
      supplierId,
      supplierName,
      planAmount,
      updateList: [],
    });
  }
  return plan;
}

const linesOf = (planId: string, supplierName?: string) =>
  items
    .filter({ planId, supplierName: containing(supplierName) })
    .reverse()
    .map((item) => ({
      ...item,
      ...settled(plans.find(planId).projectId, item.supplierId),
      isUpdate: Number(item.updateList.length > 0),
    }));

const totalOf = (planId: string) => sumOf(items.filter({ planId }), 'planAmount');
const needsApproval = ({ projectId }: Plan) => Number(projectId === 'p1');

function openPlan(id: string) {
  const plan = plans.find(id);
  if (plan.status !== OPEN) throw new Refusal('该排款计划已提交，不能修改');
  return plan;
}

function setAmount(itemId: string, amount: unknown) {
  const item = items.find(itemId);
  const change = { operator: me.userName, operateTime: now() };
  Object.assign(openPlan(item.planId), change);
  item.planAmount = decimal(amount).toNumber();
  item.updateList.unshift({ ...change, id: `log${item.updateList.length}`, updateAmount: item.planAmount });
}

function submit(plan: Plan, more?: Partial<NewApproval>) {
  const accumulatePlanAmount = totalOf(plan.id);
  const contractUnpaidAmount = settled(plan.projectId).contractBalanceAmount;
  plan.status = RUNNING;
  startApproval({
    title: '排款申请',
    projectId: plan.projectId,
    summary: { 排款月份: plan.month.slice(0, 7), 排款金额: accumulatePlanAmount },
    inputData: { planPayApply: { accumulatePlanAmount, contractUnpaidAmount, itemList: linesOf(plan.id) } },
    onDecided: (decision) => plans.change(plan.id, { status: [PASSED, REJECTED, OPEN][decision - 1] }),
    ...more,
  });
}

for (let ago = 13; ago >= 0; ago--) addPlan('p1', ago, [OPEN, OPEN, REJECTED, LAPSED][ago] ?? PASSED, `plan${ago + 1}`);
addPlan('p2', 0, OPEN, 'plan20');
setAmount('plan1-s1', 120000);
submit(plans.find('plan2'), { processId: 'wf-plan', applicant: people[9], state: 'running', daysAgo: 4 });

/** What this month's plan has for each supplier. */
export function plannedSuppliers(projectId: string, supplierName?: string) {
  const [plan] = plans.filter({ projectId, month: dayjs().format('YYYY-MM-01') });
  return plan ? linesOf(plan.id, supplierName) : [];
}

export const paymentPlan: Endpoints = {
  'POST /contract/app/paymentPlan/page/v1': ({ projectId, ...paging }) =>
    page(
      plans.filter({ projectId }).map((plan) => ({
        ...plan,
        summaryAmount: totalOf(plan.id),
        statusText: statusTexts[plan.status],
        isEditable: Number(plan.status === OPEN),
        isAgain: Number(plan.status === REJECTED),
        isApproval: needsApproval(plan),
      })),
      paging,
    ),
  'POST /contract/app/paymentPlan/isAdd/v1': ({ projectId }) => creation[projectId] ?? { isAdd: 0 },
  'POST /contract/app/paymentPlan/add/v1': ({ projectId }) => {
    if (plans.filter({ projectId }).some(({ month }) => dayjs().isBefore(month)))
      return { isSuccess: false, tips: '下月排款计划已生成，请勿重复添加' };
    addPlan(projectId, -1, OPEN);
    return { isSuccess: true };
  },

  'GET /contract/app/paymentPlan/get/v1': ({ planId }) => ({
    availableAmount: plans.find(planId).availableAmount,
    accumulatePlanAmount: totalOf(planId),
    planSummaryAmount: totalOf(planId),
  }),
  'GET /contract/app/paymentPlan/funds/get/v1': ({ planId }) => {
    const { projectId, availableAmount } = plans.find(planId);
    const { contractBalanceAmount: owed, ...figures } = settled(projectId);
    const planSummaryAmount = totalOf(planId);
    const balance = sumOf([owed, -planSummaryAmount]);
    return { ...figures, availableAmount, planSummaryAmount, contractUnpaidAmount: owed, balance };
  },
  'POST /contract/app/paymentPlan/monthly/item/page/v1': ({ planId, supplierName, descs, ...paging }) => {
    const by = descs === 'contract_balance_amount' ? 'contractBalanceAmount' : 'planAmount';
    return page(
      linesOf(planId, supplierName).sort((a, b) => b[by] - a[by]),
      paging,
    );
  },
  'POST /contract/app/paymentPlan/item/page/v1': ({ projectId, supplierName, ...paging }) =>
    page(plannedSuppliers(projectId, supplierName), paging),
  'GET /contract/app/paymentPlan/item/get/v1': ({ itemId }) => {
    const { updateList, ...item } = items.find(itemId);
    const { projectId } = plans.find(item.planId);
    const [main] = payable(projectId, item.supplierId);
    return {
      ...item,
      ...settled(projectId, item.supplierId),
      supplierTypeText: categoryTexts[main.category].replace('合同', ''),
      mainProducts: main.budgetMaterialList?.map(({ materialName }) => materialName).join('、'),
      mainContractId: main.id,
      mainContractName: main.contractName,
      category: main.category,
      isLitigation: main.isLitigation,
      contractPaymentDesc: `<h3>付款方式</h3><p>${main.projectMoney}</p><p>付款前，乙方应提供<b>等额增值税专用发票</b>。</p>`,
      logList: updateList,
    };
  },

  'POST /contract/app/paymentPlan/edit/v1': ({ planId, planSummaryAmount, itemList }: PlanChange) => {
    if (planSummaryAmount !== totalOf(openPlan(planId).id)) throw new Refusal('排款计划已被他人修改，请刷新后重试');
    for (const { id, planAmount } of itemList) setAmount(id, planAmount);
  },
  'POST /contract/app/paymentPlan/item/edit/v1': ({ itemId, updateAmount }) => setAmount(itemId, updateAmount),
  'POST /contract/app/paymentPlan/process/v1': ({ planId }) => submit(openPlan(planId)),
  'POST /contract/app/paymentPlan/confirm/v1': ({ planId }) => {
    openPlan(planId).status = PASSED;
  },
  'POST /contract/app/paymentPlan/again/v1': ({ id }) => ({
    isApproval: needsApproval(plans.change(id, { status: OPEN })),
  }),
};
