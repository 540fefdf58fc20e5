import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface WorkingHoursRouteParams {
  WorkingHours: undefined;
  /** It begins with that month, 2024-05, unless with the current one. */
  WorkingHoursDetail: { baseId: string; teamId?: string; name?: string; month?: string };
}

export const workingHoursRoutes: Routes<WorkingHoursRouteParams> = {
  WorkingHours: route(() => import('./WorkingHours'), { path: 'workingHours/index', options: { title: '工时记录' } }),
  WorkingHoursDetail: route(() => import('./WorkingHoursDetail'), {
    options: ({ route: { params } }) => ({ title: params.name ?? '' }),
  }),
};
