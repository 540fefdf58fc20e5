import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { NewNode } from '~/screens/Schedule/shared/planRows';
import { darkOptions } from '~/theme/headers';
import type { PlanCreation } from './PlanCreation';

export interface ScheduleCreateRouteParams {
  ScheduleEntry: undefined;
  /** `entryKey` is the screen that gives way to the plan once it is stored. */
  CreatNodeList: { projectId?: string; projectName?: string; projectPeriod?: number | null; entryKey?: string };
  /**
   * `baseKey` is the lowest screen that the stored plan replaces, `nodesKey` that of the nodes. Who opens the screen by
   * its name alone has no `creation`.
   */
  EditNodeItems: { creation?: () => PlanCreation; baseKey: string; nodesKey: string };
  /** Without `addNodeBlock` nothing is kept. */
  AddSingleNode: { projectId?: string; addNodeBlock?: (node: NewNode) => void };
}

export const scheduleCreateRoutes: Routes<ScheduleCreateRouteParams> = {
  ScheduleEntry: route(() => import('./ScheduleEntry'), { path: 'schedule/index', options: darkOptions('进度管理') }),
  CreatNodeList: route(() => import('./CreatNodeList'), { options: darkOptions('创建节点') }),
  EditNodeItems: route(() => import('./EditNodeItems'), { options: darkOptions('编辑节点事项') }),
  AddSingleNode: route(() => import('./AddSingleNode'), { options: darkOptions('新增节点') }),
};
