import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface WorkbenchRouteParams {
  /** `type` "project" shows the project's functions, anything else the company's. */
  WorkbenchAllFeature: { type?: string };
  WorkbenchSearch: undefined;
  /** `type` is a value of `AllCommons`; `maxNum` comes from links as text. */
  CommonEdit: { type?: string; maxNum?: string | number };
  WorkFootprint: { projectId?: string };
}

const options = { headerShown: false };

export const workbenchRoutes: Routes<WorkbenchRouteParams> = {
  WorkbenchAllFeature: route(() => import('./WorkbenchAllFeature'), { path: 'workbench/allFeature', options }),
  WorkbenchSearch: route(() => import('./WorkbenchSearch'), { options }),
  CommonEdit: route(() => import('./CommonEdit'), { path: 'commonEdit/index', options }),
  WorkFootprint: route(() => import('./WorkFootprint'), {
    path: 'workbench/footprint',
    options: darkOptions('工作足迹'),
  }),
};
