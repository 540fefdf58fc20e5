/*
 * Computes the company board from the records of other areas: recent activity, waiting approvals,
 * and income and cost statistics. Nothing is stored here, so each request reflects the current
 * collections. dynamicsOf and waitingIn work on one project and serve both the project overview
 * and its detail requests. statisticsOf takes a list of projects, so a single project and a whole
 * company go through the same calculation.
 */
import type { CostSummaryRow, DynamicRow, IncomeSummaryRow, WaitWorkRow } from '~/services/DataCenter/companyBoard';
import { decimal, sumOf } from '~/utils/amounts';
import { between } from '../collection';
import { applications } from '../data/applications';
import { signedContracts } from '../data/contracts';
import { daysAgo, daysSince } from '../data/dates';
import { payments, settlements } from '../data/payments';
import { accountOf, incomesOf, kindOf, wan } from '../data/projectFigures';
import { projectsOfCompany } from '../data/projects';
import { purchaseOrders } from '../data/purchaseOrders';
import { CONFIRMED, receipts } from '../data/receipts';
import type { Endpoints } from '../types';
import { approvals, pending, whatOf } from '../workflow';

/**
 * Either end may be missing; the project overview gives only a start.
 */
interface Range {
  startDate?: string;
  endDate?: string;
}

/**
 * Counts a project's events by kind within the range. Each kind goes by its own date, such as
 * signing for contracts and payment for payments, so one purchase can show up on different days as
 * application, receipt and payment.
 */
function dynamicsOf(projectId: string, { startDate, endDate }: Range): DynamicRow[] {
  const isRecent = between(startDate, endDate);
  // Skips records without a date, such as a contract with no signing date, before the range test.
  const count = (days: readonly unknown[]) => days.filter((day) => day && isRecent(day)).length;
  // Split below by category: 6 is the contract with the client, everything else counts as outlay.
  const signed = signedContracts(projectId);
  const kinds: [businessType: string, label: string, count: number, unit: string, person: string][] = [
    [
      'PROCUREMENT',
      '采购申请',
      count(applications.filter({ projectId, status: 1 }).map((one) => one.gmtCreate)),
      '张',
      '王建军',
    ],
    [
      'CONTRACT_PARTY_A',
      '甲方合同',
      count(signed.filter((one) => one.category === 6).map((one) => one.signDate)),
      '份',
      '蒋文博',
    ],
    [
      'CONTRACT_OUTLAY',
      '支出合同',
      count(signed.filter((one) => one.category !== 6).map((one) => one.signDate)),
      '份',
      '蒋文博',
    ],
    [
      'piecemealPurchase',
      '零星采购',
      count(purchaseOrders.filter({ projectId, type: 1 }).map((one) => one.gmtCreate)),
      '张',
      '林晓燕',
    ],
    [
      'PROJECT_SETTLEMENT',
      '结算单',
      count(settlements.filter({ projectId }).map((one) => one.settlementDay)),
      '张',
      '林晓燕',
    ],
    [
      'Receipt',
      '收料单',
      count(receipts.filter({ projectId, status: CONFIRMED }).map((one) => one.signTime)),
      '张',
      '吴思远',
    ],
    ['payment', '付款', count(payments.filter({ projectId }).map((one) => one.payDate)), '笔', '赵敏'],
    ['income', '收款', count(incomesOf(projectId).map((one) => one.date)), '笔', '赵敏'],
  ];
  // Kinds without events are dropped, so a quiet project gives an empty list and not eight zeros.
  return kinds.flatMap(([businessType, label, found, unit, person]) =>
    found ? { businessType, label, count: found, unit, person, levelType: 0 } : [],
  );
}

/**
 * Lists the open approvals of a project. The count of a row is the number of days it has been
 * waiting, not a number of items, and person joins the names of those who still have to decide. A
 * missing type and 'all' both select everything.
 */
const waitingIn = (projectId: string, type?: string) =>
  approvals
    .filter({ projectId, status: 0 })
    .filter((one) => !type || type === 'all' || one.businessType === type)
    .map(
      (one): WaitWorkRow => ({
        label: whatOf(one),
        count: daysSince(one.time),
        unit: '天',
        person: pending(one)
          .map(({ orgName }) => orgName)
          .join('、'),
        processId: one.processId,
        levelType: 0,
      }),
    );

/**
 * A fraction with four decimals, so 1 of 3 gives 0.3333. A whole of zero gives 0 in place of a
 * division by zero.
 */
const share = (part: number, whole: number) => (whole ? decimal(part).div(whole).round(4).toNumber() : 0);

/**
 * Builds the income and cost tables and the two balances. With isHidden, rows lacking both money
 * moved and a contract amount are left out at the very end, after the totals are formed.
 */
function statisticsOf(projectIds: string[], isHidden: boolean) {
  const accounts = projectIds.map(accountOf);
  // Adds up one figure over the projects without converting it; wan is applied later to the sum.
  const total = (
    field: 'contractCost' | 'output' | 'engineeringIncome' | 'otherIncome' | 'settlement' | 'payable' | 'totalPayment',
  ) => sumOf(accounts, field);
  // Takes unconverted amounts and applies wan itself. By contract 80% of the output is receivable:
  // with an output of 1000 and 700 received, 300 of the output is outstanding but only 100 of the
  // receivable, and the received ratio is 0.7.
  const income = (
    subjectName: string,
    received: number,
    contract: number,
    output: number,
    levelType = 0,
  ): IncomeSummaryRow => ({
    subjectName,
    incomeAmount: wan(received),
    contractAmount: wan(contract),
    outputAmount: wan(output),
    contractReceivableAmount: wan(output * 0.8),
    outputUnReceivedAmount: wan(output - received),
    contractUnReceivedAmount: wan(output * 0.8 - received),
    outputCompleteRatio: share(output, contract),
    outputReceivedRatio: share(received, output),
    receiveAmount: wan(received),
    levelType,
  });
  // Unlike income, expects amounts that have already been through wan; converting here again would
  // shrink them twice. With 60 paid, 100 settled and 80 payable, 40 of the settlement and 20 of
  // the payable are open, and the payment ratio is 0.6.
  const cost = (
    subjectName: string,
    paid: number,
    contract: number,
    settled: number,
    payable: number,
    levelType = 0,
  ): CostSummaryRow => ({
    subjectName,
    accumulatedPaid: paid,
    contractAmount: contract,
    reconciliationAmount: settled,
    payableAmount: payable,
    reconciliationUnPaymentAmount: sumOf([settled, -paid]),
    settlementUnPaymentAmount: sumOf([payable, -paid]),
    settlementContractRatio: share(settled, contract),
    settlementPaymentRatio: share(paid, settled),
    paymentAmount: paid,
    settlementAmount: payable,
    levelType,
  });
  // Client contracts are left out, as they bring income and not cost.
  const signed = projectIds.flatMap((id) => signedContracts(id)).filter(({ category }) => category !== 6);
  // Payments and settlements know only their contract, so the category is looked up there. One
  // without a contract, or whose contract is not in this list, falls into 5, the row for other
  // costs.
  const categoryOf = (contractId?: string | null) => signed.find(({ id }) => id === contractId)?.category ?? 5;
  const ofKind =
    (kind: number) =>
    ({ contractId }: { contractId?: string | null }) =>
      categoryOf(contractId) === kind;
  // Costs brought forward have no contract. They count as settled, payable and paid in full, so
  // their row shows nothing open.
  const carried = wan(sumOf(accounts, 'carried'));
  // One row for each category, in the order written here, followed by the amount carried forward.
  // The numbers are the contract categories that ofKind compares with.
  const costs = [
    ...Object.entries({ 材料费: 4, 人工费: 3, 机械费: 1, 分包费: 2, 其他: 5 }).map(([name, kind]) => {
      const paid = payments.filter({ projectId: projectIds }).filter(ofKind(kind));
      const contracted = signed.filter(({ category }) => category === kind);
      const sheets = settlements.filter({ projectId: projectIds }).filter(ofKind(kind));
      return cost(
        name,
        wan(sumOf(paid, 'amount')),
        wan(sumOf(contracted, 'amountTaxIncluded')),
        wan(sumOf(sheets, 'settlementAmount')),
        wan(sumOf(sheets, 'payableAmount')),
      );
    }),
    cost('期初结转', carried, 0, carried, carried),
  ];
  // The first row is the total, marked by level 1. It repeats the contract and output amounts of
  // the engineering row, as other income has neither.
  const incomeSummaryList = [
    income('收入合计', total('engineeringIncome') + total('otherIncome'), total('contractCost'), total('output'), 1),
    income('工程款', total('engineeringIncome'), total('contractCost'), total('output')),
    income('其他收入', total('otherIncome'), 0, 0),
    income('保证金退回', 0, 0, 0),
  ];
  // Adds the converted rows, so the total agrees with the figures listed below it.
  const costTotal = (field: 'accumulatedPaid' | 'contractAmount' | 'reconciliationAmount' | 'payableAmount') =>
    sumOf(costs, field);
  // The total goes in front only now; as part of costs it would be added to itself.
  const expendSummaryList = [
    cost(
      '成本合计',
      costTotal('accumulatedPaid'),
      costTotal('contractAmount'),
      costTotal('reconciliationAmount'),
      costTotal('payableAmount'),
      1,
    ),
    ...costs,
  ];
  // Profit here is output less settlements, independent of what has been paid; the balance is
  // output less engineering income received.
  return {
    incomeSummaryList: incomeSummaryList.filter((row) => !isHidden || row.incomeAmount || row.contractAmount),
    expendSummaryList: expendSummaryList.filter((row) => !isHidden || row.accumulatedPaid || row.contractAmount),
    projectProfit: wan(total('output') - total('settlement')),
    outputBalance: wan(total('output') - total('engineeringIncome')),
  };
}

export const companyBoard: Endpoints = {
  'GET /api/board/company/constructionProject': (_, { companyId }) => {
    // Projects of kind 3 do not count as under construction.
    const projects = projectsOfCompany(companyId).filter(({ id }) => kindOf(id) !== 3);
    // workerAmount carries the number of open approvals, and dynamicAmount the events since three
    // days ago added over all kinds.
    return {
      projectAmount: projects.length,
      projects: projects.map(({ id, name }) => ({
        projectId: id,
        projectName: name,
        workerAmount: waitingIn(id).length,
        dynamicAmount: sumOf(dynamicsOf(id, { startDate: daysAgo(3) }), 'count'),
        levelType: 0,
      })),
    };
  },
  'POST /contract/app/cost/account/summary/v1': ({ projectId, isHidden }, { companyId }) =>
    statisticsOf(projectId ? [projectId] : projectsOfCompany(companyId).map(({ id }) => id), isHidden),
  'GET /api/board/company/project/dynamic': ({ projectId, ...range }) => {
    // Both day figures come from the project's account and do not depend on the requested range.
    const { begunAgo, surplusDays } = accountOf(projectId);
    return { openDays: begunAgo, remainDays: surplusDays, detail: dynamicsOf(projectId, range) };
  },
  'GET /api/board/company/project/waitWork': ({ projectId, type }) => {
    // The outer count is the number of approvals, while the count within each row is its waiting
    // days.
    const data = waitingIn(projectId, type);
    return { count: data.length, data };
  },
  'GET /workflow/mobile/template/filterBusinessMetadata': ({ projectId }) => {
    // The Map keeps one entry for each business type, with the title of the last approval of that
    // type. Approvals without a type are dropped below, and the key 'all' is the one waitingIn
    // understands.
    const types = new Map(approvals.filter({ projectId, status: 0 }).map((one) => [one.businessType, one.title]));
    return [
      {
        data: [{ title: '全部', key: 'all' }, ...[...types].flatMap(([key, title]) => (key ? { key, title } : []))],
      },
    ];
  },
};
