import type { WorkerAttendanceRouteParams } from '~/screens/WorkingHours/Attendance/routes';
import type { WorkingHoursRouteParams } from '~/screens/WorkingHours/Hours/routes';
import type { Samples } from '../types';

export const workingHours: Samples<WorkerAttendanceRouteParams & WorkingHoursRouteParams> = {
  ManagersAttendance: { projectId: 'p1' },
  ManagersAttendanceDetail: { baseId: 'u3' },
  ScenePersons: { projectId: 'p1' },
  TeamAttendance: { projectId: 'p1' },
  TeamMemberAttendance: { baseId: 'b1', teamId: 'team1', teamName: '钢筋班组' },
  WorkerAttendanceDetail: { baseId: 'b2', teamId: 'team1' },
  WorkingHours: undefined,
  WorkingHoursDetail: { baseId: 'b2', teamId: 'team1', name: '王伟' },
};
