import type { RectifierSelected, SitePicture } from '~/services/Safety/rectify';
import { post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** A place on the site; some lists give just its name. */
export type ConstructionPart = string | { name?: string | null } | null;

export interface CostSubItem {
  name?: string | null;
  children?: readonly CostSubItem[] | null;
}

type Parts = readonly ConstructionPart[] | null;

/** What a day was like, and where. */
export interface DiaryHeadInfo {
  projectName?: string | null;
  date?: string | null;
  weather?: string | null;
  /** Whole degrees. */
  lowTemperature?: string | number | null;
  highTemperature?: string | number | null;
}

/** A count as the service has it, or as it was typed. */
export type Amount = number | string | null;

/** A work type or a machine at one part of the site: how many were planned, and how many came. */
export interface PlanActualRow {
  /** Rows of several parts can share it. */
  id?: string | null;
  /** The work type or machine itself, wherever it was counted. */
  originalId?: string | null;
  name?: string | null;
  position?: string | null;
  /** Where a synchronised row was counted. */
  positions?: readonly string[] | null;
  planAmount?: Amount;
  actualAmount?: Amount;
  /** From the service what came less what was planned; entered in a diary, how many were missing. */
  diffAmount?: Amount;
  /** Of machines. */
  unit?: string | null;
  /** 0 nobody has made up for who was missing, 1 somebody has, 2 nobody was missing. */
  status?: number | null;
  rectifierId?: string | null;
  rectifierName?: string | null;
  rectifierSelected?: RectifierSelected | null;
  photos?: readonly SitePicture[] | null;
  /** 1 when it was taken over from the day's headcount. */
  isSynch?: number | null;
  /** 0 when it can't be changed any more. */
  isEditable?: number | null;
  sourceIds?: readonly string[] | null;
  /** What a summary's rows are asked about with. */
  problemId?: string | null;
  projectId?: string | null;
  /** 1 people, 2 machines. */
  type?: number | null;
  date?: string | null;
}

/** Something wrong on the site that isn't a shortage of people or machines. */
export interface SiteProblem {
  id?: string | null;
  /** A value of `ProblemTypeEnum`. */
  type?: number | null;
  content?: string | null;
  photos?: readonly SitePicture[] | null;
  position?: string | null;
  /** 0 open, 1 put right. */
  status?: number | null;
  rectifierId?: string | null;
  rectifierName?: string | null;
  rectifierSelected?: RectifierSelected | null;
  expiryDate?: string | null;
  /** 1 when it was taken over from a rectification order, whose id `sourceId` is. */
  isSynch?: number | null;
  sourceId?: string | null;
  itemId?: string | null;
  /** Tells apart those that were just entered. */
  idx?: number | null;
  /** 0 when it can't be changed any more. */
  isEditable?: number | null;
  sourceIds?: readonly string[] | null;
  recorderName?: string | null;
  gmtCreate?: string | null;
  createTime?: string | null;
}

export interface DiaryContent {
  content?: string | null;
  photos?: readonly UploadedFile[] | null;
}

export interface PlanActualTotals {
  totalPlanAmount?: number | null;
  totalActualAmount?: number | null;
  totalDiffAmount?: number | null;
  problemList?: readonly PlanActualRow[] | null;
}

export interface SiteProblems {
  problemList?: readonly SiteProblem[] | null;
}

/** What a diary holds besides its lists. */
interface DiaryTexts extends DiaryHeadInfo, DiaryContent {
  id?: string | null;
  projectId?: string | null;
  position?: string | null;
  toSolveProblems?: string | null;
  /** A value of `DiaryEvaluationEnum`. */
  constructionEvaluation?: number | null;
  accessories?: readonly UploadedFile[] | null;
}

/** One recorder's diary of a day. */
export interface DiaryEntry extends DiaryTexts {
  workerProblem?: PlanActualTotals | null;
  machineryProblem?: PlanActualTotals | null;
  otherProblem?: SiteProblems | null;
  /** 1 while the reader may change it, which he may once. */
  isEdit?: number | null;
}

/** A diary as it is sent: new, or with the `id` of the one that it replaces. */
export interface SentDiaryEntry extends DiaryTexts {
  contentInfo: DiaryContent;
  workerProblems: readonly PlanActualRow[];
  machineryProblems: readonly PlanActualRow[];
  otherProblems: readonly SiteProblem[];
}

export interface ProblemCounts {
  totalProblems?: number | null;
  rectifiedProblems?: number | null;
  unrectifiedProblems?: number | null;
}

export interface SubmittedDiary extends ProblemCounts {
  id: string;
  recorderName?: string | null;
  avatar?: string | null;
  isMine?: boolean | null;
  gmtCreate?: string | null;
  gmtModified?: string | null;
}

/** Who of a project has written a day's diary. */
export interface DiaryDayOverview {
  /** 1 once the day's summary is there. */
  isShow?: number | null;
  /** 1 while the reader may write this day's diary. */
  isWrite?: number | null;
  summary?: (ProblemCounts & { id?: string | null; gmtCreate?: string | null }) | null;
  recorderList?: readonly SubmittedDiary[] | null;
  submitPersons?: number | null;
  unsubmitPersons?: number | null;
  unsubmitPerson?: readonly { userName?: string | null }[] | null;
}

/** How a day's diaries stand: 0 when one is missing. */
export interface DiaryDayMark {
  date?: string | null;
  status?: number | null;
}

/** Where on the site the people of a work type, or machines of a kind, were. */
export interface PlanActualDetail {
  name?: string | null;
  count?: number | null;
  actualAmount?: Amount;
  list?: readonly Pick<PlanActualRow, 'position' | 'actualAmount' | 'diffAmount' | 'status'>[] | null;
}

/** Asks about one row of people or machines. */
export interface PlanActualQuery {
  projectId?: string | null;
  date?: string | null;
  name?: string | null;
  searchType?: number;
  type?: number | null;
  isPersonal?: number;
  diaryId?: string | null;
  rectifierId?: string | null;
  rectifierName?: string | null;
}

type InProject = { projectId?: string };

export const getProjectDiaryCalendarData = (query: InProject & { months: readonly string[] }) =>
  post<readonly DiaryDayMark[] | null>('/workflow/constructionDiary/calendar/v1', query);
export const getMechanicalWorkloadData = (
  query: InProject & { date: string; userId?: string; companyId?: string | null },
) => post<DiaryDayOverview | null>('/workflow/constructionDiary/list/v1', query);

export const getDiaryPersonnelList = (query: PlanActualQuery) =>
  post<PlanActualDetail | null>('/workflow/constructionDiary/problem/list/v1', query);

export const getDiaryPersonalDetail = (query: InProject & { id?: string; recorderId?: string; date?: string }) =>
  post<DiaryEntry | null>('/workflow/constructionDiary/get/v1', query);
/** Writes a diary, or changes the one whose `id` it has. Answers the id. */
export const getDiaryRequest = (entry: SentDiaryEntry) =>
  post<string | null>('/workflow/constructionDiary/add/v1', entry);
export const getIsTip = (query: InProject) => post<boolean | null>('/workflow/constructionDiary/isTip/v1', query);
export const getCloseTip = (query: InProject) => post('/workflow/constructionDiary/tip/close/v1', query);
/** The day's rectification orders, as problems for a diary. */
export const getSynchroData = (query: InProject & { date: string }) =>
  post<readonly SiteProblem[] | null>('/workflow/rectificationForm/synch/v1', query);

export const getDiaryPartList = (query: InProject) => post<Parts>('/workflow/constructionPart/list/v1', query);
export const getHistoryPartList = (query: InProject) => post<Parts>('/workflow/constructionPart/user/list/v1', query);
export const getConstructionPartList = (query: InProject & { name: string }) =>
  post<Parts>('/workflow/constructionPart/listLike/v1', query);
export const getCostPartList = (query: InProject) =>
  post<CostSubItem | null>('/contract/cost/subitem/getByProjectId/v1', query);
