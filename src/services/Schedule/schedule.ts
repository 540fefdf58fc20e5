import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

type Text = string | null;
type Count = number | null;

/** A day, as milliseconds or as a text such as 2026-03-05. */
export type ScheduleDate = number | string | null;

/** One task of a node. */
export interface ScheduleMatter {
  /** Missing until the service has stored it. */
  id?: Text;
  projectId?: Text;
  name?: Text;
  startDate?: ScheduleDate;
  finishDate?: ScheduleDate;
  /** Planned days, the first and the last one included. */
  projectTime?: Count;
  actualStartDate?: ScheduleDate;
  actualFinishDate?: ScheduleDate;
}

/** One stage of the plan. */
export interface ScheduleNode {
  id?: Text;
  projectId?: Text;
  companyId?: Text;
  name?: Text;
  startDate?: ScheduleDate;
  finishDate?: ScheduleDate;
  projectTime?: Count;
  mattersBOS?: readonly ScheduleMatter[] | null;
}

export interface Principal {
  userId: string;
  userName?: Text;
}

/** An extension of the construction period. */
export interface ScheduleDelay {
  id?: Text;
  projectId?: Text;
  companyId?: Text;
  remark?: Text;
  defermentDay?: Count;
  defermentStartDate?: Text;
  defermentFinishDate?: Text;
  delayFiles?: readonly { url?: Text }[] | null;
  gmtCreate?: Text;
}

export interface ProjectSchedule {
  projectId?: Text;
  companyId?: Text;
  /** 1 when the project has a plan. */
  hasSchedule?: Count;
  /** Days by contract, as planned, and by which the period was extended. */
  projectPeriod?: Count;
  schedulePeriod?: Count;
  defermentDay?: Count;
  delayList?: readonly ScheduleDelay[] | null;
  principal?: readonly Principal[] | null;
  scheduleNodeList?: readonly ScheduleNode[] | null;
}

export interface ScheduleLogEntry {
  id: string;
  type?: Count;
  typeText?: Text;
  /** HTML. */
  content?: Text;
  gmtCreate?: Text;
}

/** The state of a node: 1 not begun, 2 under way, 3 done. */
export interface NodeState {
  nodeName?: Text;
  scheduleStatus?: Text;
  scheduleStatusType?: Count;
}

export interface ScheduleReportData {
  /** Matters that ended late, that should have begun, and that began late. */
  taskPostponement?: Count;
  taskTimedOut?: Count;
  missionPostponedStart?: Count;
  scheduleMattersTotal?: Count;
  scheduleMattersDone?: Count;
  scheduleStatusList?: readonly NodeState[] | null;
  weekBegin?: Count;
  weekDefermentBegin?: Count;
  weekDone?: Count;
  weekDelayed?: Count;
  overdueList?: readonly { startDate?: Text; name?: Text }[] | null;
  /** Overdue matters that somebody set back to normal. */
  abnormalStatusList?: readonly { creator?: Text; name?: Text }[] | null;
  abnormalStatusTotal?: Count;
}

/** What was entered for a matter; an empty text clears the date. */
export interface ActualDates {
  id: string;
  projectId?: string;
  actualStartDate: string;
  actualFinishDate: string;
}

type InProject = { projectId?: string };

export const getScheduleDetail = (projectId?: string) =>
  post<ProjectSchedule | null>('/contract/projectSchedule/get/v1', { projectId });
/** Stores the whole plan, the first one as well as every later one. */
export const addProjectSchedule = (plan: ProjectSchedule) => post('/contract/projectSchedule/add/v1', plan);
export const submitMatters = (entry: ActualDates) => post('/contract/schedule/matters/submit/v1', entry);

export const getRecordList = (query: PageQuery) =>
  post<PageResult<ScheduleLogEntry> | null>('/contract/schedule/logs/page/v1', query);
export const getRecordCreatorList = (query: InProject) =>
  post<{ creator?: Text }[] | null>('/contract/schedule/logs/creator/list/v1', query);
export const getRecordTypeList = () =>
  get<{ type: number; typeText?: Text }[] | null>('/contract/schedule/logs/type/list/v1');

export const changeConstructionPeriod = (change: ScheduleDelay) =>
  post('/contract/projectScheduleDelay/add/v1', change);
export const getProjectScheduleDelayList = (query: PageQuery) =>
  post<PageResult<ScheduleDelay> | null>('/contract/projectScheduleDelay/page/v1', query);

export const getRoportOverview = (params: InProject) =>
  get<ScheduleReportData | null>('/contract/schedule/matters/report/v1', params);
