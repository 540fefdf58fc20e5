import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface WorkerAttendanceRouteParams {
  ManagersAttendance: { projectId?: string } | undefined;
  ManagersAttendanceDetail: { baseId: string; teamId?: string };
  ScenePersons: { projectId?: string } | undefined;
  TeamAttendance: { projectId?: string } | undefined;
  TeamMemberAttendance: { baseId?: string; teamId: string; teamName?: string };
  /** It begins with that day, 2024-05-10, or month unless with today. */
  WorkerAttendanceDetail: { baseId: string; teamId?: string; teamName?: string; period?: string };
}

export const workerAttendanceRoutes: Routes<WorkerAttendanceRouteParams> = {
  ManagersAttendance: route(() => import('./ManagersAttendance'), { options: { title: '管理人员考勤' } }),
  ManagersAttendanceDetail: route(() => import('./ManagersAttendanceDetail'), {
    options: { title: '管理人员考勤详情' },
  }),
  ScenePersons: route(() => import('./ScenePersons'), { options: { title: '现场人数' } }),
  TeamAttendance: route(() => import('./TeamAttendance'), { options: { title: '班组考勤' } }),
  TeamMemberAttendance: route(() => import('./TeamMemberAttendance'), {
    options: ({ route: { params } }) => ({ title: params.teamName ?? '' }),
  }),
  WorkerAttendanceDetail: route(() => import('./WorkerAttendanceDetail'), { options: { title: '工人考勤详情' } }),
};
