import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface TaskRouteParams {
  /** `onRefresh` is told once the task is there. */
  TaskAssignment: { processId: string; onRefresh?: () => unknown };
}

const headerStyle = { borderBottomWidth: 1, borderBottomColor: '#E8F0FC' };

export const taskRoutes: Routes<TaskRouteParams> = {
  TaskAssignment: route(() => import('./TaskAssignment'), { options: lightOptions('任务指派', { headerStyle }) }),
};
