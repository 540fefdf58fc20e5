import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface HomeRouteParams {
  UpdatePage: undefined;
}

export const homeRoutes: Routes<HomeRouteParams> = {
  UpdatePage: route(() => import('./UpdatePage'), { path: 'update/index', options: { title: '首页' } }),
};
