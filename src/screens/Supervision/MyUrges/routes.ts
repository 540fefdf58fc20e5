/*
 * Registers the list of urges, which also has a path, and its search. The search hides the
 * navigator's header because it draws a search header of its own.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface MyUrgesRouteParams {
  MyUrges: undefined;
  /** `status` 1 searches the open urges, 2 the finished ones. */
  MyUrgeSearch: { status: number };
}

export const myUrgesRoutes: Routes<MyUrgesRouteParams> = {
  MyUrges: route(() => import('./MyUrges'), { path: 'supervision/myUrges', options: lightOptions('我的催办') }),
  MyUrgeSearch: route(() => import('./MyUrgeSearch'), { options: { headerShown: false } }),
};
