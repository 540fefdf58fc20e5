import { get, post } from '~/utils/ApiClient';

// Workers and management personnel.

export interface OnSiteWorker {
  headPhoto?: string | null;
  name?: string | null;
  phone?: string | null;
}

export interface OnSiteTeam {
  teamName?: string | null;
  totalWorker?: number | null;
  workers?: readonly OnSiteWorker[] | null;
}

export interface OnSiteWorkers {
  totalWorker?: number | null;
  teams?: readonly OnSiteTeam[] | null;
}

export interface TeamAttendanceRow {
  baseId: string;
  teamId: string;
  teamName?: string | null;
  /** Work units of this month. */
  monthWorkload?: number | null;
  /** As a fraction of 1. */
  yesterdayRate?: number | null;
  totalWorkload?: number | null;
}

export interface TeamMemberAttendanceRow extends OnSiteWorker {
  baseId: string;
  /** Work units. */
  workload?: number | null;
  /** Hours. */
  duration?: number | null;
}

export interface ManagerAttendanceRow extends OnSiteWorker {
  baseId: string;
  /** The person's post. */
  stationText?: string | null;
  attendanceDays?: number | null;
}

export interface ManagerAttendanceGroup {
  title?: string | null;
  data?: readonly ManagerAttendanceRow[] | null;
}

export type Moment = string | number | null;

export interface AttendanceCalendarDay {
  date?: Moment;
  isAbnormal?: boolean | number | null;
}

export interface AttendedPerson {
  headPhoto?: string | null;
  workerName?: string | null;
  phone?: string | null;
}

export interface AttendanceMonthStatistics {
  totalAttendanceHours?: number | null;
  workload?: number | null;
  worker?: AttendedPerson | null;
}

export interface ManagerMonthStatistics {
  monthAttendanceDays?: number | null;
  worker?: AttendedPerson | null;
}

interface AttendanceMonth<Statistics> {
  list?: readonly AttendanceCalendarDay[] | null;
  statisticalData?: Statistics | null;
}

/** An entry with its exit; either may be missing. */
export interface AttendanceRecordPair {
  inObj?: { attendanceTime?: Moment } | null;
  outObj?: { attendanceTime?: Moment } | null;
}

export interface AttendanceDayStatistics {
  teamName?: string | null;
  totalAttendanceHours?: number | null;
  workload?: number | null;
}

export interface ManagerClockRecord {
  attendanceText?: string | null;
  attendanceTime?: Moment;
}

export interface PersonMonthQuery {
  /** YYYY-MM. */
  yearMonth: string;
  baseId?: string;
  teamId?: string;
  projectId?: string;
}

export interface PersonDayQuery {
  /** YYYY-MM-DD. */
  attendanceDate: string;
  baseId?: string;
  teamId?: string;
  projectId?: string;
}

export interface TeamMembersQuery {
  /** YYYYMMDD for a day, YYYYMM for a month. */
  date: string;
  teamId?: string;
}

export const getOnlineWorkers = (query: { projectId?: string }) =>
  post<OnSiteWorkers | null>('attendance/app/team/worker/online/v1', query);
export const getTeamAttendanceList = (query: { projectId?: string }) =>
  post<TeamAttendanceRow[] | null>('attendance/app/team/list/v1', query);
export const getTeamMembersAttendanceList = (query: TeamMembersQuery) =>
  post<TeamMemberAttendanceRow[] | null>('attendance/app/team/worker/list/v2', query);
export const getManagersAttendanceList = (query: { projectId?: string }) =>
  get<ManagerAttendanceGroup[] | null>('attendance/app/manager/count/v1', query);
export const getWorkerAttendanceCalender = (query: PersonMonthQuery) =>
  post<AttendanceMonth<AttendanceMonthStatistics> | null>('attendance/app/worker/calender/v1', query);
export const getWorkerAttendanceRecordsList = (query: PersonDayQuery) =>
  post<{
    list?: readonly AttendanceRecordPair[] | null;
    statisticalData?: AttendanceDayStatistics | null;
  } | null>('attendance/app/worker/view/v1', query);
export const getManagerAttendanceCalender = (query: PersonMonthQuery) =>
  post<AttendanceMonth<ManagerMonthStatistics> | null>('attendance/app/manager/calender/v1', query);
export const getManagerAttendanceRecordsList = (query: PersonDayQuery) =>
  post<{ list?: readonly ManagerClockRecord[] | null } | null>('attendance/app/manager/view/v1', query);
