/*
 * Serves the figures and short lists on a project's data pages: contracts, income and payments,
 * settlements, site inspections and labour. Most handlers filter shared collections by project and
 * then count or sum the rows, so a change in those collections shows in the next answer. Contract
 * figures come from `contractFigures`, and the two money reports pass through `withTotal` for
 * their total row. Day labour is the one set of records kept here; the labour report and the paged
 * list both read it. Amounts meant for cards pass through `wan`, while lists and settlement totals
 * stay as stored.
 */
import type { DayLaborRow, FundsRecord } from '~/services/DataCenter/projectData';
import { sumOf } from '~/utils/amounts';
import { listedInOverview } from '../Contract/contract';
import { between, collection, containing } from '../collection';
import { diaries, recordersOf } from '../Diary/diary';
import { daysAgo } from '../data/dates';
import { inspections, nameOf } from '../data/inspections';
import { payments, settlements } from '../data/payments';
import { accountOf, expendituresOf, incomesOf, summaryOf, wan } from '../data/projectFigures';
import { rectifications } from '../data/rectifications';
import { hoursIn, membersOfProject, teams } from '../data/workforce';
import { type Endpoints, page } from '../types';

/** As many rows as a card shows. */
const first = <Row>(rows: readonly Row[]) => rows.slice(0, 3);

/**
 * Maps a category code to the stem of its answer fields: 3 yields `laborCount` and
 * `todayLaborCount`. A category added here gets both counts without further code.
 */
const categoryFields: Record<number, string> = {
  4: 'material',
  3: 'labor',
  2: 'subContract',
  1: 'tenancy',
  5: 'other',
};

/**
 * Mixes two scopes: totals and per-category counts cover the whole project, while the status
 * counts and the abnormal list follow the chosen category.
 */
function contractFigures(projectId: string, category: number) {
  // Asks for one status tab, with -1 standing for every status or every category. `of` defaults to
  // the chosen category, so the tab counts below need to pass just a status.
  const inTab = (status: number, of = category) =>
    listedInOverview({ projectId, category: of, type: 2, inVoided: [status] });
  const [all, chosen] = [inTab(-1, -1), inTab(-1)];
  // Status 6 is the voided tab. Voided contracts still count in `allCount` but add nothing to the
  // amounts.
  const valid = all.filter(({ status }) => status !== 6);
  // New means signed today. A contract without a sign date never matches.
  const isNew = ({ signDate }: { signDate?: string | null }) => signDate === daysAgo(0);
  // Either red flag is enough, and a contract with both is listed once.
  const abnormalList = chosen.filter((one) => one.payableAmountRed || one.contractPaidAmountRed);
  return {
    allCount: all.length,
    todayAllCount: all.filter(isNew).length,
    amountTaxTotal: sumOf(valid, 'amountTaxTotal'),
    todayAmountTaxTotal: sumOf(valid.filter(isNew), 'amountTaxTotal'),
    partyACount: listedInOverview({ projectId, category: 6, inVoided: [-1] }).length,
    ...Object.fromEntries(
      Object.entries(categoryFields).flatMap(([code, field]) => {
        // `Object.entries` hands the codes over as text, so without `Number` the strict comparison
        // would match nothing.
        const rows = all.filter((one) => one.category === Number(code));
        // Capitalises the first letter of the stem: `subContract` becomes `todaySubContractCount`.
        const today = `today${field[0].toUpperCase()}${field.slice(1)}Count`;
        return [
          [`${field}Count`, rows.length],
          [today, rows.filter(isNew).length],
        ];
      }),
    ),
    allStatus: chosen.length,
    abnormalStatus: abnormalList.length,
    effectiveStatus: inTab(1).length,
    settlementStatus: inTab(4).length,
    abortStatus: inTab(5).length,
    voidedStatus: inTab(6).length,
    abnormalList,
  };
}

/** The first row of a whole list sums up all. */
function withTotal(rows: (FundsRecord & { amount: number })[], query: object) {
  // The rows are paged first and the total row is added afterwards, so it takes no place from a
  // real record and the paging figures stay those of the real rows.
  const answer = page(rows, query);
  // Later pages and an empty list go out unchanged; otherwise the total would be repeated while
  // scrolling, or stand alone.
  if (answer.current > 1 || !rows.length) return answer;
  // The sum runs over all filtered rows, not just this page. The first page is therefore one row
  // longer than the page size.
  return { ...answer, records: [{ id: 'total', amount: sumOf(rows, 'amount') }, ...answer.records] };
}

/**
 * Adds to the listed row the project and the numeric status that the filters and counts below work
 * on.
 */
type DayLabor = DayLaborRow & { projectId: string; status: number };
const states: Record<number, string> = { 1: '待审核', 2: '已通过', 3: '已拒绝' };

/**
 * Builds a record from the parts that differ. `days` counts back from today, so the dates move
 * along with the calendar, and the amount follows from the hours: 4 hours give 4 * 320 = 1280.
 */
const dayLabor = (
  number: number,
  days: number,
  status: number,
  team: number,
  hours: number,
  useDesc: string,
): DayLabor => ({
  id: `daylabor${number}`,
  projectId: 'p1',
  supplierName: '浙江诚达建筑劳务有限公司',
  contractName: '主体结构劳务分包合同',
  dispatchTeamName: teams.find(`team${team}`).name,
  useDate: daysAgo(days),
  totalQuantity: hours,
  totalAmount: hours * 320,
  useDesc,
  status,
  statusText: states[status],
  declarer: number % 2 ? '王建军' : '周大海',
});

/**
 * Together these make 26 hours, with one record in status 1, three in status 2 and one in status
 * 3. All belong to `p1`, so the labour report shows zero day labour for other projects.
 */
const dayLabors = collection<DayLabor>([
  dayLabor(1, 1, 1, 2, 4, '地下车库材料清运'),
  dayLabor(2, 3, 2, 1, 6, '二号楼钢筋返工'),
  dayLabor(3, 5, 2, 3, 3, '三层楼面冲洗养护'),
  dayLabor(4, 8, 3, 1, 8, '加工棚搬迁'),
  dayLabor(5, 15, 2, 4, 5, '临边防护修补'),
]);

/** The figures and short lists of a project's data, counted from what the areas behind them keep. */
export const projectData: Endpoints = {
  'POST /contract/dataCenter/summary/v3': ({ projectId }) => {
    const output = accountOf(projectId).output;
    // Both figures are shares of the output: 1,000,000 gives 80,000 and 1,040,000 before
    // conversion.
    const reported = { reportAmount: wan(output * 0.08), accumulateReportAmount: wan(output * 1.04) };
    // These fields come after the spread, so they win over fields of the same name in the summary.
    return { ...summaryOf(projectId), ...reported, accumulateOutputAmount: wan(output) };
  },
  'POST /contract/budget/home/count/v2': ({ projectId, category = -1 }) => contractFigures(projectId, category),

  'POST /contract/cost/costTwoInOne/Limit/v1': ({ projectId, type }) =>
    first(type === 2 ? expendituresOf(projectId) : incomesOf(projectId)),
  'POST /contract/cost/income/report/page/v1': ({ projectId, startDate, endDate, ...paging }) =>
    withTotal(
      incomesOf(projectId).filter(({ date }) => between(startDate, endDate)(date)),
      paging,
    ),
  'POST /contract/cost/payment/report/page/v1': ({ projectId, contractName, supplierName, ...paging }) =>
    withTotal(
      expendituresOf(projectId).filter(
        (one) => containing(contractName)(one.contractName) && containing(supplierName)(one.supplierName),
      ),
      paging,
    ),

  'POST /contract/settlementKanBan/totalData/v1': ({ projectId }) => {
    const sheets = settlements.filter({ projectId });
    const payableAmount = sumOf(sheets, 'payableAmount');
    // A function as a filter value tests the field, so `Boolean` keeps the payments that name a
    // contract. Payments without one have no settlement to be set against.
    const paid = sumOf(payments.filter({ projectId, contractId: Boolean }), 'amount');
    // The unpaid amount stops at zero: 100 payable with 130 paid shows 0, not -30.
    return {
      settlementCount: sheets.length,
      settlementAmount: sumOf(sheets, 'settlementAmount'),
      payableAmount,
      unpaidAmount: Math.max(payableAmount - paid, 0),
    };
  },
  'POST /contract/settlementKanBan/pageLimit/v1': ({ projectId }) => first(settlements.filter({ projectId })),

  'POST /workflow/constructionDiaryV2/kanBan/v1': ({ projectId }) => {
    const totalPersons = recordersOf(projectId).length;
    // The `Set` counts people, not diaries, so someone with two entries today would not lower the
    // number of missing writers twice.
    const submitPersons = new Set(diaries.filter({ projectId, date: daysAgo(0) }).map((one) => one.recorderId)).size;
    const orders = rectifications.filter({ projectId });
    const count = (status: number) => orders.filter((one) => one.status === status).length;
    // The two schedule figures are constants for `p1` and zero elsewhere; the others are counted.
    // The first ten characters of `createTime` are its day, which is compared with today.
    return {
      totalPersons,
      unSubmitPersons: totalPersons - submitPersons,
      submitPersons,
      scheduleNotOverdue: projectId === 'p1' ? 3 : 0,
      scheduleOverdue: projectId === 'p1' ? 1 : 0,
      todayRectificationForm: orders.filter(({ createTime }) => createTime.slice(0, 10) === daysAgo(0)).length,
      allRectificationForm: count(0),
      rectifiedForm: count(1),
      qualifiedRectificationForm: inspections.filter({ projectId, status: 2 }).length,
      count: inspections.filter({ projectId, status: 1 }).length,
    };
  },
  'POST /workflow/constructionDiaryV2/pageLimit/v1': ({ projectId, status = 0 }) =>
    first(inspections.filter({ projectId, status })).map((one) => ({
      id: one.id,
      inspector: nameOf(one.inspectorId),
      time: one.time,
      caption: one.problemDesc,
      requiredProcessor: nameOf(one.rectifierId),
      requiredTime: one.expiryDate,
      processor: nameOf(one.processorId),
      processTime: one.processTime,
      processCaption: one.processCaption,
      closeDate: one.status === 3 ? one.time : null,
    })),

  'GET /worker/app/team/worker/data/center/report': ({ projectId }) => {
    const members = membersOfProject(projectId);
    const declared = dayLabors.filter({ projectId });
    // Works on the project's records alone, as do the sums of hours and pay, so the status counts
    // and the total agree.
    const count = (status: number) => declared.filter((one) => one.status === status).length;
    const paid = sumOf(payments.filter({ projectId, category: 3 }), 'amount');
    const settled = sumOf(settlements.filter({ projectId, type: 2 }), 'settlementAmount');
    // A worker counts as attending with any hours above zero in the current month. Owed pay is
    // settled less paid, not below zero, and is converted after the subtraction.
    return {
      teamCount: teams.filter({ projectId }).length,
      teamWorkerCount: members.length,
      monthAttendanceCount: members.filter((one) => hoursIn(one, daysAgo(0).slice(0, 7)) > 0).length,
      teamWorkerTotalPay: wan(settled),
      teamWorkerTotalOwePay: wan(Math.max(settled - paid, 0)),
      pointWorkerAllCount: sumOf(declared, 'totalQuantity'),
      pointWorkerAllPay: wan(sumOf(declared, 'totalAmount')),
      statusAllCount: declared.length,
      statusApprovalCount: count(1),
      statusSuccessCount: count(2),
      statusFailureCount: count(3),
    };
  },
  'POST /contract/pointWorker/page/v1': ({ projectId, status, teamName, gmtCreate, ...paging }) =>
    dayLabors.page(paging, {
      projectId,
      status,
      dispatchTeamName: containing(teamName),
      useDate: between(gmtCreate, gmtCreate),
    }),
};
