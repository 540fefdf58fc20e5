import type { PageQuery } from '~/framework/PagedListStore';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { post } from '~/utils/ApiClient';

type Id = string;
type Text = string | null;
type Figure = number | string | null;

export const LEFT_SITE = 2;

/** A worker whose hours are counted. */
export interface WorkloadWorker extends WorkerRecord {
  /** A value of `approachStates`. */
  approachState?: number | null;
  /** Of the month asked for, in the team's unit. */
  workload?: Figure;
}

export interface WorkloadListData {
  /** 0 when the team's work is counted in hours, 1 in days of work. */
  type?: number | null;
  workerList?: readonly WorkloadWorker[] | null;
}

export const LOCKED = 0;

export interface WorkloadDay {
  /** 2024-05-10 */
  date: string;
  normalWorkload?: Figure;
  overtimeWorkload?: Figure;
  /** `LOCKED` once the hours have been reported. */
  auditStatus?: number | null;
}

/** New hours of a day, as texts to be shown. */
export interface WorkloadUpdate {
  date?: Text;
  year?: Text;
  originalValue?: Text;
  updateValue?: Text;
}

export interface WorkloadMonth {
  list?: readonly WorkloadDay[] | null;
  /** The changes made to a worker's hours, also those that wait to be approved. */
  updateInfo?: readonly WorkloadUpdate[] | null;
}

/** New hours for the same days of several workers. */
export interface WorkloadModification {
  teamId?: Id;
  baseIds: readonly Id[];
  updateList: readonly { date: string; normalWorkload: string; overtimeWorkload: string }[];
  remark?: string;
}

export interface WorkloadCalcRule {
  id?: Id;
  /** 1 when on. */
  isOpenLimit?: number | null;
  isOpenOvertime?: number | null;
  minHours?: number | null;
  /** The hours of a day of work. */
  workConvert?: number | null;
  /** 18:30; an end that isn't later than the start lies on the next day. */
  overStartTime?: Text;
  overEndTime?: Text;
  /** How many hours an hour of overtime counts for. */
  overCalcRule?: number | null;
  // What the service says of the rule.
  workConvertText?: Text;
  minHoursDesc?: Text;
  overTimeDesc?: Text;
}

export interface WorkloadCommitRange {
  startDate?: string | number | null;
  endDate?: string | number | null;
  /** An earlier report still waits for its approval. */
  isAuditing?: boolean | null;
}

export interface WorkloadReportDetail {
  startDate?: string | number | null;
  endDate?: string | number | null;
  workerVOS?:
    | readonly {
        name?: Text;
        dateVOS?: readonly { date?: string | number | null; workload?: Figure }[] | null;
      }[]
    | null;
}

export interface WorkloadUpdateLog {
  baseId: Id;
  name?: Text;
  headPhoto?: Text;
  updateTime?: Text;
  updateInfo?: readonly WorkloadUpdate[] | null;
}

export const getWorkloadList = (query: { teamId?: Id | null; month?: string; projectId?: Id }) =>
  post<WorkloadListData | null>('wages/app/workload/list/v1', query);
export const getBatchWorkloadCalenderData = (query: { month: string; teamId?: Id; projectId?: Id }) =>
  post<WorkloadMonth | null>('wages/app/workload/batchUpdate/calender/v1', query);
export const getWorkloadDetailList = (query: { month: string; teamId?: Id; baseId: Id }) =>
  post<WorkloadMonth | null>('wages/app/workload/detail/v1', query);
export const submitWorkloadModifyList = (modification: WorkloadModification) =>
  post('wages/app/workload/edit/v2', modification);
export const getWorkloadCalcRule = (query: { teamId?: Id }) =>
  post<WorkloadCalcRule | null>('wages/app/calcRule/info/v1', query);
export const updateWorkloadCalcRule = (rule: WorkloadCalcRule) => post('wages/app/calcRule/update/v1', rule);
export const getModifyRecordList = (query: PageQuery) => post('wages/app/updateLog/list/v1', query);
export const getWorkloadDateRange = (teamId?: Id) =>
  post<WorkloadCommitRange | null>('wages/app/workload/commit/effectiveDate/v1', { teamId });
/** Days as 20240510. */
export const getWorkloadDetailData = (query: { id?: Id } | { teamId?: Id; startDate: string; endDate: string }) =>
  post<WorkloadReportDetail | null>('wages/app/workload/commit/detail/v1', query);
export const commitWorkloadDetailData = (report: { teamId?: Id; startDate: string; endDate: string; remark: string }) =>
  post('wages/app/workload/commit/v1', report);
