/*
 * Handles wage applications for teams: it works out base wages from hours, sends an application
 * for approval and sums what has been approved. apply builds the settlement form, starts the
 * approval and stores a row in applications, and the decision later updates that row and settles
 * the wages. The summary endpoints read the same rows through paid and paidTo, so undecided or
 * rejected applications don't count there. Sample applications are made on load, after the helpers
 * they use.
 */
import dayjs from 'dayjs';
import { decimal, sumOf } from '~/utils/amounts';
import { approvalStates, findLabel, wageTypes } from '~/utils/labels';
import { collection } from '../collection';
import { employerOf, settleWages } from '../data/payments';
import { me } from '../data/people';
import { subitems } from '../data/subitems';
import { asMember, hoursIn, members, membersIn, projectName, type SampleMember, teams } from '../data/workforce';
import type { Endpoints } from '../types';
import { asWorker } from '../Workforce/worker';
import { type NewApproval, startApproval } from '../workflow';

/**
 * One worker's share of an application; baseId is looked up within the application's team.
 */
interface Target {
  baseId: string;
  paymentMoney: number | string;
}

interface Application {
  id: string;
  projectId: string;
  teamId: string;
  paymentType: number;
  month: string;
  remarks: string;
  /**
   * Stored as sent, not recalculated from paymentTargets, so the sender has to keep the two in
   * step.
   */
  applyTotal: number;
  paymentTargets: Target[];
  approvalState: number;
  applyTime: string;
  processId?: string;
}

const applications = collection<Application>([], { name: '工资申请', prefix: 'wage' });

/**
 * The paymentType of base wages; the other type used here is 2, the bonus.
 */
const BASE = 1;
/**
 * Looks by team and worker together and gives undefined when the worker isn't in that team.
 */
const memberOf = (teamId: string, baseId: string) => members.filter({ teamId, baseId })[0];
/**
 * Eight hours make one day, to two decimals: 100 hours are 12.5 days.
 */
const inDays = (hours: number) => decimal(hours).div(8).round(2).toNumber();
const nameOf = ({ teamId, month, paymentType }: Pick<Application, 'teamId' | 'month' | 'paymentType'>) =>
  `${teams.get(teamId)?.name ?? ''}${month}${findLabel(wageTypes, paymentType)?.label}`;

/**
 * Days are rounded before they are multiplied by the price, so pay agrees with the days shown. For
 * example, 9.1 hours become 1.14 days, which at 300 is 342 and not 341.25. A member without a
 * price gets 0.
 */
const baseWagesOf = (member: SampleMember, month: string) =>
  decimal(inDays(hoursIn(member, month)))
    .times(decimal(member.salaryPrice ?? 0))
    .round(2)
    .toNumber();

type Sent = Pick<
  Application,
  'projectId' | 'teamId' | 'paymentType' | 'month' | 'remarks' | 'applyTotal' | 'paymentTargets'
>;

const settlementOf = ({ projectId, teamId, month, remarks, applyTotal, paymentTargets }: Sent) => ({
  ...employerOf(projectId),
  teamName: teams.get(teamId)?.name,
  month,
  remarks,
  settlementWages: applyTotal,
  detailList: paymentTargets.map(({ baseId, paymentMoney }) => {
    // Each target must belong to the team, as the price and bank cards are read straight from the
    // member found.
    const member = memberOf(teamId, baseId);
    const { name: workerName, workerTypeText: position } = asMember(member);
    return {
      workerName,
      position,
      attendanceDays: inDays(hoursIn(member, month)),
      wageStandard: member.salaryPrice,
      payableWages: paymentMoney,
      actualWages: paymentMoney,
      bankCard: member.bankCards[0]?.bankCardNo,
    };
  }),
});

function apply(sent: Sent, sample?: Partial<NewApproval> & { id: string }) {
  const { name } = teams.find(sent.teamId);
  const approval = startApproval({
    title: `${findLabel(wageTypes, sent.paymentType)?.label}发放申请`,
    projectId: sent.projectId,
    inputData: { laborWageSettlement: settlementOf(sent) },
    summary: { 班组: name, 月份: sent.month, 申请金额: sent.applyTotal },
    // The row is updated on any decision, but wages are settled only on status 1. It reads row,
    // which is assigned below, so it must run after applications.add has returned.
    onDecided(status) {
      applications.change(row.id, { approvalState: status });
      if (status === 1) settleWages(sent.projectId, sent.teamId, nameOf(sent), Number(sent.applyTotal));
    },
    ...sample,
  });
  // Requests bring no sample, so their id is undefined here; the samples bring fixed ids.
  const row = applications.add({
    ...sent,
    id: sample?.id,
    approvalState: approval.status,
    applyTime: approval.time,
    processId: approval.processId,
  });
}

const monthAgo = (months: number) => dayjs().subtract(months, 'month').format('YYYY-MM');
/**
 * Builds what a client would send. Base wages go to at most 30 members at their calculated pay;
 * any other type goes to at most four, who get 500, 600, 700 and 800, or 2600 together.
 */
function sampleApplication(teamId: string, month: string, paymentType: number, remarks = ''): Sent {
  // Members without hours in the month or without a price are dropped before the cut, so they
  // don't use up places.
  const paymentTargets = membersIn(teamId)
    .filter((member) => hoursIn(member, month) && member.salaryPrice)
    .slice(0, paymentType === BASE ? 30 : 4)
    .map((member, i) => ({
      baseId: member.baseId,
      paymentMoney: paymentType === BASE ? baseWagesOf(member, month) : 500 + i * 100,
    }));
  const { projectId } = teams.find(teamId);
  return {
    projectId,
    teamId,
    paymentType,
    month,
    remarks,
    applyTotal: sumOf(paymentTargets, 'paymentMoney'),
    paymentTargets,
  };
}
// These run on load and must stay below the consts they reach, such as baseWagesOf and monthAgo.
apply(sampleApplication('team1', monthAgo(2), BASE), { id: 'wage1', state: 'approved', daysAgo: 45 });
apply(sampleApplication('team1', monthAgo(2), 2, '主体封顶奖励'), { id: 'wage2', state: 'approved', daysAgo: 40 });
apply(sampleApplication('team2', monthAgo(1), BASE), { id: 'wage3', state: 'approved', daysAgo: 16 });
apply(sampleApplication('team1', monthAgo(1), 2), { id: 'wage4', state: 'rejected', daysAgo: 14 });
apply(sampleApplication('team3', monthAgo(1), BASE), { id: 'wage5', daysAgo: 2 });

/**
 * Approved applications only; the state follows the spread and so overrides any state in where.
 */
const paid = (where: Partial<Application>) => applications.filter({ ...where, approvalState: 1 });
/**
 * One application can pay many workers, so the worker's targets are picked out of each approved
 * one and added up.
 */
const paidTo = (where: Partial<Application>, baseId: string) =>
  sumOf(
    paid(where).flatMap(({ paymentTargets }) => paymentTargets.filter((target) => target.baseId === baseId)),
    'paymentMoney',
  );
/**
 * Distinct months, newest first. Text order is date order because months are written as YYYY-MM.
 */
const monthsOf = (rows: Application[]) => [...new Set(rows.map(({ month }) => month))].sort().reverse();

const asRecord = (one: Application) => ({
  id: one.id,
  applyName: nameOf(one),
  approvalState: one.approvalState,
  approvalStateText: findLabel(approvalStates, one.approvalState)?.label,
  applyTime: one.applyTime,
  applyTotal: one.applyTotal,
  processId: one.processId,
  paymentType: one.paymentType,
});

/**
 * workingHours holds days in spite of its name: 100 hours are given as 12.5, with the unit 工.
 */
const workedIn = (member: SampleMember, month: string) => ({
  workingHours: inDays(hoursIn(member, month)),
  workingUnitText: '工',
  salaryPrice: member.salaryPrice,
});

/**
 * The amounts are those stored with the application, while days and price are worked out from the
 * member's present data. Both detail endpoints use it, whatever the payment type.
 */
const detailOf = (id: string) => {
  const { teamId, month, paymentTargets } = applications.find(id);
  return {
    list: paymentTargets.map(({ baseId, paymentMoney }) => {
      const member = memberOf(teamId, baseId);
      return { ...asMember(member), ...workedIn(member, month), paymentMoney };
    }),
  };
};

/**
 * checkWorkerInfo lists the members who still lack a salary type, worker type or bank card, so an
 * empty list means the team can be paid. workerType is compared with undefined because 0 counts as
 * filled in.
 */
export const wage: Endpoints = {
  'POST /wages/app/apply/add/v1': (sent) => apply(sent),
  'POST /wages/app/apply/page/v1': ({ projectId, approvalState, ...query }) => {
    const answer = applications.page(query, { projectId, approvalState });
    return { ...answer, records: answer.records.map(asRecord) };
  },
  'POST /wages/app/apply/total/v1': ({ projectId }) => ({
    approvalSuccessTotal: sumOf(paid({ projectId }), 'applyTotal'),
    approvalSuccessBase: sumOf(paid({ projectId, paymentType: BASE }), 'applyTotal'),
    approvalSuccessMerit: sumOf(paid({ projectId, paymentType: 2 }), 'applyTotal'),
  }),
  'POST /wages/app/apply/team/list/v1': ({ teamId, month }) => ({
    list: membersIn(teamId)
      .filter((member) => hoursIn(member, month))
      .map(({ baseId }) => asWorker({ baseId })),
  }),
  'POST /wages/app/apply/checkWorkerInfo/v1': ({ teamId, baseIds }) => ({
    list: baseIds
      .map((baseId: string) => memberOf(teamId, baseId))
      .filter(
        ({ salaryType, workerType, bankCards }: SampleMember) =>
          !salaryType || workerType === undefined || !bankCards.length,
      )
      .map(asMember),
  }),
  'POST /wages/app/apply/basewages/worker/detail/v1': ({ baseIds, teamId, month }) => ({
    list: baseIds.map((baseId: string) => {
      const member = memberOf(teamId, baseId);
      return { ...asMember(member), ...workedIn(member, month), baseWages: baseWagesOf(member, month) };
    }),
  }),
  'POST /wages/app/apply/achbonus/worker/detail/v1': ({ baseIds, teamId }) => ({
    list: baseIds.map((baseId: string) => {
      // The figures have different sources: declareTotal is twelve units at the subitem's rule,
      // spotTotal is last month's base wages, and paymentTotal is everything approved for the
      // worker in this team, base wages included.
      const member = memberOf(teamId, baseId);
      return {
        ...asMember(member),
        subitemList: subitems
          .filter((one) => one.baseIds.includes(baseId))
          .map(({ id, name, salaryRule }) => ({
            subitemId: id,
            name,
            declareTotal: decimal(salaryRule).times(12).toNumber(),
          })),
        spotTotal: { accumulatedTotal: baseWagesOf(member, monthAgo(1)) },
        paymentTotal: paidTo({ teamId }, baseId),
      };
    }),
  }),
  'GET /wages/app/apply/achbonus/detail/v1': ({ applyId }) => detailOf(applyId),
  'GET /wages/app/apply/basewages/detail/v1': ({ applyId }) => detailOf(applyId),

  'POST /wages/app/summary/project/list/v1': ({ projectId }) => ({
    projectName: projectName(projectId),
    paymentTotal: sumOf(paid({ projectId }), 'applyTotal'),
    list: teams.filter({ projectId }).map(({ id, name }) => ({
      teamId: id,
      teamName: name,
      paymentMoney: sumOf(paid({ teamId: id }), 'applyTotal'),
    })),
  }),
  'POST /wages/app/summary/forman/list/v1': ({ projectId, teamId = teams.filter({ projectId })[0]?.id }) => {
    // Without a teamId in the request, the project's first team is used.
    const rows = paid({ teamId });
    return {
      teamId,
      teamName: teams.get(teamId)?.name,
      paymentTotal: sumOf(rows, 'applyTotal'),
      list: monthsOf(rows).map((month) => ({
        month,
        teamId,
        paymentMoney: sumOf(paid({ teamId, month }), 'applyTotal'),
      })),
    };
  },
  'POST /wages/app/summary/forman/detail/v1': ({ teamId, month }) => {
    const rows = paid({ teamId, month });
    // The set lists a worker once even when several applications paid them: 3000 in base wages and
    // a 500 bonus make one line of 3500.
    const baseIds = new Set(rows.flatMap(({ paymentTargets }) => paymentTargets.map(({ baseId }) => baseId)));
    return {
      teamId,
      teamName: teams.find(teamId).name,
      month,
      paymentTotal: sumOf(rows, 'applyTotal'),
      list: [...baseIds].map((baseId) => ({
        baseId,
        name: asWorker({ baseId }).name,
        paymentMoney: paidTo({ teamId, month }, baseId),
      })),
    };
  },
  'POST /wages/app/summary/worker/list/v1': () => ({
    paymentTotal: 25_800,
    list: [1, 2, 3].map((back) => ({ month: monthAgo(back), paymentMoney: 8600 })),
  }),
  'POST /wages/app/summary/worker/detail/v1': ({ teamId, baseId, month }) => {
    // Without a baseId the answer is about the current user, with fixed figures. 8000 and 600 make
    // the 8600 that the worker list gives for each month, and three months make its 25,800, so
    // change them together.
    if (!baseId)
      return { name: me.userName, month, paymentTotal: 8600, baseWages: 8000, achBonus: 600, subitemList: [] };
    // The order of the types must match the names on the left: base wages first, then the bonus.
    const [baseWages, achBonus] = [BASE, 2].map((paymentType) => paidTo({ teamId, month, paymentType }, baseId));
    return {
      name: asWorker({ baseId }).name,
      month,
      paymentTotal: decimal(baseWages).plus(achBonus).toNumber(),
      baseWages,
      achBonus,
      subitemList: subitems
        .filter((one) => one.baseIds.includes(baseId))
        .map(({ id, name }) => ({ subitemId: id, name })),
    };
  },
};
