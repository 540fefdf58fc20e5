import { post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';
import type {
  DiaryContent,
  DiaryDayMark,
  DiaryHeadInfo,
  PlanActualDetail,
  PlanActualQuery,
  PlanActualTotals,
  ProblemCounts,
  SiteProblems,
} from './diary';

type InProject = { projectId?: string };

/** What one recorder wrote of a day, as the day's summary has it. */
export interface DiaryContentItem extends DiaryContent {
  recorderName?: string | null;
  gmtCreate?: string | null;
  position?: string | null;
  accessories?: readonly UploadedFile[] | null;
}

type Readers = readonly { userName?: string | null }[] | null;

/** All diaries of a project's day in one. */
export interface DiaryDaySummary extends DiaryHeadInfo {
  id?: string | null;
  projectId?: string | null;
  constructionDiaryVOS?: readonly DiaryContentItem[] | null;
  workerProblem?: PlanActualTotals | null;
  machineryProblem?: PlanActualTotals | null;
  otherProblem?: SiteProblems | null;
  readPerson?: Readers;
  unreadPerson?: Readers;
}

/** A summary with what it said before a diary of its day was changed. */
export interface DiaryDayRevision extends DiaryDaySummary {
  oldConstructionDiaryVOS?: readonly DiaryContentItem[] | null;
  oldWorkerProblem?: PlanActualTotals | null;
  oldMachineryProblem?: PlanActualTotals | null;
}

export interface PlanActualChange {
  before?: PlanActualDetail | null;
  after?: PlanActualDetail | null;
}

export interface DiaryReporter {
  userId?: string | null;
  userName?: string | null;
  avatar?: string | null;
}

/** Who of one project has written the day's diary, for those who lead the company. */
export interface CompanyDiaryProject extends ProblemCounts {
  /** Of the day's summary. */
  id?: string | null;
  projectId?: string | null;
  projectName?: string | null;
  submitPerson?: readonly DiaryReporter[] | null;
  unSubmitPerson?: readonly DiaryReporter[] | null;
}

export interface CompanyDiaryDay {
  records?: readonly CompanyDiaryProject[] | null;
  pages?: number | null;
  /** Whether the day's summaries are there. */
  isShow?: boolean | null;
}

export const getCompanyDiaryCalendarData = (query: { months: readonly string[] }) =>
  // "calender" is what the service calls it.
  post<readonly DiaryDayMark[] | null>('/workflow/constructionDailyProject/calender/v1', query);
export const getCompanyDiaryListData = (query: { date?: string; userId?: string; current?: number; size?: number }) =>
  post<CompanyDiaryDay | null>('/workflow/constructionDailyProject/page/v1', query);
export const getDiaryCollectDetail = (query: InProject & { date?: string; id?: string }) =>
  post<DiaryDaySummary | null>('/workflow/constructionDailyProject/get/v1', query);
export const getDiaryRecord = (query: { id: string }) =>
  post<DiaryDayRevision | null>('/workflow/constructionDailyProject/edit/detail/v1', query);
export const getDiaryPersonneModRecordlList = (query: PlanActualQuery) =>
  post<PlanActualChange | null>('/workflow/constructionDiary/edit/problem/list/v1', query);
