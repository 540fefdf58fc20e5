/*
 * Ties one route to its path and to the parameters it takes; the screen itself comes through a
 * dynamic import, without a navigator header.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface HomeModulesRouteParams {
  /** Without a project, the modules of the company. */
  HomeModuleEdit: { projectId?: string; projectName?: string; onRefresh?: () => void };
}

export const homeModulesRoutes: Routes<HomeModulesRouteParams> = {
  HomeModuleEdit: route(() => import('./HomeModuleEdit'), {
    path: 'dataCenter/homeModules',
    options: { headerShown: false },
  }),
};
