import type { FundsRecord } from '~/services/DataCenter/projectData';
import { InvoiceStatus } from '~/services/Expense/invoice';
import { decimal, sumOf } from '~/utils/amounts';
import { signedContracts } from './contracts';
import { daysAgo, soFar, timeAgo } from './dates';
import { invoices } from './invoices';
import { payments, settlements } from './payments';
import { projects } from './projects';

// What the managers' screens show of a project is worked out here from the records that all areas share.

interface Plan {
  totalDays: number;
  begunAgo: number;
  /** In yuan; a client's contract, where there is one, says more. */
  budget: number;
  contractCost?: number;
  output?: number;
  isCompleted?: boolean;
}

const plans: Record<string, Plan> = {
  p1: { totalDays: 720, begunAgo: 236, budget: 158_200_000 },
  p2: { totalDays: 420, begunAgo: 310, budget: 32_600_000, contractCost: 38_000_000, output: 12_500_000 },
  p3: { totalDays: 540, begunAgo: 552, budget: 96_000_000, contractCost: 112_000_000, output: 88_400_000 },
  p4: { totalDays: 300, begunAgo: 412, budget: 18_800_000, contractCost: 21_500_000, isCompleted: true },
};

type Entry = FundsRecord & { projectId: string; amount: number; isOther?: boolean };

const income = (
  projectId: string,
  days: number,
  amount: number,
  costSubject = '工程款',
  payer = '滨江置业',
): Entry => ({
  id: `income-${projectId}-${days}`,
  projectId,
  date: daysAgo(days),
  amount,
  costSubject,
  payer,
  inputPerson: '赵敏',
  inputTime: timeAgo(days - 1, '10:20:00'),
  isOther: costSubject !== '工程款',
});

/** Its payments for the works add up to what the client's contract has brought in. */
const incomes: Entry[] = [
  income('p1', 12, 10_310_000),
  income('p1', 26, 36_500, '废料处置', '城北再生资源'),
  income('p1', 43, 9_800_000),
  income('p1', 74, 10_200_000),
  income('p1', 128, 18_650_000),
  income('p2', 20, 4_300_000, '工程款', '城西教育局'),
  income('p2', 96, 5_500_000, '工程款', '城西教育局'),
  income('p3', 60, 61_000_000, '工程款', '钱江城投'),
];

/** What was spent before the project's records began. */
const carried: Record<string, number> = { p1: 42_000_000, p2: 9_600_000, p3: 83_700_000, p4: 19_200_000 };

export const incomesOf = (projectId: string) => incomes.filter((one) => one.projectId === projectId);

export const expendituresOf = (projectId: string): Entry[] => [
  ...payments.filter({ projectId }).map(
    ({ id, payDate, amount, contractName, supplierName, contractId, category }): Entry => ({
      id,
      projectId,
      payDate,
      amount,
      costSubject:
        ({ 1: '机械费', 2: '分包费', 3: '人工费', 4: '材料费' } as Record<number, string>)[category ?? 0] ?? '其他',
      contractName,
      supplierName,
      inputPerson: '赵敏',
      inputTime: soFar(`${payDate} 16:40:00`),
      isOther: !contractId,
    }),
  ),
  ...(carried[projectId]
    ? [
        {
          id: `carried-${projectId}`,
          projectId,
          payDate: daysAgo(plans[projectId].begunAgo - 30),
          amount: carried[projectId],
          costSubject: '期初结转',
          inputPerson: '赵敏',
          inputTime: timeAgo(plans[projectId].begunAgo - 30, '09:00:00'),
        },
      ]
    : []),
];

/** In ten thousands. */
export const wan = (yuan: unknown) => decimal(yuan).div(10000).round(2).toNumber();
const share = (part: number, whole: number) => (whole ? decimal(part).div(whole).round(4).toNumber() : 0);
const less = (whole: number, ...parts: number[]) => sumOf([whole, ...parts.map((part) => -part)]);

/** A project's money in yuan, and how it keeps to its dates. */
export function accountOf(projectId: string) {
  const plan = plans[projectId] ?? { totalDays: 0, begunAgo: 0, budget: 0 };
  const clients = signedContracts(projectId).filter(({ category }) => category === 6);
  const works = (entries: Entry[]) =>
    sumOf(
      entries.filter((one) => !one.isOther),
      'amount',
    );
  const [received, spent] = [incomesOf(projectId), expendituresOf(projectId)];
  const settled = settlements.filter({ projectId });
  const before = carried[projectId] ?? 0;
  const contractCost = plan.contractCost ?? sumOf(clients, 'amountTaxIncluded');
  const output = plan.output ?? sumOf(clients, 'completeOutputAmount');
  const settlement = sumOf([before, ...settled.map((one) => one.settlementAmount)]);
  const theoretical = Math.round(plan.budget * share(output, contractCost));
  const totalIncome = sumOf(received, 'amount');
  const totalPayment = sumOf(spent, 'amount');
  const [engineeringIncome, engineeringPayment] = [works(received), works(spent)];
  const otherIncome = less(totalIncome, engineeringIncome);
  const otherPayment = less(totalPayment, engineeringPayment);
  const saving = less(theoretical, settlement);
  const surplusDays = plan.totalDays - plan.begunAgo;
  const taken = sumOf(invoices.filter({ projectId, nature: 1, status: InvoiceStatus.APPROVED }), 'billingAmountTax');
  return {
    ...plan,
    surplusDays: Math.max(surplusDays, 0),
    contractCost,
    output,
    settlement,
    /** Spent before the records began; part of the payments, the settlements and what is payable. */
    carried: before,
    payable: sumOf([before, ...settled.map((one) => one.payableAmount)]),
    totalIncome,
    engineeringIncome,
    otherIncome,
    totalPayment,
    engineeringPayment,
    otherPayment,
    otherBalance: less(otherIncome, otherPayment),
    theoretical,
    saving,
    savingShare: share(saving, theoretical),
    owedToProject: Math.max(less(output, engineeringIncome), 0),
    owedInvoices: Math.max(less(totalPayment, before, taken), 0),
    /** 1 in time, 2 at risk, 3 late. */
    scheduleLevel: plan.isCompleted || surplusDays > plan.totalDays * 0.3 ? 1 : surplusDays > 0 ? 2 : 3,
    /** 1 excellent, 2 good, 3 in danger. */
    fundsLevel: saving < 0 ? 3 : less(totalIncome, totalPayment) < 0 ? 2 : 1,
  };
}

export const unpaidOf = ({ payable, engineeringPayment }: ReturnType<typeof accountOf>) =>
  Math.max(less(payable, engineeringPayment), 0);

/** 1 run by the company itself, 2 jointly, 3 completed. */
export const kindOf = (projectId: string) => {
  if (plans[projectId]?.isCompleted) return 3;
  return projects.find(({ id }) => id === projectId)?.managementType === 1 ? 1 : 2;
};

/** The groups of figures that several screens show, in ten thousands of yuan. */
export function summaryOf(projectId: string) {
  const one = accountOf(projectId);
  return {
    capital: {
      dateExplainInt: one.scheduleLevel,
      capitalStatusInt: one.fundsLevel,
      capitalHealthy: Math.round(80 + 100 * one.savingShare),
      surplusDays: one.surplusDays,
      totalDays: one.totalDays,
      proportion: decimal(100 * share(one.output, one.contractCost))
        .round(2)
        .toNumber(),
      theoreticalCost: wan(one.theoretical),
      actualCost: wan(one.settlement),
      costSaving: wan(one.saving),
    },
    funds: {
      costSavings: wan(one.saving),
      costSavingsPercent: one.savingShare,
      availableFunds: wan(one.engineeringIncome - one.otherPayment),
      engineeringIncome: wan(one.engineeringIncome),
      intercourseFunds: wan(one.otherPayment),
      bookProfit: wan(one.totalIncome - one.totalPayment),
      totalIncome: wan(one.totalIncome),
      totalPayment: wan(one.totalPayment),
      actualProfit: wan(one.output - one.settlement + one.otherBalance),
      outputAmount: wan(one.output),
      settlementAmount: wan(one.settlement),
      otherBalance: wan(one.otherBalance),
    },
    income: {
      contractCost: wan(one.contractCost),
      outputAmount: wan(one.output),
      totalIncome: wan(one.totalIncome),
      engineeringIncome: wan(one.engineeringIncome),
      otherIncome: wan(one.otherIncome),
      outputCompletePercent: share(one.output, one.contractCost),
      incomePercent: share(one.engineeringIncome, one.output),
    },
    cost: {
      budgetAmount: wan(one.budget),
      settlementAmount: wan(one.settlement),
      totalPayment: wan(one.totalPayment),
      engineeringPayment: wan(one.engineeringPayment),
      otherPayment: wan(one.otherPayment),
      settlementRatio: share(one.settlement, one.budget),
      paymentRatio: share(one.engineeringPayment, one.settlement),
    },
    owned: {
      ownedEngineeringFunds: wan(one.owedToProject),
      unpaidSettlementFunds: wan(unpaidOf(one)),
      ownedInvoiceFunds: wan(one.owedInvoices),
    },
  };
}
