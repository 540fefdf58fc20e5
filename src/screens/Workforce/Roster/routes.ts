import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface RosterRouteParams {
  ManagerRoster: { projectId?: string } | undefined;
  WorkerDetail: { workerId: string };
  WorkerDirectory: { projectId?: string } | undefined;
}

export const rosterRoutes: Routes<RosterRouteParams> = {
  ManagerRoster: route(() => import('./ManagerRoster'), { options: { headerShown: false } }),
  WorkerDetail: route(() => import('./WorkerDetail'), { options: { title: '工人详情' } }),
  WorkerDirectory: route(() => import('./WorkerDirectory'), { options: { title: '工人名册' } }),
};
