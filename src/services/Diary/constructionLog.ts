/*
 * Reads and writes construction logs and the lists, calendar and weather around them. A month's
 * calendar gives days whose `date` can be used to ask for a log, while the paged lists give
 * records with an `id` to fetch one by. `ConstructionLogEntry` is the shape both of a log that is
 * read and of one that is sent, so a fetched log can be changed and passed to the edit call as it
 * is.
 */
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** One recorder's log of a day in the old form, which came before the diary. */
export interface ConstructionLogEntry {
  /**
   * Optional because a new log is built in this shape before it has an id.
   */
  id?: string | null;
  projectId?: string | null;
  projectName?: string | null;
  date?: string | null;
  weekDay?: string | null;
  weather?: string | null;
  /** Lowest and highest, as in "3~12". */
  temperature?: string | null;
  windPower?: string | null;
  /** A value of `DiaryEvaluationEnum`. */
  constructionEvaluation?: number | null;
  caseRecord?: string | null;
  toSolveProblems?: string | null;
  accessories?: readonly UploadedFile[] | null;
  recorderId?: string | null;
  recorderName?: string | null;
  avatar?: string | null;
  /** When it was written, in lists. */
  recordDate?: string | null;
  /** When it was written, in the log itself. */
  recordTime?: string | null;
  pdfUrl?: string | null;
  isCanEdit?: boolean | null;
}

export interface ConstructionLogOverviewItem {
  id: string;
  projectId?: string | null;
  projectName?: string | null;
  /** 1 once the project's logs are archived. */
  isCompleted?: number | null;
  filingDate?: string | null;
  expectedCompleteDate?: string | null;
  submitAmount?: number | null;
  unsubmitAmount?: number | null;
}

export interface ConstructionLogRecorder {
  userId?: string | null;
  userName?: string | null;
}

export interface ConstructionLogDay {
  date?: string | null;
  /** A value of `ConstructionLogDayStatusEnum`. */
  status?: number | null;
}

export interface ConstructionLogMonth {
  vacantCount?: number | null;
  dailyList?: readonly ConstructionLogDay[] | null;
}

/**
 * These fields have the same names and types as in `ConstructionLogEntry`, so an answer can be
 * spread into an entry; a null field then overwrites what the entry had.
 */
export interface SiteWeather {
  weather?: string | null;
  temperature?: string | null;
  windPower?: string | null;
}

interface MonthQuery {
  /** As in "2026-12". */
  month: string;
  projectId?: string;
  recorderId?: string;
}

export const getDailyRecordCalendarList = (query: MonthQuery) =>
  post<ConstructionLogMonth | null>('/workflow/app/constructionLog/recorder/calendar/v1', query);
/**
 * Finds a log by its day instead of its id, and can answer null, so a caller needs a case for a
 * day without a log.
 */
export const getDailyRecordCalendarDetail = (query: { projectId?: string; date: string; recorderId?: string }) =>
  post<ConstructionLogEntry | null>('/workflow/app/constructionLog/detail/v1', query);
export const getConstructionLogOverviewList = (query: PageQuery) =>
  post<PageResult<ConstructionLogOverviewItem>>('workflow/app/constructionLog/overview/page/v1', query);
export const getConstructionLogList = (query: PageQuery) =>
  post<PageResult<ConstructionLogEntry>>('workflow/app/constructionLog/page/v1', query);
/**
 * Both the answer and its `list` can be null, so a reader needs a fallback such as `answer?.list
 * ?? []`.
 */
export const getConstructionLogPeopleList = (query: { projectId?: string }) =>
  get<{ list?: readonly ConstructionLogRecorder[] | null } | null>(
    'workflow/app/constructionLog/recorder/list/v1',
    query,
  );
/**
 * Takes the same query as the calendar but answers with the count alone, without the days.
 */
export const getVacantNumbers = (query: MonthQuery) =>
  post<{ vacantCount?: number | null } | null>('workflow/app/constructionLog/vacant/summary/v1', query);
export const createDiary = (entry: ConstructionLogEntry) => post('/workflow/app/constructionLog/add/v1', entry);
/**
 * The type leaves `id` optional, so the compiler doesn't notice an entry that is sent without one.
 */
export const editDiary = (entry: ConstructionLogEntry) => post('workflow/app/constructionLog/edit/v1', entry);
export const getDiaryDetail = (query: { id: string }) =>
  get<ConstructionLogEntry | null>('/workflow/app/constructionLog/get/v1', query);
export const getDiaryWeatherInfo = (query: { projectId?: string }) =>
  get<SiteWeather | null>('/workflow/app/constructionLog/weather/get/v1', query);
