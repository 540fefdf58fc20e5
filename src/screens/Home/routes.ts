import { route } from '../../navigation/route';
import type { RouteConfig } from '../../navigation/types';

export interface HomeRouteParams {
  UpdatePage: undefined;
}

export const homeRoutes: Record<keyof HomeRouteParams, RouteConfig> = {
  UpdatePage: route(() => import('./UpdatePage'), { path: 'update/index', options: { title: '首页' } }),
};
