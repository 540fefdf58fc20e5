import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface SuperviseSettingRouteParams {
  SuperviseSetting: undefined;
}

export const superviseSettingRoutes: Routes<SuperviseSettingRouteParams> = {
  SuperviseSetting: route(() => import('./SuperviseSetting'), {
    path: 'supervision/setting',
    options: darkOptions('设置'),
  }),
};
