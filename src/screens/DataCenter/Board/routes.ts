/*
 * Declares the parameters of the four board screens and the route of each. Every screen is
 * imported lazily, and all share the dark header without a shadow. The two boards also have a
 * path, so their parameters may arrive as text, which is why isHidden allows a string.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { ConstructionProjects } from '~/services/DataCenter/companyBoard';
import { darkOptions } from '~/theme/headers';

interface BoardParams {
  /** Begins without the rows that have no data. */
  isHidden?: boolean | string;
}

export interface BoardRouteParams {
  BuildProject: { data?: ConstructionProjects };
  CompanyBoard: BoardParams;
  /** `title`: the project's name. */
  ProjectDetails: BoardParams & { projectId: string; title?: string };
  /** Without a project, of the current one. */
  WaitDealWork: { projectId?: string };
}

const flat = { headerShadowVisible: false };

export const boardRoutes: Routes<BoardRouteParams> = {
  BuildProject: route(() => import('./BuildProject'), { options: darkOptions('在建项目', flat) }),
  CompanyBoard: route(() => import('./CompanyBoard'), {
    path: 'companyBoard/index',
    options: darkOptions('公司看板', flat),
  }),
  ProjectDetails: route(() => import('./ProjectDetails'), {
    path: 'companyBoard/projectDetails',
    // An empty title falls back to the fixed one too, since || is used here and not ??.
    options: ({ route: { params } }) => darkOptions(params.title || '项目看板', flat)({ route: { params } }),
  }),
  WaitDealWork: route(() => import('./WaitDealWork'), { options: darkOptions('待处理工作', flat) }),
};
