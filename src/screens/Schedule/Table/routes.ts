import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { planOptions } from '~/screens/Schedule/shared/planHeader';

export interface ScheduleTableRouteParams {
  ScheduleManage: { projectId?: string; projectName?: string };
}

export const scheduleTableRoutes: Routes<ScheduleTableRouteParams> = {
  ScheduleManage: route(() => import('./ScheduleManage'), { options: planOptions }),
};
