/*
 * Answers the labour queries on teams, attendance and wages, and passes quantity declarations on
 * to an approval. Nearly all figures start from the hours in the workforce data: hours become days
 * of eight hours, days become pay, and months add up to a settlement. The results are computed
 * anew on each request, so a changed wage also alters past months. Filters shared by the paged
 * lists go through asked, which leaves out members who have not come to the site.
 */
import dayjs from 'dayjs';
import { decimal } from '~/utils/amounts';
import { contracts } from '../data/contracts';
import { people } from '../data/people';
import {
  asMember,
  daysOf,
  hoursIn,
  hoursOn,
  members,
  membersIn,
  membersOfProject,
  type SampleMember,
  teams,
  workers,
} from '../data/workforce';
import { type Endpoints, page } from '../types';
import { startApproval } from '../workflow';

/**
 * Picked by position, so reordering people changes the contact shown for the teams.
 */
const contractor = people[4];

const whoOf = (member: SampleMember) => ({
  workerName: workers.find(member.baseId).name,
  teamName: teams.find(member.teamId).name,
});

interface Query {
  projectId?: string;
  teamId?: string;
  workerId?: string;
  workerName?: string;
}

/**
 * An absent filter lets everyone through; for the name this works because every string includes
 * ''. Members without an approachTime are dropped whatever the filters say.
 */
const asked = ({ projectId, teamId, workerId, workerName = '' }: Query) =>
  membersOfProject(projectId).filter(
    (member) =>
      member.approachTime &&
      (!teamId || member.teamId === teamId) &&
      (!workerId || member.workerId === workerId) &&
      workers.find(member.baseId).name.includes(workerName),
  );

/**
 * Eight hours make one day, so 100 hours give 12.5.
 */
const inDays = (hours: number) => decimal(hours).div(8).round(2).toNumber();

/** The months since a member came, the newest first. */
const monthsOf = ({ approachTime }: SampleMember, last = dayjs().format('YYYY-MM')) => {
  const months: string[] = [];
  // YYYY-MM strings sort as dates do, so plain comparison is enough. For an arrival on 2025-11-20
  // and last 2026-01 the result is 2026-01, 2025-12, 2025-11. Without an arrival, or with last
  // before it, the loop never runs and the list is empty.
  for (let month = last; approachTime && month >= approachTime.slice(0, 7); ) {
    months.push(month);
    month = dayjs(`${month}-01`).subtract(1, 'month').format('YYYY-MM');
  }
  return months;
};

/**
 * Expects month as YYYY-MM, because it is compared as text with the current month.
 */
function wagesIn(member: SampleMember, month: string) {
  const attendanceDays = inDays(hoursIn(member, month));
  // Pay is worked out from the rounded days, so it agrees with the days shown beside it. At the
  // fallback rate of 300, 12.5 days give 3750, of which 3000 is agency payment once the month is
  // over. A salaryPrice of 0 stays 0, as ?? replaces only null and undefined.
  const payable = decimal(attendanceDays)
    .times(decimal(member.salaryPrice ?? 300))
    .round(2)
    .toNumber();
  // The running month is paid in the next one.
  const agencyPayment = month < dayjs().format('YYYY-MM') ? decimal(payable).times(0.8).round(0).toNumber() : 0;
  return { attendanceDays, payable, agencyPayment };
}

/**
 * Adds up the months from arrival through last. With 3750 payable in a finished month and again in
 * the running one, the agency has paid 3000 + 0 and 4500 is still owed. A member who has not
 * arrived gets zeros.
 */
function settledUntil(member: SampleMember, last: string) {
  const months = monthsOf(member, last).map((month) => wagesIn(member, month));
  // Sums the monthly figures after their rounding, so the total matches the single months; decimal
  // avoids floating-point drift.
  const sum = (field: 'attendanceDays' | 'payable' | 'agencyPayment') =>
    months.reduce((total, one) => total.plus(one[field]), decimal(0)).toNumber();
  const [accPayable, accAgencyPayment] = [sum('payable'), sum('agencyPayment')];
  return {
    accAttendanceDays: sum('attendanceDays'),
    accPayable,
    accAgencyPayment,
    accOwned: decimal(accPayable).minus(accAgencyPayment).toNumber(),
  };
}

/**
 * Days without hours are left out, and dates lose their dashes: 2026-01-05 becomes 20260105. The
 * month's sum is rounded once from the total hours, so it can differ slightly from the sum of the
 * daily values.
 */
function attendanceIn(member: SampleMember, month: string) {
  return {
    id: `${member.workerId}-${month}`,
    ...whoOf(member),
    month,
    sumWorkload: inDays(hoursIn(member, month)),
    list: daysOf(month)
      .filter((day) => hoursOn(member, day))
      .map((day) => ({ attendanceDate: day.replaceAll('-', ''), workload: inDays(hoursOn(member, day)) })),
  };
}

/**
 * Order matters: the entry at index 4 is the one counted in 个, and the surplus falls by 30 per
 * place, from 120 to 0.
 */
const contents = ['钢筋制作绑扎', '箍筋加工', '电渣压力焊', '后浇带钢筋加强', '植筋'];

/**
 * Month formats differ between the endpoints. The attendance list takes 202601 and inserts the
 * dash itself, while the wage pages hand month on as it comes and need 2026-01.
 */
export const labour: Endpoints = {
  'POST /worker/app/team/worker/list/v1': ({ projectId }) =>
    teams.filter({ projectId }).map(({ id, name }) => ({
      id,
      name,
      projectId,
      count: membersIn(id).length,
      contractor: contractor.userName,
      contractorPhone: contractor.phone,
    })),
  'POST /worker/app/team/worker/base/list/v1': ({ projectId, teamId }) =>
    membersOfProject(projectId)
      .filter((member) => !teamId || member.teamId === teamId)
      .map((member) => {
        const { name, phone } = asMember(member);
        return {
          id: member.workerId,
          name,
          teamId: member.teamId,
          teamName: teams.find(member.teamId).name,
          contractorPhone: phone,
        };
      }),
  'GET /worker/app/team/worker/base/get/v1': ({ id }) => {
    const member = members.find(id);
    const { name, idCard, phone } = workers.find(member.baseId);
    // The first card is the one last edited through bank.ts; with no cards, both bank fields are
    // undefined.
    const [card] = member.bankCards;
    return {
      name,
      idCard,
      contractorPhone: phone,
      teamName: teams.find(member.teamId).name,
      paymentMethod: asMember(member).salaryTypeText,
      wageStandard: member.salaryPrice && `${member.salaryPrice}元/工`,
      bankCard: card?.bankCardNo,
      bank: card?.openBank,
    };
  },
  'POST /worker/laborAttendanceDaily/monthAttendance/v1': ({ month, ...query }) =>
    page(
      asked(query).flatMap((member) =>
        (month ? [`${month.slice(0, 4)}-${month.slice(4)}`] : monthsOf(member)).map((one) => attendanceIn(member, one)),
      ),
      query,
    ),
  'POST /worker/app/wages/worker/settlement/list/v1': (query) => ({
    list: asked(query).flatMap((member) =>
      monthsOf(member).map((month) => {
        // Here the acc fields hold one month each; the settlement page is what accumulates them.
        const { attendanceDays, payable, agencyPayment } = wagesIn(member, month);
        return {
          id: month,
          month,
          accAttendanceDays: attendanceDays,
          accPayable: payable,
          accAgencyPayment: agencyPayment,
          accOwned: decimal(payable).minus(agencyPayment).toNumber(),
        };
      }),
    ),
  }),
  'POST /worker/app/wages/page/v1': ({ month, ...query }) =>
    page(
      asked(query).map((member) => ({
        id: member.workerId,
        ...whoOf(member),
        ...wagesIn(member, month),
        price: member.salaryPrice,
        paymentMethod: asMember(member).salaryTypeText,
      })),
      query,
    ),
  'POST /worker/app/wages/settlement/page/v1': ({ month, ...query }) =>
    page(
      asked(query).map((member) => ({
        id: member.workerId,
        ...whoOf(member),
        ...settledUntil(member, month),
        price: member.salaryPrice,
        agencyPayment: wagesIn(member, month).agencyPayment,
      })),
      query,
    ),
  'POST /worker/team/worker/list/v1': ({ projectId }) =>
    teams.filter({ projectId }).map(({ id, name }) => ({ id, name })),

  'POST /contract/budget/work/content/assortPage/v1': ({ contractId, ...query }) =>
    page(
      contracts.get(contractId)
        ? contents.map((content, i) => ({
            id: `content${i + 1}`,
            content,
            unit: i === 4 ? '个' : '吨',
            surplusCount: 120 - i * 30,
          }))
        : [],
      query,
    ),
  'POST /contract/budget/engineeringQuantity/v1': ({ type, supplierName, items, ...registration }) => {
    // The supplier's name is stored as subjectName. The type then decides both the title and the
    // key under which the record travels, so the two must change together.
    const record = { ...registration, subjectName: supplierName, items };
    startApproval({
      title: type === 2 ? '劳务工程量申报' : '分包工程量申报',
      projectId: registration.projectId,
      inputData: type === 2 ? { laborQuantity: record } : { subcontractedQuantities: record },
      summary: { 供应商: supplierName, 申报周期: `${registration.periodStart}至${registration.periodEnd}` },
    });
    return {};
  },
};
