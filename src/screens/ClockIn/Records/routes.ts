import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface AttendanceRecordsRouteParams {
  AttendanceRecords: undefined;
  /** The day to begin with, YYYY-MM-DD, unless it is today. */
  AttendanceCalendar: { attendanceDateText?: string } | undefined;
  /** Everybody's punches in the app, for the office. */
  AppPunchRecordList: undefined;
}

const ownHeader = { headerShown: false };

export const attendanceRecordsRoutes: Routes<AttendanceRecordsRouteParams> = {
  AttendanceRecords: route(() => import('./AttendanceRecords'), { path: 'attendance/records', options: ownHeader }),
  AttendanceCalendar: route(() => import('./AttendanceCalendar'), { path: 'attendance/calendar', options: ownHeader }),
  AppPunchRecordList: route(() => import('./AppPunchRecordList'), {
    path: 'attendance/appRecords',
    options: lightOptions('APP考勤记录', {}, true),
  }),
};
