import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface ReportRouteParams {
  /** `type` and `code` name the report; what else a link brings goes to the service. */
  ReportScreen: { type?: string; code?: string; title?: string; projectId?: string; [filter: string]: unknown };
}

export const reportRoutes: Routes<ReportRouteParams> = {
  ReportScreen: route(() => import('./ReportScreen'), {
    path: 'report/index',
    options: ({ route: { params } }) => darkOptions(params.title || '报表')({ route: { params } }),
  }),
};
