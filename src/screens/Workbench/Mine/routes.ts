import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface MineRouteParams {
  /** `source` is 2 from the 我的 pages, 1 from anywhere else. */
  Feedback: { source?: number; projectId?: string };
  HelperCenter: { projectId?: string };
}

export const mineRoutes: Routes<MineRouteParams> = {
  Feedback: route(() => import('./Feedback'), { options: lightOptions('意见反馈') }),
  HelperCenter: route(() => import('./HelperCenter'), { options: lightOptions('帮助中心') }),
};
