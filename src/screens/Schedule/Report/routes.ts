/*
 * Registers the report screen under its path, importing its module only through a function.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface ScheduleReportRouteParams {
  /**
   * Both are optional, so the screen may open without a project.
   */
  ScheduleReport: { projectId?: string; projectName?: string };
}

export const scheduleReportRoutes: Routes<ScheduleReportRouteParams> = {
  ScheduleReport: route(() => import('./ScheduleReport'), {
    path: 'schedule/report',
    options: darkOptions('进度报表'),
  }),
};
