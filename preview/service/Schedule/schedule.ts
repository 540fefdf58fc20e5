/*
 * Answers the schedule endpoints from plans, delays and log entries held in memory. A plan is a
 * list of nodes, and every node carries its matters. Saving a plan replaces it as a whole and
 * compares it with the former one to write the log, while submitting actual dates changes one
 * stored matter in place. Totals, states and the weekly report are not stored but worked out from
 * the plan, the delays and the log when asked for. Plan dates are kept as timestamps of midnight,
 * so that they can be compared as plain numbers.
 */
import dayjs from 'dayjs';
import type {
  NodeState,
  ProjectSchedule,
  ScheduleDate,
  ScheduleDelay,
  ScheduleLogEntry,
  ScheduleMatter,
  ScheduleNode,
} from '~/services/Schedule/schedule';
import { collection } from '../collection';
import { daysAgo, now, timeAgo } from '../data/dates';
import { me, people } from '../data/people';
import { picture } from '../data/pictures';
import { type Endpoints, Refusal } from '../types';

type Matter = ScheduleMatter & { id: string; name: string };
type Node = Omit<ScheduleNode, 'mattersBOS'> & { name: string; mattersBOS: Matter[] };
/**
 * Holds just what is entered. Figures such as schedulePeriod and defermentDay are left to
 * detail(), so they cannot go stale when nodes or delays change.
 */
type Plan = Pick<ProjectSchedule, 'projectId' | 'companyId' | 'projectPeriod' | 'principal'> & {
  scheduleNodeList: Node[];
};
type Delay = ScheduleDelay & { id: string };
type Log = ScheduleLogEntry & { projectId: string; creator: string; mattersId?: string; isAbnormal?: boolean };

/**
 * Cuts a date to local midnight in milliseconds, so two times on one day become equal. An empty
 * date gives null, which Number() later turns into 0.
 */
const day = (date: ScheduleDate | undefined) => (date ? dayjs(date).startOf('day').valueOf() : null);
const today = () => day(Date.now()) as number;
const text = (date: ScheduleDate | undefined) => (date ? dayjs(date).format('YYYY-MM-DD') : '');
/**
 * Counts both ends: the same day gives 1, and the 1st to the 3rd gives 3.
 */
const daysFrom = (start: unknown, end: unknown) => dayjs(end as number).diff(dayjs(start as number), 'day') + 1;

/**
 * One counter serves matters and nodes. Arguments are evaluated before the call, so the matters of
 * a node get their numbers first: matter1 to matter3, then node4, then matter5.
 */
let lastId = 0;

/** Days count from today; the actual ones are left out while nothing was entered. */
const matter = (name: string, start: number, finish: number, begun?: number, done?: number): Matter => ({
  id: `matter${++lastId}`,
  projectId: 'p1',
  name,
  startDate: day(daysAgo(-start)),
  finishDate: day(daysAgo(-finish)),
  projectTime: finish - start + 1,
  actualStartDate: begun === undefined ? null : day(daysAgo(-begun)),
  actualFinishDate: done === undefined ? null : day(daysAgo(-done)),
});

/**
 * Takes its dates as offsets from today, like matter(), and counts both ends in projectTime: -75
 * to -51 makes 25 days. The node's dates are given by hand and not derived from its matters.
 */
const node = (name: string, start: number, finish: number, mattersBOS: Matter[]): Node => ({
  id: `node${++lastId}`,
  projectId: 'p1',
  companyId: 'c1',
  name,
  startDate: day(daysAgo(-start)),
  finishDate: day(daysAgo(-finish)),
  projectTime: finish - start + 1,
  mattersBOS,
});

/**
 * Keyed by project id; a project without an entry has no schedule yet. The order of the first
 * three matters counts, as a sample log entry below refers to matter3 by its id.
 */
const plans: Record<string, Plan> = {
  p1: {
    projectId: 'p1',
    companyId: 'c1',
    projectPeriod: 210,
    principal: [1, 3].map((at) => ({ userId: `u${at}`, userName: people[at - 1].userName })),
    scheduleNodeList: [
      node('施工准备', -75, -51, [
        matter('场地平整', -75, -66, -75, -66),
        matter('临时道路及围挡', -70, -58, -70, -55),
        matter('临水临电', -64, -51, -66, -54),
      ]),
      node('地基与基础', -50, -16, [
        matter('桩基施工', -50, -34, -47, -34),
        matter('土方开挖', -33, -25, -33, -24),
        matter('基础底板钢筋绑扎、模板支设及混凝土浇筑', -24, -16, -23, -16),
      ]),
      node('主体结构', -15, 62, [
        matter('一层墙柱及梁板', -15, -8, -15, -8),
        matter('二层墙柱及梁板', -8, -2, -8),
        matter('三层墙柱及梁板', -3, 6, -1),
        matter('一层砌体', -4, 12),
        matter('二层砌体', -1, 15, -1),
        matter('四层墙柱及梁板', 7, 16),
        matter('屋面结构', 40, 62),
      ]),
      node('装饰装修', 63, 145, [matter('外墙保温及涂料', 63, 110), matter('室内装修', 80, 145)]),
    ],
  },
};

/**
 * Newest first. In the samples defermentDay agrees with the dates, both ends included: 12 to 8
 * days ago makes 5 days. detail() adds up defermentDay and does not look at the dates.
 */
const delays = collection<Delay>(
  [
    {
      id: 'delay2',
      projectId: 'p1',
      remark: '连续暴雨停工',
      defermentDay: 5,
      defermentStartDate: daysAgo(12),
      defermentFinishDate: daysAgo(8),
      delayFiles: [{ url: picture('工程延期联系单', '#5B6B8C') }, { url: picture('现场积水', '#3A79EF') }],
      gmtCreate: timeAgo(7, '16:20:00'),
    },
    {
      id: 'delay1',
      projectId: 'p1',
      remark: '设计变更',
      defermentDay: 2,
      defermentStartDate: daysAgo(40),
      defermentFinishDate: daysAgo(39),
      gmtCreate: timeAgo(38, '09:05:00'),
    },
  ],
  { name: '工期变更', prefix: 'delay' },
);

/**
 * The position is the type number that addLog() and past() pass, so the order must stay: 5 is 打卡
 * and 7 is 变更工期. Type 0 is left out of the list of types offered for filtering.
 */
const logTypes = ['未知', '创建', '新增', '删除', '修改', '打卡', '修改打卡', '变更工期'];

/**
 * Fills in the defaults of an entry. The rest is spread last, so a caller can override the
 * project, the creator or the time.
 */
const logOf = (type: number, content: string, rest: Partial<Log> = {}): Omit<Log, 'id'> => ({
  projectId: 'p1',
  type,
  typeText: logTypes[type],
  content: `<p>${content}</p>`,
  creator: me.userName,
  gmtCreate: now(),
  ...rest,
});
const named = (name: unknown) => `<bold>「${name}」</bold>`;

/**
 * Flattens the nodes into one list that holds the stored matters themselves, not copies, so a
 * change to a found matter changes the plan. Without a plan the list is empty.
 */
const mattersOf = (plan?: Plan) => plan?.scheduleNodeList.flatMap(({ mattersBOS }) => mattersBOS) ?? [];

const past = (type: number, content: string, days: number, creator: string, rest: Partial<Log> = {}) =>
  logOf(type, `<bold>${creator}</bold>${content}`, { creator, gmtCreate: timeAgo(days), ...rest });

/**
 * Builds the history from the sample plan, so the entries for actual starts agree with its dates.
 * daysFrom() counts both ends, hence the minus 1: a start 8 days ago gives 9 and is logged 8 days
 * back. Entries are sorted newest first before they are numbered, so log1 is the latest.
 */
const logs = collection<Log>(
  [
    past(6, `将延期的${named('临水临电')}<r>修改为正常</r>`, 3, '王建军', { mattersId: 'matter3', isAbnormal: true }),
    past(7, '变更工期：连续暴雨停工，<r>延期5天</r>', 7, me.userName, { isAbnormal: true }),
    ...mattersOf(plans.p1)
      .filter(({ actualStartDate }) => actualStartDate)
      .map(({ id, name, actualStartDate: begun }) =>
        past(5, `提交了${named(name)}的实际开始时间 ${text(begun)}`, daysFrom(begun, Date.now()) - 1, '王建军', {
          mattersId: id,
        }),
      ),
    past(4, `修改了${named('地基与基础')}的起止时间`, 52, '沈佳怡'),
    past(1, '创建了进度计划', 80, me.userName),
  ]
    .sort((one, other) => String(other.gmtCreate).localeCompare(String(one.gmtCreate)))
    .map((log, index) => ({ ...log, id: `log${index + 1}` })),
  { name: '操作记录', prefix: 'log' },
);

/**
 * Records an action of the current user at the present time. The handlers call it after their
 * change has been stored.
 */
function addLog(projectId: string, type: number, content: string, rest: Partial<Log> = {}) {
  logs.add(logOf(type, `<bold>${me.userName}</bold>${content}`, { projectId, ...rest }));
}

const delaysOf = (projectId: unknown) => delays.filter({ projectId });

/**
 * Without a plan it returns a bare schedule with hasSchedule 0 and a period of 120 days. Otherwise
 * it adds the derived totals to the stored plan; the two sample delays give a defermentDay of 5 +
 * 2 = 7.
 */
function detail(projectId: string): ProjectSchedule {
  const plan = plans[projectId];
  if (!plan) return { projectId, companyId: 'c1', hasSchedule: 0, projectPeriod: 120 };
  const { scheduleNodeList: nodes } = plan;
  const starts = nodes.map(({ startDate }) => Number(startDate));
  const ends = nodes.map(({ finishDate }) => Number(finishDate));
  // The period runs from the earliest start to the latest finish, so nodes may overlap or come in
  // any order. The sample plan goes from -75 to 145, which makes 221 days. An empty list needs its
  // own 0, since Math.min() of nothing is Infinity.
  return {
    ...plan,
    hasSchedule: 1,
    schedulePeriod: nodes.length ? daysFrom(Math.min(...starts), Math.max(...ends)) : 0,
    defermentDay: delaysOf(projectId).reduce((sum, { defermentDay }) => sum + (defermentDay ?? 0), 0),
    delayList: delaysOf(projectId),
  };
}

/**
 * Brings the planned dates of a sent node or matter to midnight, as in the stored ones. The
 * comparison by !== when a plan is saved depends on this.
 */
const dated = <Part extends ScheduleMatter | ScheduleNode>({ startDate, finishDate, ...rest }: Part) => ({
  ...rest,
  startDate: day(startDate),
  finishDate: day(finishDate),
});

/**
 * A finished matter is measured by its actual finish, an open one by today. Finishing on the
 * planned day is not late: planned -58 and done -55 is late, planned -51 and done -54 is not.
 */
const isLate = ({ finishDate, actualFinishDate }: Matter) =>
  (actualFinishDate ? Number(actualFinishDate) : today()) > Number(finishDate);
/**
 * Concerns the start alone: planned for an earlier day and still not begun. A matter planned to
 * start today is not overdue yet.
 */
const isOverdue = ({ startDate, actualStartDate }: Matter) => !actualStartDate && Number(startDate) < today();
/**
 * A matter that has not begun counts as 0 here and so is not reported as begun late.
 */
const beganLate = ({ startDate, actualStartDate }: Matter) => Number(actualStartDate) > Number(startDate);

/**
 * The order of the checks matters, as a finished node usually has begun matters too. every() is
 * true for an empty list, so the length is checked first and a node without matters stays 未开始.
 */
function stateOf({ name, mattersBOS }: Node): NodeState {
  if (mattersBOS.length && mattersBOS.every(({ actualFinishDate }) => actualFinishDate))
    return { nodeName: name, scheduleStatus: '已完成', scheduleStatusType: 3 };
  if (mattersBOS.some(({ actualStartDate }) => actualStartDate))
    return { nodeName: name, scheduleStatus: '进行中', scheduleStatusType: 2 };
  return { nodeName: name, scheduleStatus: '未开始', scheduleStatusType: 1 };
}

export const schedule: Endpoints = {
  'POST /contract/projectSchedule/get/v1': ({ projectId }) => detail(projectId),
  'POST /contract/projectSchedule/add/v1': ({ projectId, companyId = 'c1', principal, scheduleNodeList }) => {
    if (!projectId) throw new Refusal('请选择项目');
    const before = plans[projectId];
    // Taken from the former plan before it is replaced, to tell new, changed and deleted matters
    // apart by id.
    const known = new Map(mattersOf(before).map((one) => [one.id, one]));
    // Rows without an id are new and get one from the shared counter. The actual dates are taken
    // from the request, so a row sent without them is stored with null.
    const nodes: Node[] = scheduleNodeList.map((one: Node) => ({
      ...dated(one),
      id: one.id || `node${++lastId}`,
      mattersBOS: (one.mattersBOS ?? []).map((row) => ({
        ...dated(row),
        id: row.id || `matter${++lastId}`,
        actualStartDate: day(row.actualStartDate),
        actualFinishDate: day(row.actualFinishDate),
      })),
    }));
    plans[projectId] = {
      projectId,
      companyId,
      projectPeriod: before?.projectPeriod ?? 120,
      principal,
      scheduleNodeList: nodes,
    };
    // The first save is logged as one creation, without an entry for every matter.
    if (!before) return addLog(projectId, 1, '创建了进度计划');
    // Matched matters are struck off the known ones, so what is left after the loop was deleted.
    // Matching by id across the whole plan means that moving a matter to another node is not
    // logged by itself.
    for (const row of mattersOf(plans[projectId])) {
      const old = known.get(row.id);
      known.delete(row.id);
      if (!old) addLog(projectId, 2, `新增了${named(row.name)}`, { mattersId: row.id });
      else if (old.name !== row.name || old.startDate !== row.startDate || old.finishDate !== row.finishDate)
        addLog(projectId, 4, `修改了${named(row.name)}`, { mattersId: row.id });
    }
    for (const { name } of known.values()) addLog(projectId, 3, `删除了${named(name)}`);
  },
  'POST /contract/schedule/matters/submit/v1': ({ id, projectId, actualStartDate, actualFinishDate }) => {
    const found = mattersOf(plans[projectId]).find((one) => one.id === id);
    if (!found) throw new Refusal('该事项已被删除，请刷新后重试');
    // Both flags describe the state before the submission, so they must be read before
    // Object.assign overwrites the dates.
    const isChange = Boolean(found.actualStartDate);
    const wasLate = isLate(found);
    Object.assign(found, { actualStartDate: day(actualStartDate), actualFinishDate: day(actualFinishDate) });
    const dates = [actualStartDate && `实际开始 ${actualStartDate}`, actualFinishDate && `完成 ${actualFinishDate}`];
    // A matter that already had an actual start is logged as type 6, otherwise as 5. It is flagged
    // abnormal when the change turns a late matter into one in time, for instance when a finish
    // one day after the plan is corrected to the planned day. The report counts these entries.
    addLog(
      projectId,
      isChange ? 6 : 5,
      `提交了${named(found.name)}：${dates.filter(Boolean).join('，') || '清空时间'}`,
      {
        mattersId: id,
        isAbnormal: isChange && wasLate && !isLate(found),
      },
    );
  },

  'POST /contract/schedule/logs/page/v1': ({ projectId, typeList, creatorList, abnormalStatus, mattersId, ...query }) =>
    logs.page(query, {
      projectId,
      type: typeList,
      creator: creatorList,
      mattersId,
      isAbnormal: abnormalStatus === 0 || undefined,
    }),
  'POST /contract/schedule/logs/creator/list/v1': ({ projectId }) =>
    [...new Set(logs.filter({ projectId }).map(({ creator }) => creator))].map((creator) => ({ creator })),
  'GET /contract/schedule/logs/type/list/v1': () =>
    logTypes.map((typeText, type) => ({ type, typeText })).filter(({ type }) => type > 0),

  'POST /contract/projectScheduleDelay/add/v1': (change) => {
    if (!plans[change.projectId]) throw new Refusal('该项目暂无进度计划');
    delays.add({ ...change, gmtCreate: now() });
    addLog(change.projectId, 7, `变更工期：${change.remark}，<r>延期${change.defermentDay}天</r>`, {
      isAbnormal: true,
    });
  },
  'POST /contract/projectScheduleDelay/page/v1': ({ projectId, ...query }) => delays.page(query, { projectId }),

  'GET /contract/schedule/matters/report/v1': ({ projectId }) => {
    // An unknown project gives an empty list, so the counts are 0 and scheduleStatusList is
    // undefined.
    const matters = mattersOf(plans[projectId]);
    const overdue = matters.filter(isOverdue);
    const normalised = logs.filter((log) => log.projectId === projectId && log.type === 6 && log.isAbnormal);
    // Steps back to the Monday of this week. day() is 0 on Sunday, so Sunday goes back (0 + 6) % 7
    // = 6 days, Monday 0 and Wednesday 2.
    const monday = today() - ((dayjs().day() + 6) % 7) * 86_400_000;
    // A missing date becomes 0 and falls before Monday, so matters not begun drop out without a
    // check of their own.
    const begun = matters.filter(({ actualStartDate }) => Number(actualStartDate) >= monday);
    const done = matters.filter(({ actualFinishDate }) => Number(actualFinishDate) >= monday);
    // Finished matters that ran late and matters overdue to start are counted apart. In the sample
    // plan 2 of the 7 finished ones were late, 1 is overdue to start, 3 began late and 15 exist in
    // total. A log entry whose matter has been deleted since shows 事项 as its name.
    return {
      taskPostponement: matters.filter((one) => one.actualFinishDate && isLate(one)).length,
      taskTimedOut: overdue.length,
      missionPostponedStart: matters.filter(beganLate).length,
      scheduleMattersTotal: matters.length,
      scheduleMattersDone: matters.filter(({ actualFinishDate }) => actualFinishDate).length,
      scheduleStatusList: plans[projectId]?.scheduleNodeList.map(stateOf),
      weekBegin: begun.length,
      weekDefermentBegin: begun.filter(beganLate).length,
      weekDone: done.length,
      weekDelayed: done.filter(isLate).length,
      overdueList: overdue.map(({ name, startDate }) => ({ name, startDate: text(startDate) })),
      abnormalStatusList: normalised.map(({ creator, mattersId }) => ({
        creator,
        name: matters.find(({ id }) => id === mattersId)?.name ?? '事项',
      })),
      abnormalStatusTotal: normalised.length,
    };
  },
};
