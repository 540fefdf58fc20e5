/*
 * Serves workers' daily hours, their correction by hand and their reporting for approval. Hours
 * come from the attendance count unless changed holds a correction for that worker and day. An
 * edit is applied at once or after approval, and apply writes both the new hours and a log entry.
 * A report locks its days against edits while it waits and once it is approved. The state lives in
 * module variables that the endpoints share.
 */
import dayjs from 'dayjs';
import { decimal } from '~/utils/amounts';
import { collection } from '../collection';
import { daysAgo, now, timeAgo } from '../data/dates';
import { asMember, daysOf, hoursOn, members, membersIn, type SampleMember, teams } from '../data/workforce';
import { type Endpoints, page, Refusal } from '../types';
import { startApproval } from '../workflow';

interface Hours {
  normalWorkload: number;
  overtimeWorkload: number;
}

/** What was changed by hand, by worker and day; the rest is as the gate counted it. */
const changed: Record<string, Hours> = {};

/**
 * A correction wins over the count, even a correction to zero, since ?? passes over only a missing
 * entry. Counted hours split at eight: 10 become 8 normal and 2 overtime, and 7 become 7 and 0. A
 * day with neither gives undefined.
 */
const hoursOf = (member: SampleMember, day: string): Hours | undefined => {
  const counted = hoursOn(member, day);
  return (
    changed[`${member.workerId} ${day}`] ??
    (counted ? { normalWorkload: Math.min(counted, 8), overtimeWorkload: Math.max(counted - 8, 0) } : undefined)
  );
};
/**
 * Normal and overtime hours added one to one, without the overtime factor from the rules; a day
 * without a record is 0.
 */
const total = (hours: Hours | undefined) =>
  hours ? decimal(hours.normalWorkload).plus(hours.overtimeWorkload).toNumber() : 0;

interface Report {
  id: string;
  teamId: string;
  startDate: string;
  endDate: string;
  remark?: string;
  /** 0 while it waits, 1 approved. */
  status: number;
}

const reports = collection<Report>(
  [{ id: 'report1', teamId: 'team1', startDate: daysAgo(40), endDate: daysAgo(10), status: 1 }],
  { name: '工时上报', prefix: 'report' },
);

/**
 * The latest end date among approved reports. A team without one counts as reported until 31 days
 * ago, which sets where its first report starts.
 */
const reportedUntil = (teamId: string) =>
  reports
    .filter({ teamId, status: 1 })
    .map(({ endDate }) => endDate)
    .sort()
    .at(-1) ?? daysAgo(31);

/**
 * Both ends of the range are locked. Status 0 and 1 lock, while 2 and above leave the days open
 * again. Days are compared as text, so they must be written as YYYY-MM-DD.
 */
const isLocked = (teamId: string, day: string) =>
  reports.filter((one) => one.teamId === teamId && one.status < 2 && day >= one.startDate && day <= one.endDate)
    .length > 0;

/**
 * One worker's part of a change; workers changed together share a modificationId.
 */
interface Log {
  id: string;
  modificationId: string;
  teamId: string;
  baseId: string;
  name: string;
  headPhoto?: string;
  updateTime: string;
  updateInfo: { date: string; year: string; originalValue: string; updateValue: string }[];
}

const logs = collection<Log>([], { name: '修改记录', prefix: 'log' });

/** What has been sent and isn't decided yet. */
const waiting = new Set<{ teamId: string; baseIds: string[]; updateList: Update[] }>();

/**
 * Brings dates from requests to the form used in the keys of changed and in the lock comparison.
 */
const dayOf = (date: string) => dayjs(date).format('YYYY-MM-DD');

interface Update {
  date: string;
  normalWorkload: string;
  overtimeWorkload: string;
}

let modifications = 0;
/**
 * Writes the same updates for each worker and logs them under one new modificationId. Locks are
 * not checked here; the edit endpoint does that before calling.
 */
function apply(teamId: string, baseIds: string[], updateList: Update[], updateTime = now()) {
  const modificationId = `modify${++modifications}`;
  for (const baseId of baseIds) {
    const [member] = members.filter({ teamId, baseId });
    // Someone who isn't in the team is passed over, and the others are still changed.
    if (!member) continue;
    const { name, headPhoto } = asMember(member);
    // Must come before the hours are written, because it reads the old value through hoursOf;
    // afterwards both values in the log would be the same.
    const updateInfo = infoOf(member, updateList);
    // The key must be built just as in hoursOf, from workerId and not baseId, or the correction
    // would never be found.
    for (const update of updateList) changed[`${member.workerId} ${dayOf(update.date)}`] = newHours(update);
    logs.add({ modificationId, teamId, baseId, name, headPhoto, updateTime, updateInfo });
  }
}

const newHours = ({ normalWorkload, overtimeWorkload }: Update) => ({
  normalWorkload: Number(normalWorkload),
  overtimeWorkload: Number(overtimeWorkload),
});

/**
 * Describes each update as old and new totals: a day of 8 and 2 hours set to 7 and 0 reads 10小时
 * and then 7小时. For waiting edits it runs on each request, so the old value is the current one.
 */
const infoOf = (member: SampleMember, updateList: Update[]) =>
  updateList.map((update) => {
    const day = dayOf(update.date);
    return {
      date: dayjs(day).format('MM月DD日'),
      year: `${day.slice(0, 4)}年`,
      originalValue: `${total(hoursOf(member, day))}小时`,
      updateValue: `${total(newHours(update))}小时`,
    };
  });

/** The changes to a worker's month, first those that wait. */
const updatesOf = (member: SampleMember, month: string) =>
  [
    ...[...waiting]
      .filter(({ teamId, baseIds }) => teamId === member.teamId && baseIds.includes(member.baseId))
      .flatMap(({ updateList }) => infoOf(member, updateList)),
    ...logs.filter({ teamId: member.teamId, baseId: member.baseId }).flatMap(({ updateInfo }) => updateInfo),
  ].filter(({ date, year }) => `${year}${date}`.startsWith(dayjs(month).format('YYYY年MM月')));
const sample = (daysBack: number, normalWorkload: string) => ({
  date: daysAgo(daysBack),
  normalWorkload,
  overtimeWorkload: '0',
});
// These days come after the end of the sample report, ten days ago, so they are still open to
// change.
apply('team1', ['b2', 'b3'], [sample(3, '7'), sample(2, '8')], timeAgo(1));
apply('team1', ['b13'], [sample(4, '6')], timeAgo(0, '07:40:00'));

/**
 * Settings saved over the defaults, by rule id, which is the team id after "rule-".
 */
const rules: Record<string, object> = {};
/**
 * Saved settings are spread over the defaults. The texts are made from the merged rule, so a saved
 * workConvert of 9 gives 9小时=1工.
 */
const ruleOf = (teamId: string) => {
  const rule = {
    id: `rule-${teamId}`,
    isOpenLimit: 1,
    isOpenOvertime: 1,
    minHours: 4,
    workConvert: 8,
    overStartTime: '18:00',
    overEndTime: '22:00',
    overCalcRule: 1.5,
    ...rules[`rule-${teamId}`],
  };
  return {
    ...rule,
    workConvertText: `${rule.workConvert}小时=1工`,
    minHoursDesc: `每天上工不足${rule.minHours}小时的，不计入工时`,
    overTimeDesc: `加班时段内的工时按${rule.overCalcRule}倍计算`,
  };
};

/**
 * Both ends are included, hence the 1: from the 1st to the 3rd the difference is 2 and the list
 * has 3 days. An end well before the start gives an empty list.
 */
const daysBetween = (start: string, end: string) =>
  Array.from({ length: dayjs(end).diff(start, 'day') + 1 }, (_, i) => dayjs(start).add(i, 'day').format('YYYY-MM-DD'));

export const workload: Endpoints = {
  'POST /wages/app/workload/list/v1': ({ teamId, month = dayjs().format('YYYY-MM') }) => ({
    type: 0,
    teamList: [],
    workerList: membersIn(teamId)
      .filter(({ approachTime }) => approachTime)
      .map((member) => ({
        ...asMember(member),
        type: 0,
        workload: daysOf(month).reduce(
          (sum, day) =>
            decimal(sum)
              .plus(total(hoursOf(member, day)))
              .toNumber(),
          0,
        ),
      })),
  }),
  'POST /wages/app/workload/batchUpdate/calender/v1': ({ month, teamId }) => ({
    list: daysOf(month)
      .filter((date) => isLocked(teamId, date))
      .map((date) => ({ date, auditStatus: 0 })),
  }),
  'POST /wages/app/workload/detail/v1': ({ month, teamId, baseId }) => {
    const [member] = members.filter({ teamId, baseId });
    if (!member) throw new Refusal('该工人不在班组中');
    return {
      list: daysOf(month).flatMap((date) => {
        const hours = hoursOf(member, date);
        // Days with neither hours nor a lock are left out. A locked day without hours still
        // appears, with just its date and auditStatus 0.
        return hours || isLocked(teamId, date) ? [{ date, ...hours, auditStatus: isLocked(teamId, date) ? 0 : 1 }] : [];
      }),
      updateInfo: updatesOf(member, month),
    };
  },
  'POST /wages/app/workload/edit/v2': ({ teamId, baseIds, updateList, remark }) => {
    // One locked day refuses the whole edit, before anything is changed.
    if (updateList.some(({ date }: Update) => isLocked(teamId, dayOf(date))))
      throw new Refusal('已上报的工时不可再修改');
    // Only a missing remark applies the edit directly; an empty one still goes to approval, shown
    // as "-".
    if (remark === undefined) return void apply(teamId, baseIds, updateList);
    // Kept in a variable because the set finds entries by identity, and the same object must be
    // deleted on the decision.
    const sent = { teamId, baseIds, updateList };
    waiting.add(sent);
    const names = baseIds.map((baseId: string) => asMember(members.filter({ teamId, baseId })[0]).name).join('、');
    startApproval({
      title: '工时修改',
      projectId: teams.find(teamId).projectId,
      inputData: {
        names,
        days: updateList
          .map(
            ({ date, normalWorkload, overtimeWorkload }: Update) =>
              `${dayOf(date)} ${total({ normalWorkload: Number(normalWorkload), overtimeWorkload: Number(overtimeWorkload) })}小时`,
          )
          .join('，'),
        remark: remark || '-',
      },
      template: [
        { id: 'names', dataKey: 'names', type: 'input', label: '修改对象' },
        { id: 'days', dataKey: 'days', type: 'input', label: '修改为' },
        { id: 'remark', dataKey: 'remark', type: 'input', label: '备注' },
      ],
      summary: { 修改对象: names },
      onDecided: (status) => {
        // Removed on any decision, so a rejected edit stops showing as a change and an approved
        // one shows only through its log.
        waiting.delete(sent);
        if (status === 1) apply(teamId, baseIds, updateList);
      },
    });
  },
  'POST /wages/app/calcRule/info/v1': ({ teamId }) => ruleOf(teamId),
  'POST /wages/app/calcRule/update/v1': ({ id, ...rule }) => {
    if (!id) throw new Refusal('记工规则不存在');
    // Replaces what was saved before, so a setting missing from this request falls back to its
    // default.
    rules[id] = rule;
  },
  'POST /wages/app/updateLog/list/v1': ({ id, teamId, ...query }) =>
    page(logs.filter({ teamId, modificationId: id }), query),
  'POST /wages/app/workload/commit/effectiveDate/v1': ({ teamId }) => ({
    startDate: dayjs(reportedUntil(teamId)).add(1, 'day').format('YYYY-MM-DD'),
    endDate: daysAgo(1),
    isAuditing: reports.filter({ teamId, status: 0 }).length > 0,
  }),
  'POST /wages/app/workload/commit/detail/v1': ({ id, ...query }) => {
    // With an id it shows a stored report; without one it previews the range in the request.
    const { teamId, startDate, endDate } = id ? reports.find(id) : query;
    if (!teamId) return {};
    // In the list below, a day whose total is 0 is given as 缺勤 instead of a number.
    const [start, end] = [dayOf(startDate), dayOf(endDate)];
    return {
      startDate: start,
      endDate: end,
      workerVOS: membersIn(teamId)
        .filter(({ approachTime }) => approachTime)
        .map((member) => ({
          name: asMember(member).name,
          dateVOS: daysBetween(start, end).map((date) => ({ date, workload: total(hoursOf(member, date)) || '缺勤' })),
        })),
    };
  },
  'POST /wages/app/workload/commit/v1': ({ teamId, startDate, endDate, remark }) => {
    // A team can have only one report waiting at a time.
    if (reports.filter({ teamId, status: 0 }).length) throw new Refusal('您已经提交了工时上报审批');
    // Stored with status 0 before the approval starts, so the range is locked from here on.
    const report = reports.add({ teamId, startDate: dayOf(startDate), endDate: dayOf(endDate), remark, status: 0 });
    const { name, projectId } = teams.find(teamId);
    startApproval({
      title: '工时上报',
      projectId,
      inputData: { name, range: `${report.startDate}至${report.endDate}`, remark: remark || '-' },
      template: [
        { id: 'name', dataKey: 'name', type: 'input', label: '班组' },
        { id: 'range', dataKey: 'range', type: 'input', label: '上报范围' },
        { id: 'remark', dataKey: 'remark', type: 'input', label: '备注' },
      ],
      summary: { 班组: name, 上报范围: `${report.startDate}至${report.endDate}` },
      onDecided: (status) => void reports.change(report.id, { status }),
    });
  },
};
