/*
 * Declares the chart's screen under the path `schedule/chart`; it is given as a dynamic import, so
 * that importing these routes does not by itself load the chart.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { planOptions } from '~/screens/Schedule/shared/planHeader';

export interface ScheduleChartRouteParams {
  /** `filterValue` is one of `scheduleFilterOptions`. */
  ScheduleDetail: { projectId?: string; projectName?: string; filterValue?: string };
}

export const scheduleChartRoutes: Routes<ScheduleChartRouteParams> = {
  ScheduleDetail: route(() => import('./ScheduleDetail'), { path: 'schedule/chart', options: planOptions }),
};
