import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { AttendancePlace } from '~/services/ClockIn/attendance';
import { lightOptions } from '~/theme/headers';

export interface PunchRouteParams {
  /** The tabs 统计, clock-in and 规则. */
  AttendanceTabFrame: undefined;
  /** For any purpose but `NAV_MAP_PURPOSE_CAT` the person can punch below the map. */
  MapAttendancePage: { companyCoords: AttendancePlace; purpose?: number; title?: string };
  AttendanceRuleSamplePage: undefined;
}

export const punchRoutes: Routes<PunchRouteParams> = {
  AttendanceTabFrame: route(() => import('./AttendanceTabFrame'), {
    path: 'attendance/index',
    options: { headerShown: false },
  }),
  MapAttendancePage: route(() => import('./MapAttendancePage'), {
    options: (props) => lightOptions(props.route.params.title || '重新定位')(props),
  }),
  AttendanceRuleSamplePage: route(() => import('./AttendanceRuleSamplePage'), {
    path: 'attendance/sampleRules',
    options: lightOptions('考勤规则示例'),
  }),
};
