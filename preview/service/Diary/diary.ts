/*
 * Keeps site diaries and answers the requests to list, read, write and revise them, along with
 * their problems and attendance figures. A request to save goes through `write`, which either adds
 * a diary for the current user or changes an existing one a single time, keeping the former text.
 * Reading goes through `entryOf`, which replaces the raw rows by rows with totals. Day views
 * compare the diaries present with the project's list of recorders to find who is missing.
 * Rectification orders raised on a day can be brought in as problems by `ordersOf`.
 */
import dayjs from 'dayjs';
import type { DiaryEntry, PlanActualRow, SentDiaryEntry, SiteProblem } from '~/services/Diary/diary';
import { isMissing, sumOf } from '~/utils/amounts';
import { collection, containing } from '../collection';
import { daysAgo, daysSince, now, timeAgo } from '../data/dates';
import { file } from '../data/files';
import { me } from '../data/people';
import { projects } from '../data/projects';
import { isOverdue, personOf, rectifications } from '../data/rectifications';
import { type Endpoints, Refusal } from '../types';
import { synchronisedRows } from './headcount';

/** A diary as the service keeps it. */
export interface SampleDiary extends Omit<SentDiaryEntry, 'contentInfo' | 'projectName'> {
  id: string;
  projectId: string;
  date: string;
  recorderId: string;
  gmtCreate: string;
  /** Once it was changed, with what it said before. */
  gmtModified?: string;
  /**
   * Set by a change through `write`. As a second change is refused, there is no chain of older
   * versions; sample diaries marked as modified carry none.
   */
  before?: SampleDiary;
}

/**
 * Decides who is expected to write: the missing list, the calendar status and the right to write
 * all follow from it. A project not listed has no recorders.
 */
const recorders: Record<string, string[]> = { p1: ['u1', 'u3', 'u5', 'u7'], p2: ['u1', 'u9'], p3: ['u1', 'u12'] };

/** Who is to write a project's diary every day. */
export const recordersOf = (projectId: string) => (recorders[projectId] ?? []).flatMap((id) => personOf(id) ?? []);

export const projectNameOf = (projectId?: string | null) => projects.find(({ id }) => id === projectId)?.name;

/**
 * `more` comes last and overrides the defaults. Status 0 is open and 1 is put right, as the counts
 * below read it.
 */
const problem = (more: Partial<SiteProblem>): SiteProblem => ({
  type: 4,
  status: 0,
  position: '一号楼主体',
  rectifierSelected: 1,
  rectifierId: 'u3',
  rectifierName: personOf('u3')?.userName,
  photos: [],
  ...more,
});

/**
 * Numbers the sample diaries in the order they are built, so inserting one in the middle shifts
 * the ids after it.
 */
let count = 0;
const written = (
  days: number,
  recorderId: string,
  content: string,
  { projectId = 'p1', ...more }: Partial<SampleDiary> = {},
): SampleDiary => {
  const date = daysAgo(days);
  // `id` raises the counter before `gmtCreate` reads it, so the first diary is `diary1`, written
  // at 17:11:00. The minute is 10 plus the counter, which stays below 60 for up to 49 diaries.
  return {
    id: `diary${++count}`,
    projectId,
    date,
    recorderId,
    weather: ['晴', '多云', '小雨'][days % 3],
    lowTemperature: String(2 + (days % 4)),
    highTemperature: String(11 + (days % 5)),
    position: '一号楼主体',
    content,
    photos: [],
    workerProblems: [],
    machineryProblems: [],
    otherProblems: [],
    gmtCreate: timeAgo(days, `17:${10 + count}:00`),
    ...more,
  };
};

/** What the day's headcount brings into a diary. */
const counted = (days: number) => ({
  workerProblems: synchronisedRows({ projectId: 'p1', date: daysAgo(days), type: 1 }),
  machineryProblems: synchronisedRows({ projectId: 'p1', date: daysAgo(days), type: 2 }),
});

/**
 * Status is 0 when fewer came than planned, otherwise 2: `焊工` with 4 planned and 3 present gets 0.
 * The ids derive from the name, so names must differ within one diary.
 */
const row = (name: string, planAmount: number, actualAmount: number, more?: PlanActualRow): PlanActualRow => ({
  id: `row-${name}`,
  originalId: `own-${name}`,
  name,
  planAmount,
  actualAmount,
  position: '二号楼三层',
  status: actualAmount < planAmount ? 0 : 2,
  ...more,
});

/**
 * Filled once at load, with days relative to today; `daysAgo(-2)` is a deadline two days ahead.
 * Two of the four recorders of `p1` have written today, which leaves that day incomplete in the
 * calendar.
 */
export const diaries = collection<SampleDiary>(
  [
    written(0, 'u3', '三层梁板钢筋绑扎完成七成，塔吊配合吊运钢筋四十吨；下午模板班组开始支设楼梯模板。', {
      ...counted(0),
      photos: [file('三层梁板钢筋.jpg'), file('楼梯模板.jpg')],
      otherProblems: [
        problem({
          content: '东侧外墙模板拼缝漏浆，需要返工',
          expiryDate: daysAgo(-2),
          photos: [file('模板拼缝.jpg').url],
        }),
        problem({ type: 1, content: '加气块到场少两车，明早补齐', status: 1, position: '二号楼三层' }),
      ],
    }),
    written(0, 'u5', '检查外架连墙件和临边防护，整改三处。', { position: '二号楼外架' }),
    written(1, me.userId, '地下车库顶板混凝土浇筑完成，共浇筑320方，夜间安排专人养护。', {
      ...counted(1),
      position: '地下车库顶板',
      photos: [file('顶板浇筑.jpg')],
    }),
    written(1, 'u3', '后浇带止水钢板焊接，隐蔽验收通过。', {
      position: '地下车库顶板',
      workerProblems: [row('焊工', 4, 3), row('普工', 2, 2)],
      machineryProblems: [row('汽车吊', 1, 1, { unit: '台' })],
      otherProblems: [problem({ type: 6, content: '汽车吊支腿下未垫钢板', status: 1, position: '地下车库顶板' })],
    }),
    written(1, 'u5', '班前教育四十二人，检查临时用电。', { gmtModified: timeAgo(1, '18:40:00') }),
    written(1, 'u7', '整理顶板浇筑资料，送检试块六组。', { position: '' }),
    written(2, 'u3', '二号楼三层砌筑，完成两个单元。', { position: '二号楼三层', workerProblems: [row('瓦工', 8, 8)] }),
    written(3, me.userId, '一号楼二层拆模清理。', { gmtModified: timeAgo(3, '19:05:00') }),
    written(1, 'u9', '操场看台基础放线，复核轴线。', { projectId: 'p2', position: '操场看台' }),
  ],
  { name: '施工日志', prefix: 'diary' },
);

const recorderOf = ({ recorderId }: SampleDiary) => personOf(recorderId);

/** How many of the problems of some diaries are put right. */
export const problemCountsOf = (all: readonly SampleDiary[]) => {
  const problems = all.flatMap(({ otherProblems }) => otherProblems);
  // Only status 1 counts as put right; whatever else a status may be goes to the unrectified
  // number, so the two always add up to the total.
  const rectifiedProblems = problems.filter(({ status }) => status === 1).length;
  return {
    totalProblems: problems.length,
    rectifiedProblems,
    unrectifiedProblems: problems.length - rectifiedProblems,
  };
};

/**
 * The difference is actual less planned, so a shortfall is negative: 6 planned and 5 present give
 * -1.
 */
export const totalsOf = (rows: readonly PlanActualRow[]) => {
  const totalPlanAmount = sumOf(rows, 'planAmount');
  const totalActualAmount = sumOf(rows, 'actualAmount');
  return {
    totalPlanAmount,
    totalActualAmount,
    totalDiffAmount: totalActualAmount - totalPlanAmount,
    problemList: rows,
  };
};

/** The summary of a day is made in its evening; here only earlier days have one. */
export const hasSummary = (projectId: string, date: string) =>
  date < daysAgo(0) && diaries.filter({ projectId, date }).length > 0;

/**
 * Built from project and day alone, so the id stays the same however often it is asked for, and
 * nothing has to be stored.
 */
export const summaryIdOf = (projectId: string, date: string) => `summary-${projectId}-${date}`;

/** A missed day can be made up for during a week. */
const mayWrite = (projectId: string, date: string) =>
  recordersOf(projectId).includes(me) &&
  daysSince(date) >= 0 &&
  daysSince(date) < 7 &&
  !diaries.filter({ projectId, date, recorderId: me.userId }).length;

/**
 * Describes one day of a project: who has written, who has not, and whether the current user still
 * may.
 */
const overviewOf = (projectId: string, date: string) => {
  const submitted = diaries.filter({ projectId, date });
  // Starts from the expected recorders, so a diary by somebody else does not make the missing list
  // shorter.
  const missing = recordersOf(projectId).filter(({ userId }) => !submitted.some((one) => one.recorderId === userId));
  // An earlier day without diaries has `isShow` 1 but no summary, because `hasSummary` also asks
  // for at least one diary.
  return {
    isShow: date < daysAgo(0) ? 1 : 0,
    isWrite: mayWrite(projectId, date) ? 1 : 0,
    summary: hasSummary(projectId, date)
      ? { id: summaryIdOf(projectId, date), gmtCreate: `${date} 20:00:00`, ...problemCountsOf(submitted) }
      : undefined,
    recorderList: submitted.map((one) => ({
      id: one.id,
      recorderName: recorderOf(one)?.userName,
      avatar: recorderOf(one)?.avatar,
      isMine: one.recorderId === me.userId,
      gmtCreate: one.gmtCreate,
      gmtModified: one.gmtModified,
      ...problemCountsOf([one]),
    })),
    submitPersons: submitted.length,
    unsubmitPersons: missing.length,
    unsubmitPerson: missing.map(({ userName }) => ({ userName })),
  };
};

/**
 * The three raw lists and the earlier version are taken out here, so `before` never reaches the
 * answer. A problem's own fields are spread last: one brought in from an order keeps its own
 * recorder and time, others take those of the diary. `isEdit` follows the same one-change rule as
 * `write`.
 */
const entryOf = ({ workerProblems, machineryProblems, otherProblems, before, ...one }: SampleDiary): DiaryEntry => ({
  ...one,
  projectName: projectNameOf(one.projectId),
  workerProblem: totalsOf(workerProblems),
  machineryProblem: totalsOf(machineryProblems),
  otherProblem: {
    problemList: otherProblems.map((problem) => ({
      recorderName: personOf(one.recorderId)?.userName,
      gmtCreate: one.gmtCreate,
      ...problem,
    })),
  },
  isEdit: one.recorderId === me.userId && !one.gmtModified ? 1 : 0,
});

/**
 * A figure left empty stays null, distinct from a typed 0; typed text such as `12` becomes a
 * number, so that the sums add instead of joining text.
 */
const figure = (typed: unknown) => (isMissing(typed) ? null : Number(typed));
const numbered = (rows: readonly PlanActualRow[]) =>
  rows.map((one) => ({ ...one, planAmount: figure(one.planAmount), actualAmount: figure(one.actualAmount) }));

/**
 * What the form sends, with the project and the day required, since both decide whether writing is
 * allowed.
 */
type Sent = SentDiaryEntry & Pick<SampleDiary, 'projectId' | 'date'>;

/**
 * An id means revising, no id means a new diary; both ways return the id. `contentInfo` and
 * `projectName` are taken out so that they are not stored: the name is looked up again on reading.
 */
function write({ id, contentInfo, projectName, ...sent }: Sent) {
  // The numbered rows come after the spread so that they replace the rows as typed.
  const entry = {
    ...sent,
    workerProblems: numbered(sent.workerProblems),
    machineryProblems: numbered(sent.machineryProblems),
  };
  const { projectId, date } = entry;
  if (id) {
    const before = diaries.find(id);
    // Checked before anything is changed, so a refused second edit leaves the diary and its
    // earlier version as they were.
    if (before.gmtModified) throw new Refusal('每篇日志仅可修改1次');
    // The earlier version is a copy, so replacing fields on the stored diary does not reach it.
    // The copy is shallow: the lists inside it are shared.
    return diaries.change(id, { ...entry, gmtModified: now(), before: { ...before } }).id;
  }
  // Requires that the user is a recorder, has no diary for the day yet, and that the day is today
  // or one of the six before it; seven days ago is too late. The recorder check compares person
  // objects by identity, so `personOf` must return the very object that `me` is.
  if (!mayWrite(projectId, date)) throw new Refusal('当天的施工日志已提交，或已不可补写');
  return diaries.add({ ...entry, recorderId: me.userId, gmtCreate: now() }).id;
}

/** Where the people of a work type, or the machines of a kind, were on a day: as one diary or as all of them say. */
const attendanceOf = ({ projectId, date, name, diaryId }: Record<string, string>) => {
  // With a diary id the search stays in that diary, otherwise it covers the project's whole day.
  // People and machines are searched together by name. Missing amounts count as 0 in the
  // difference.
  const list = diaries
    .filter(diaryId ? { id: diaryId } : { projectId, date })
    .flatMap(({ workerProblems, machineryProblems }) => [...workerProblems, ...machineryProblems])
    .filter((one) => one.name === name)
    .map((one) => ({ ...one, diffAmount: Number(one.actualAmount ?? 0) - Number(one.planAmount ?? 0) }));
  // `count` is the number of matching rows, not of people; the people or machines are summed in
  // `actualAmount`.
  return { name, count: list.length, actualAmount: sumOf(list, 'actualAmount'), list };
};

/** What was raised on the day as an order, as problems for its diaries. */
export const ordersOf = ({ projectId, date }: Record<string, string>): SiteProblem[] =>
  rectifications
    .filter((order) => order.projectId === projectId && order.createTime.startsWith(date))
    .map((order) => ({
      id: `synch-${order.id}`,
      sourceId: order.id,
      isSynch: 1,
      type: order.type,
      content: order.problemDesc,
      photos: order.photos,
      position: order.position,
      status: order.status === 0 ? 0 : 1,
      rectifierId: order.rectifierId,
      rectifierName: personOf(order.rectifierId)?.userName,
      rectifierSelected: 1,
      expiryDate: order.expiryDate,
      isEditable: isOverdue(order) ? 0 : 1,
      recorderName: personOf(order.proposerId)?.userName,
      gmtCreate: order.createTime,
    }));

/**
 * Shared by all requests: once closed, the tip stays closed until the module is loaded again.
 */
let isTipClosed = false;

/**
 * The order matters, because the user's own list takes the third and fourth entries by position.
 */
const parts = ['一号楼地下室', '一号楼主体', '二号楼外架', '二号楼三层', '地下车库顶板'].map((name) => ({ name }));

const daysOf = (month: string) =>
  Array.from({ length: dayjs(`${month}-01`).daysInMonth() }, (_, i) =>
    dayjs(`${month}-01`).add(i, 'day').format('YYYY-MM-DD'),
  );

/**
 * The calendar covers today and the 39 days before it, within the months asked for. A day is
 * complete, status 1, once it has at least as many diaries as recorders: 2 of 4 gives 0. A project
 * without recorders therefore shows 1 throughout.
 */
export const diary: Endpoints = {
  'POST /workflow/constructionDiary/calendar/v1': ({ projectId, months }) =>
    (months as string[])
      .flatMap(daysOf)
      .filter((date) => daysSince(date) >= 0 && daysSince(date) < 40)
      .map((date) => ({
        date,
        status: diaries.filter({ projectId, date }).length < recordersOf(projectId).length ? 0 : 1,
      })),
  'POST /workflow/constructionDiary/list/v1': ({ projectId, date }) => overviewOf(projectId, date),
  'POST /workflow/constructionDiary/get/v1': ({ id, projectId, recorderId = me.userId, date }) =>
    entryOf(id ? diaries.find(id) : diaries.find(diaries.filter({ projectId, recorderId, date })[0]?.id)),
  'POST /workflow/constructionDiary/add/v1': write,
  'POST /workflow/constructionDiary/problem/list/v1': attendanceOf,
  'POST /workflow/constructionDiary/isTip/v1': () => !isTipClosed,
  'POST /workflow/constructionDiary/tip/close/v1': () => {
    isTipClosed = true;
  },
  'POST /workflow/rectificationForm/synch/v1': ordersOf,

  'POST /workflow/constructionPart/list/v1': () => parts,
  'POST /workflow/constructionPart/user/list/v1': () => parts.slice(2, 4),
  'POST /workflow/constructionPart/listLike/v1': ({ name }) => parts.filter((part) => containing(name)(part.name)),
  'POST /contract/cost/subitem/getByProjectId/v1': () => ({
    children: [{ name: '主体结构', children: [{ name: '一层' }, { name: '二层' }] }, { name: '装饰装修' }],
  }),
};
