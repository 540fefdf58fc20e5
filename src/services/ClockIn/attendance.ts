import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

export type Coordinate = number | string | null;

export interface AttendancePlace {
  addressName?: string | null;
  latitude?: Coordinate;
  longitude?: Coordinate;
}

export interface RuleItem {
  title?: string | null;
  contentList?: readonly string[] | null;
  attendanceLocationList?: readonly AttendancePlace[] | null;
}

export interface RuleSection {
  title?: string | null;
  descriptionList?: readonly RuleItem[] | null;
}

export interface AttendanceRule {
  ruleDescriptionList?: readonly RuleSection[] | null;
}

/** What the service says of a punch at one place. */
export interface PunchCondition {
  /** 1 inside the attendance area. */
  isInRange?: number | null;
  /** 0 when a punch may be made now. */
  isValidRange?: number | null;
  /** 0 when the next punch is the one on duty, else it's the one off duty. */
  importSign?: number | null;
  /** 1 late or early. */
  isAbnormal?: number | null;
  isFieldWork?: number | null;
}

export interface AttendanceLocationParams {
  punchAddress?: string;
  latitude?: number;
  longitude?: number;
}

export interface PunchResult {
  /** 0 on duty, else off duty. */
  importSign?: number | null;
  /** 1 when it took the place of an earlier punch. */
  isUpdate?: number | null;
}

export interface RecentPunch {
  id: string;
  attendanceTime?: string | null;
  weekText?: string | null;
  /** 1 normal. */
  status?: number | null;
  isFieldWork?: number | null;
}

export interface AttendanceMonthSummary {
  monthAttendanceDays?: number | null;
  monthShouldAttendanceDays?: number | null;
  leakageCardDays?: number | null;
  absenteeismDays?: number | null;
  arriveLateDays?: number | null;
  leaveEarlyDays?: number | null;
  averageHoursWorked?: number | null;
}

export interface PunchRecord {
  /** 1 normal, 7 missed. */
  status?: number | null;
  statusText?: string | null;
  attendanceTimeText?: string | null;
  /** When the punch was due. */
  shouldPunchClock?: string | null;
  isFieldWork?: number | null;
  /** Whether the missed punch may still be made up. */
  isRepair?: boolean | null;
}

export interface AttendanceDay {
  /** YYYY-MM-DD. */
  attendanceDateText?: string | null;
  weekText?: string | null;
  isRest?: boolean | null;
  isAbnormal?: boolean | null;
  inAttendance?: PunchRecord | null;
  outAttendance?: PunchRecord | null;
}

export interface AttendanceFlow {
  id: string;
  name?: string | null;
}

/** A punch made in the app, with what is suspicious about it. */
export interface AppPunchRecord {
  id: string;
  userName?: string | null;
  attendanceTime?: string | null;
  punchAddress?: string | null;
  deviceId?: string | null;
  deviceTypeText?: string | null;
  abnormalCheat?: string | null;
}

export const submitAttendance = (place: AttendanceLocationParams) =>
  post<PunchResult | null>('workflow/attendance/punch/v1', place);
export const getRecentAttendances = () => post<PageResult<RecentPunch> | null>('workflow/attendance/detail/page/v1');
export const getAttendanceRule = () => get<AttendanceRule | null>('workflow/attendance/rule/getRule/v1');
export const getAttendanceCondition = (location: object) =>
  post<PunchCondition | null>('workflow/attendance/punch/judge/v1', location);
export const getAttendanceRecords = (query: { month: string }) =>
  post<AttendanceDay[] | null>('workflow/attendance/daily/list/v1', query);
export const getAttendanceCalender = (query: { month: string }) =>
  post<{ list?: readonly AttendanceDay[] | null } | null>('workflow/attendance/calender/v1', query);
/** `attendanceDate` as YYYYMMDD. */
export const getAttendanceDetail = (query: { attendanceDate: string }) =>
  post<AttendanceDay | null>('workflow/attendance/calender/view/v1', query);
export const getAttendanceStatistics = (query: { month: string }) =>
  post<AttendanceMonthSummary | null>('workflow/attendance/monthly/summary/v1', query);
export const getAttendanceApprovalList = () => get<AttendanceFlow[] | null>('workflow/mobile/template/attendance/flow');
export const getAttendanceRecordList = (query: PageQuery) =>
  post<PageResult<AppPunchRecord>>('workflow/attendance/summary/detail/cheat/page/v1', query);
