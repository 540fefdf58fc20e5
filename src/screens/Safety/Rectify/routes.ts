import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { RectificationForm } from '~/services/Safety/rectify';
import { darkOptions, lightOptions } from '~/theme/headers';

export interface RectifyRouteParams {
  /** `onRefresh` hears of each change. */
  RectifyDetails: { id: string; onRefresh?: () => unknown };
  /** Of the current project, or of all that the person may see. */
  RectifyList: { isCompany?: boolean; onRefresh?: () => unknown };
  RectifyOverview: undefined;
  RectifyProjectCreate: {
    /** What the order begins with: a note, a photo or an earlier order. */
    syncData?: Partial<RectificationForm>;
    /** The project is chosen on the form. */
    isSelectProject?: boolean;
    /** Both hear of a new order. */
    onRefresh?: () => unknown;
    doRefresh?: () => unknown;
  };
}

export const rectifyRoutes: Routes<RectifyRouteParams> = {
  RectifyDetails: route(() => import('./RectifyDetails'), {
    path: 'rectify/detail',
    options: darkOptions('整改单详情'),
  }),
  RectifyList: route(() => import('./RectifyList'), { path: 'rectify/list', options: lightOptions('问题整改单明细') }),
  RectifyOverview: route(() => import('./RectifyOverview'), {
    path: 'rectify/index',
    options: lightOptions('问题整改单'),
  }),
  RectifyProjectCreate: route(() => import('./RectifyProjectCreate'), {
    path: 'rectify/create',
    options: lightOptions('新增整改单'),
  }),
};
