import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface ProjectDailyRouteParams {
  ProjectDailyList: { projectId?: string; projectName?: string } | undefined;
}

export const projectDailyRoutes: Routes<ProjectDailyRouteParams> = {
  ProjectDailyList: route(() => import('./ProjectDailyList'), {
    path: 'diary/projectDaily',
    options: darkOptions('更多项目日报'),
  }),
};
