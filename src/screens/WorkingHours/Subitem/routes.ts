import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { WorkerChoiceParams } from '~/screens/Workforce/Worker/routes';
import type { WorkerSubitem } from '~/services/Workforce/team';
import type { SubitemRecord } from '~/services/WorkingHours/subitem';

export interface SubitemRouteParams {
  ProjectsSubItems: undefined;
  ProjectsSubItemsAdd: undefined;
  ProjectsSubItemsDeclare: { info?: WorkerSubitem } | undefined;
  ProjectsSubItemsDetail: { id: string };
  ProjectsSubItemsEdit: { id: string; projectId?: string };
  ProjectsSubItemsHistory: undefined;
  ProjectsSubItemsItemHistory: { id: string };
  /**
   * Offers those of the current project unless another is named. False keeps the picker open, and what is still
   * running keeps it until it has succeeded.
   */
  ProjectsSubItemsSelect: { projectId?: string } & (
    | {
        multiple: true;
        selectedList?: readonly WorkerSubitem[];
        confirm: (chosen: readonly WorkerSubitem[]) => unknown;
      }
    | { multiple?: false; selected?: WorkerSubitem; confirm: (chosen: SubitemRecord | WorkerSubitem) => unknown }
  );
  ProjectsSubItemsSelectWorkers: (WorkerChoiceParams & { subitemId?: string }) | undefined;
}

export const subitemRoutes: Routes<SubitemRouteParams> = {
  ProjectsSubItems: route(() => import('./ProjectsSubItems'), {
    path: 'subitem/index',
    options: { title: '施工分项' },
  }),
  ProjectsSubItemsAdd: route(() => import('./ProjectsSubItemsAdd'), { options: { title: '新增分项信息' } }),
  ProjectsSubItemsDeclare: route(() => import('./ProjectsSubItemsDeclare'), { options: { title: '工量申报' } }),
  ProjectsSubItemsDetail: route(() => import('./ProjectsSubItemsDetail'), { options: { title: '施工分项详情' } }),
  ProjectsSubItemsEdit: route(() => import('./ProjectsSubItemsEdit'), { options: { title: '编辑分项信息' } }),
  ProjectsSubItemsHistory: route(() => import('./ProjectsSubItemsHistory'), { options: { title: '申报历史' } }),
  ProjectsSubItemsItemHistory: route(() => import('./ProjectsSubItemsItemHistory'), { options: { title: '申报历史' } }),
  ProjectsSubItemsSelect: route(() => import('./ProjectsSubItemsSelect'), { options: { title: '施工分项' } }),
  ProjectsSubItemsSelectWorkers: route(() => import('./ProjectsSubItemsSelectWorkers'), {
    options: { title: '选择工人' },
  }),
};
