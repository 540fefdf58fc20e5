import type { PunchRouteParams } from '~/screens/ClockIn/Punch/routes';
import type { AttendanceRecordsRouteParams } from '~/screens/ClockIn/Records/routes';
import { daysAgo } from '../../service/data/dates';
import { address, position } from '../../service/data/places';
import type { Samples } from '../types';

const companyCoords = {
  latitude: position.latitude - 0.0003,
  longitude: position.longitude + 0.0004,
  addressName: address,
};

export const attendance: Samples<PunchRouteParams & AttendanceRecordsRouteParams> = {
  AttendanceTabFrame: undefined,
  MapAttendancePage: [{ companyCoords }, { companyCoords, purpose: 1, title: '地图位置' }],
  AttendanceRuleSamplePage: undefined,
  AttendanceRecords: undefined,
  AttendanceCalendar: [{}, { attendanceDateText: daysAgo(40) }],
  AppPunchRecordList: undefined,
};
