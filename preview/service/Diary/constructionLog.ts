/*
 * Keeps daily construction logs for the sample projects and answers the calendar, list, overview
 * and edit requests on them. The collection is filled once at load, with gaps left on purpose, and
 * later adds and edits go into the same collection. A day's status is not stored: `statusOf`
 * derives it from whether a log exists and how long ago the day was, and the calendar and the
 * vacant counts both build on it. Names, weekday and the right to edit are added by `shown` when a
 * log is read.
 */
import dayjs from 'dayjs';
import { DiaryEvaluationEnum } from '~/screens/Diary/Log/logOptions';
import type { ConstructionLogEntry, ConstructionLogOverviewItem } from '~/services/Diary/constructionLog';
import { collection, containing } from '../collection';
import { daysAgo, daysSince, now, timeAgo } from '../data/dates';
import { file, fileUrl } from '../data/files';
import { me, people, projectPeople } from '../data/people';
import { projects } from '../data/projects';
import { type Endpoints, page, Refusal } from '../types';

/**
 * The stored log; the four fields required here are the keys that the filters and the status check
 * work with.
 */
interface SampleLog extends ConstructionLogEntry {
  id: string;
  projectId: string;
  recorderId: string;
  date: string;
}

/**
 * Status codes of a calendar day. `WRITTEN` is 0 and so falsy, which is why the checks below
 * compare with undefined.
 */
const [WRITTEN, MISSED, LATE, IGNORED] = [0, 1, 2, 3];
/**
 * In days: how long a missing log counts as late instead of missed, and how long its writer may
 * edit one.
 */
const MAY_BE_LATE = 3;

/** Who keeps a log; they began as the project did. */
const recordersOf = (projectId: string) => (projectPeople[projectId] ?? []).slice(0, 3);
/**
 * Days since a project began. The number of sample logs, the filing date and the count of
 * unwritten logs all follow from it, so a new project needs an entry here.
 */
const begunAgo: Record<string, number> = { p1: 70, p2: 45, p3: 20, p4: 160 };
const isArchived = (projectId: string) => projectId === 'p4';
const personOf = (userId: string) => people.find((one) => one.userId === userId);

const works = [
  '3号楼二层梁板钢筋绑扎完成，报监理验收；5号楼砌体施工。',
  '地下车库顶板混凝土浇筑120方，试块留置3组。',
  '塔吊月度保养，上午停吊；外架搭设至四层，剪刀撑同步跟进。',
  '基础回填土分层夯实，压实度检测合格。',
];
const weathers = ['晴', '多云', '小雨', '阴'];

/**
 * Every varying field is derived from `ago`, so a day looks the same after each reload. For 8 days
 * ago: `晴`, `6~13`, `1级`, the second evaluation, and no pdf. Remainders 3 to 6 of the division by
 * 7 fall outside the evaluation list and give 1.
 */
const logOf = (projectId: string, recorderId: string, ago: number): SampleLog => {
  const date = daysAgo(ago);
  return {
    id: `log-${projectId}-${recorderId}-${date}`,
    projectId,
    recorderId,
    date,
    weather: weathers[ago % weathers.length],
    temperature: `${3 + (ago % 5)}~${11 + (ago % 6)}`,
    windPower: `${1 + (ago % 4)}级`,
    constructionEvaluation:
      [DiaryEvaluationEnum.GOOD, DiaryEvaluationEnum.AVERAGE, DiaryEvaluationEnum.POOR][ago % 7] ?? 1,
    caseRecord: works[ago % works.length],
    toSolveProblems: ago % 3 ? '' : '甲供门窗进场时间待甲方确认。',
    accessories: ago % 2 ? [] : [file('梁板钢筋.jpg'), file('监理通知.pdf')],
    recordTime: timeAgo(ago, '18:20'),
    // The service prints them overnight, and not all of them.
    pdfUrl: ago % 4 ? fileUrl(`施工日志${date}.pdf`) : null,
  };
};

/**
 * Nobody has a log for two days ago, and each recorder skips every fifth day, shifted by place:
 * the first skips 5, 10, 15, the second 3, 8, 13, the third 1, 6, 11. Today is not filled. The
 * newest-first sort matters because the page endpoint does not sort.
 */
const logs = collection<SampleLog>(
  projects
    .flatMap(({ id }) =>
      recordersOf(id).flatMap((recorderId, place) =>
        Array.from({ length: begunAgo[id] }, (_, i) => i + 1)
          .filter((ago) => (ago + place * 2) % 5 > 0 && ago !== 2)
          .map((ago) => logOf(id, recorderId, ago)),
      ),
    )
    .sort((a, b) => b.date.localeCompare(a.date)),
  { name: '施工日志', prefix: 'log-new' },
);

interface DayOfLog {
  projectId: string;
  recorderId: string;
  date: string;
}

/**
 * The order of checks matters. An existing log wins, even for today; then today, future days and
 * days before the project began have no status.
 */
function statusOf({ projectId, recorderId, date }: DayOfLog) {
  if (logs.filter({ projectId, recorderId, date }).length) return WRITTEN;
  const ago = daysSince(date);
  if (ago <= 0 || ago > begunAgo[projectId]) return undefined;
  if (ago <= MAY_BE_LATE) return LATE;
  // Beyond the late period, every fourth day counts as ignored: 8 days ago is ignored, 10 days ago
  // is missed.
  return ago % 4 ? MISSED : IGNORED;
}

/**
 * Expects `YYYY-MM` and lists every day of that month, 28 to 31 of them.
 */
const daysOf = (month: string) =>
  Array.from({ length: dayjs(`${month}-01`).daysInMonth() }, (_, i) =>
    dayjs(`${month}-01`).add(i, 'day').format('YYYY-MM-DD'),
  );

/**
 * A day without a status is treated as written, so future days and days before the start do not
 * count as vacant.
 */
const isVacant = (day: DayOfLog) => [MISSED, LATE].includes(statusOf(day) ?? WRITTEN);

/**
 * Counts person-days: two recorders missing the same day add 2.
 */
const vacantIn = (month: string, projectId: string, recorderIds: readonly string[]) =>
  recorderIds.flatMap((recorderId) => daysOf(month).filter((date) => isVacant({ projectId, recorderId, date }))).length;

/**
 * `day()` is 0 on Sunday, so the weekday characters begin with `日`. Editing needs both the user's
 * own log and a day within the late period.
 */
const shown = (log: SampleLog): ConstructionLogEntry => ({
  ...log,
  projectName: projects.find(({ id }) => id === log.projectId)?.name,
  weekDay: `星期${'日一二三四五六'[dayjs(log.date).day()]}`,
  recorderName: personOf(log.recorderId)?.userName,
  avatar: personOf(log.recorderId)?.avatar,
  recordDate: log.recordTime?.slice(0, 10),
  isCanEdit: log.recorderId === me.userId && daysSince(log.date) <= MAY_BE_LATE,
});

/**
 * The unwritten number is days times recorders less the logs present: 70 days with 3 recorders
 * make 210 expected logs.
 */
const overviewOf = (projectId: string): ConstructionLogOverviewItem => {
  const written = logs.filter({ projectId }).length;
  return {
    id: `logs-${projectId}`,
    projectId,
    projectName: projects.find(({ id }) => id === projectId)?.name,
    isCompleted: isArchived(projectId) ? 1 : 0,
    filingDate: daysAgo(begunAgo[projectId]),
    expectedCompleteDate: daysAgo(1),
    submitAmount: written,
    unsubmitAmount: begunAgo[projectId] * recordersOf(projectId).length - written,
  };
};

export const constructionLog: Endpoints = {
  'POST /workflow/app/constructionLog/recorder/calendar/v1': ({ month, projectId, recorderId = me.userId }) => ({
    vacantCount: vacantIn(month, projectId, [recorderId]),
    dailyList: daysOf(month).flatMap((date) => {
      // Days without a status are left out of the calendar altogether.
      const status = statusOf({ projectId, recorderId, date });
      return status === undefined ? [] : [{ date, status }];
    }),
  }),
  'POST /workflow/app/constructionLog/detail/v1': ({ date, projectId, recorderId = me.userId }) => {
    const [log] = logs.filter({ date, projectId, recorderId });
    return log ? shown(log) : null;
  },
  'POST /workflow/app/constructionLog/overview/page/v1': ({ isCompleted, projectName, ...query }) =>
    page(
      projects
        .filter(({ name }) => containing(projectName)(name))
        .map(({ id }) => overviewOf(id))
        .filter((one) => isCompleted === undefined || one.isCompleted === isCompleted),
      query,
    ),
  'POST /workflow/app/constructionLog/page/v1': ({ month, projectId, recorderId, ...query }) =>
    page(logs.filter({ projectId, recorderId, date: containing(month) }).map(shown), query),
  'GET /workflow/app/constructionLog/recorder/list/v1': ({ projectId }) => ({
    list: recordersOf(projectId).map((userId) => ({ userId, userName: personOf(userId)?.userName })),
  }),
  'POST /workflow/app/constructionLog/vacant/summary/v1': ({ month, projectId, recorderId }) => ({
    vacantCount: vacantIn(month, projectId, recorderId ? [recorderId] : recordersOf(projectId)),
  }),
  'POST /workflow/app/constructionLog/add/v1': (log) => {
    // One log per person, project and day. The check uses the current user, because the log is
    // stored under that user whatever the request carries.
    if (logs.filter({ projectId: log.projectId, recorderId: me.userId, date: log.date }).length) {
      throw new Refusal('当天的施工日志已提交，请勿重复提交');
    }
    // Set after the spread so that they win over sent values; 16 characters cut the time to
    // minutes.
    logs.add({ ...log, recorderId: me.userId, recordTime: now().slice(0, 16) });
  },
  'POST /workflow/app/constructionLog/edit/v1': ({ id, ...log }) => void logs.change(id, log),
  'GET /workflow/app/constructionLog/get/v1': ({ id }) => shown(logs.find(id)),
  'GET /workflow/app/constructionLog/weather/get/v1': () => ({
    weather: '多云',
    temperature: '3℃~12℃',
    windPower: '3级',
  }),
};
