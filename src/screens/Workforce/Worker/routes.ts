import type { RouteName } from '~/navigation/RouteParams';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { WorkerRecord } from '~/services/Workforce/worker';

/** What the choice of a team hands on to the choice of its workers. */
export interface WorkerChoiceParams {
  /** Gets the ticked workers, and closes the two screens. */
  confirm?: (workers: readonly WorkerRecord[]) => unknown;
  /** Ticked at first, where the second screen honours it. */
  checkedList?: readonly WorkerRecord[];
  /** Set by the first screen. */
  teamId?: string;
  /** Whose teams the first screen offers, if not the current one's. It hands on that of the chosen team. */
  projectId?: string;
}

export interface WorkerRouteParams {
  WorkersAddGroupList:
    | (WorkerChoiceParams & {
        /** Offers teams of the current project only. */
        inProject?: boolean;
        /** The choice of workers to go on to. */
        path?: RouteName;
        /** Of the sub-item whose workers are chosen; empty for a new one. */
        subitemId?: string;
      })
    | undefined;
  WorkersAddWorkerList: WorkerChoiceParams | undefined;
  WorkersBlacklist: undefined;
  WorkersDetail: { baseId: string; info?: WorkerRecord };
  WorkersList: undefined;
}

export const workerRoutes: Routes<WorkerRouteParams> = {
  WorkersAddGroupList: route(() => import('./WorkersAddGroupList'), { options: { title: '选择班组' } }),
  WorkersAddWorkerList: route(() => import('./WorkersAddWorkerList'), { options: { title: '选择工人' } }),
  WorkersBlacklist: route(() => import('./WorkersBlacklist'), { options: { title: '黑名单' } }),
  WorkersDetail: route(() => import('./WorkersDetail'), { options: { title: '工人信息' } }),
  WorkersList: route(() => import('./WorkersList'), { path: 'workers/index', options: { title: '工人库' } }),
};
