/*
 * Answers the requests for a project day's summary diary, which is put together afresh from the
 * single diaries on each request. A request first goes through dayOf or names its day directly;
 * writtenOn then fetches the diaries, and rowsOf and contentsOf shape them for summaryOf,
 * revisionOf and detailOf. Earlier wording lives in a diary's before field, and asBefore swaps it
 * in so that the same readers serve both versions. The readers map is the state that requests
 * change here, and fetching a summary adds to it.
 */
import equal from 'fast-deep-equal';
import type { PlanActualDetail, PlanActualRow } from '~/services/Diary/diary';
import type { DiaryDayRevision, DiaryDaySummary } from '~/services/Diary/diarySummary';
import { sumOf } from '~/utils/amounts';
import { daysAgo, daysSince } from '../data/dates';
import { me } from '../data/people';
import { projects } from '../data/projects';
import { personOf } from '../data/rectifications';
import { daysOf } from '../data/workforce';
import { type Endpoints, page, Refusal } from '../types';
import {
  diaries,
  hasSummary,
  problemCountsOf,
  projectNameOf,
  recordersOf,
  type SampleDiary,
  summaryIdOf,
  totalsOf,
} from './diary';

interface ProjectDay {
  projectId: string;
  date: string;
}

type Kind = 'workerProblems' | 'machineryProblems';

/** The safety officer counted his people anew in the evening. */
const [changed] = diaries.filter({ projectId: 'p1', date: daysAgo(1), recorderId: 'u5' });
// The right side is evaluated first, so the copy holds the diary as it stood and no link to
// itself. Only the fields listed after the spread differ between the two versions.
changed.before = {
  ...changed,
  content: '班前教育三十八人，检查临时用电。',
  workerProblems: [
    { id: 'row-安全员', name: '安全员', position: '地下车库顶板', planAmount: 4, actualAmount: 2, status: 0 },
  ],
};

/** Who has read which summary. */
const readers = new Map<string, Set<string>>([[summaryIdOf('p1', daysAgo(1)), new Set(['u3', 'u7'])]]);

/**
 * An explicit projectId or date wins over the parts of the id. The id is split at the first hyphen
 * followed by four digits and another hyphen, so "summary-p1-2024-05-06" gives "p1" and
 * "2024-05-06", and a project id may contain hyphens itself. A day without a summary is refused
 * here, before a caller reads diaries or marks anything as read.
 */
const dayOf = ({ id, projectId, date }: { id?: string; projectId?: string; date?: string }): ProjectDay => {
  const [, ownProject, ownDate] = id?.match(/^summary-(.+?)-(\d{4}-.*)$/) ?? [];
  const day = { projectId: projectId ?? ownProject, date: date ?? ownDate };
  if (!day.projectId || !day.date || !hasSummary(day.projectId, day.date)) throw new Refusal('当天还没有汇总日志');
  return day as ProjectDay;
};

/** The oldest first, as the day went. */
const writtenOn = ({ projectId, date }: ProjectDay) => diaries.filter({ projectId, date }).reverse();
/**
 * Keeps length and order, and an unchanged diary stands for itself, so both versions can be
 * compared as whole lists.
 */
const asBefore = (all: readonly SampleDiary[]) => all.map((one) => one.before ?? one);

/**
 * The index in problemId keeps rows of one diary and kind apart, and the kind keeps its worker
 * rows from its machine rows. The difference is actual minus plan with a missing amount taken as
 * 0: the safety officer's earlier row, planned 4 and actual 2, gives -2.
 */
const rowsOf = (all: readonly SampleDiary[], kind: Kind): PlanActualRow[] =>
  all.flatMap((one) =>
    one[kind].map((row, index) => ({
      ...row,
      problemId: `${one.id}-${kind}-${index}`,
      projectId: one.projectId,
      date: one.date,
      type: kind === 'workerProblems' ? 1 : 2,
      diffAmount: Number(row.actualAmount ?? 0) - Number(row.planAmount ?? 0),
    })),
  );

/**
 * Only the fields picked here count when revisionOf looks for changed contents; a change in
 * problem rows alone leaves this list equal. The time is cut to 16 characters, which drops the
 * seconds from "2024-05-06 07:40:00".
 */
const contentsOf = (all: readonly SampleDiary[]) =>
  all.map(({ recorderId, gmtCreate, position, content, photos, accessories }) => ({
    recorderName: personOf(recorderId)?.userName,
    gmtCreate: gmtCreate.slice(0, 16),
    position,
    content,
    photos,
    accessories,
  }));

/**
 * The weather and temperatures are those of the oldest diary, so the day must have at least one;
 * callers get their day from dayOf.
 */
function summaryOf(day: ProjectDay): DiaryDaySummary {
  const written = writtenOn(day);
  const id = summaryIdOf(day.projectId, day.date);
  // Gives undefined while nobody has opened the summary, which both filters below treat as unread.
  const hasRead = ({ userId }: { userId: string }) => readers.get(id)?.has(userId);
  const { weather, lowTemperature, highTemperature } = written[0];
  const people = recordersOf(day.projectId);
  return {
    ...day,
    id,
    projectName: projectNameOf(day.projectId),
    weather,
    lowTemperature,
    highTemperature,
    constructionDiaryVOS: contentsOf(written),
    workerProblem: totalsOf(rowsOf(written, 'workerProblems')),
    machineryProblem: totalsOf(rowsOf(written, 'machineryProblems')),
    otherProblem: {
      problemList: written.flatMap(({ otherProblems, recorderId, gmtCreate }) =>
        otherProblems.map((one) => ({ recorderName: personOf(recorderId)?.userName, gmtCreate, ...one })),
      ),
    },
    readPerson: people.filter(hasRead).map(({ userName }) => ({ userName })),
    unreadPerson: people.filter((person) => !hasRead(person)).map(({ userName }) => ({ userName })),
  };
}

/** What it said before comes along only where it has changed. */
function revisionOf(day: ProjectDay): DiaryDayRevision {
  const now = writtenOn(day);
  const before = asBefore(now);
  // Both versions go through the same reader and are compared by content, because the readers
  // build new arrays each time and identity would never match. Undefined means unchanged.
  const unlessSame = <Value>(read: (all: readonly SampleDiary[]) => Value) =>
    equal(read(now), read(before)) ? undefined : read(before);
  return {
    ...summaryOf(day),
    oldConstructionDiaryVOS: unlessSame(contentsOf),
    oldWorkerProblem: unlessSame((all) => totalsOf(rowsOf(all, 'workerProblems'))),
    oldMachineryProblem: unlessSame((all) => totalsOf(rowsOf(all, 'machineryProblems'))),
  };
}

/**
 * Looks among workers and machines alike. A name without rows gives undefined rather than a zero
 * count, so the caller can tell absence from a row that counted nobody.
 */
const detailOf = (all: readonly SampleDiary[], name: string): PlanActualDetail | undefined => {
  const list = [...rowsOf(all, 'workerProblems'), ...rowsOf(all, 'machineryProblems')].filter(
    (row) => row.name === name,
  );
  return list.length ? { name, count: sumOf(list, 'actualAmount'), list } : undefined;
};

/**
 * Doesn't go through dayOf, so it also answers for a day on which nobody has written; then all
 * recorders land in unSubmitPerson.
 */
const companyDayOf = ({ projectId, date }: ProjectDay) => {
  const written = writtenOn({ projectId, date });
  const hasWritten = ({ userId }: { userId: string }) => written.some(({ recorderId }) => recorderId === userId);
  const people = recordersOf(projectId);
  return {
    id: summaryIdOf(projectId, date),
    projectId,
    projectName: projectNameOf(projectId),
    submitPerson: people.filter(hasWritten).map(({ userId, userName, avatar }) => ({ userId, userName, avatar })),
    unSubmitPerson: people
      .filter((person) => !hasWritten(person))
      .map(({ userId, userName }) => ({ userId, userName })),
    ...problemCountsOf(written),
  };
};

/**
 * A project without recorders has nobody missing and would pass as complete in the calendar, so it
 * is left out here. The list is fixed when the module loads.
 */
const reported = projects.filter(({ id }) => recordersOf(id).length);

/**
 * The calendar shows days from 1 to 39 days back, without today, and gives status 1 only if no
 * reported project has a recorder missing.
 */
export const diarySummary: Endpoints = {
  'POST /workflow/constructionDailyProject/get/v1': (query) => {
    const day = dayOf(query);
    const id = summaryIdOf(day.projectId, day.date);
    // Marked before the summary is built, so the answer already reflects this reading. The set
    // keeps a second visit from counting twice.
    readers.set(id, new Set([...(readers.get(id) ?? []), me.userId]));
    return summaryOf(day);
  },
  'POST /workflow/constructionDailyProject/edit/detail/v1': ({ id }) => revisionOf(dayOf({ id })),
  'POST /workflow/constructionDiary/edit/problem/list/v1': ({ projectId, date, name }) => {
    const now = writtenOn({ projectId, date });
    const [after, before] = [now, asBefore(now)].map((all) => detailOf(all, name));
    // The comparison uses the raw results, before the zero entry is filled in. An undefined before
    // therefore means that nothing changed or that the name wasn't there earlier.
    return { after: after ?? { name, count: 0, list: [] }, before: equal(after, before) ? undefined : before };
  },
  'POST /workflow/constructionDailyProject/calender/v1': ({ months }) =>
    (months as string[])
      .flatMap(daysOf)
      .filter((date) => daysSince(date) > 0 && daysSince(date) < 40)
      .map((date) => ({
        date,
        status: reported.every(({ id }) => !companyDayOf({ projectId: id, date }).unSubmitPerson.length) ? 1 : 0,
      })),
  'POST /workflow/constructionDailyProject/page/v1': ({ date, ...query }) => ({
    ...page(
      reported.map(({ id }) => companyDayOf({ projectId: id, date })),
      query,
    ),
    isShow: date < daysAgo(0),
  }),
};
