import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { TeamRecord } from '~/services/Workforce/team';
import type { PreInputWorker } from '~/services/Workforce/worker';

export interface WorkerEntryRouteParams {
  WorkersEntry: undefined;
  WorkersEntryAdd: undefined;
  WorkersEntryDetail: { workerId: string };
  WorkersEntryEdit: { workerInfo: PreInputWorker };
  /** Of the team that the workers are entered into. */
  WorkersEntrySelectWorkers: { groupInfo: TeamRecord };
}

export const workerEntryRoutes: Routes<WorkerEntryRouteParams> = {
  WorkersEntry: route(() => import('./WorkersEntry'), { path: 'workers/entry', options: { title: '工人录入' } }),
  WorkersEntryAdd: route(() => import('./WorkersEntryAdd'), { options: { title: '工人新增' } }),
  WorkersEntryDetail: route(() => import('./WorkersEntryDetail'), { options: { title: '人员信息' } }),
  WorkersEntryEdit: route(() => import('./WorkersEntryEdit'), { options: { title: '工人编辑' } }),
  WorkersEntrySelectWorkers: route(() => import('./WorkersEntrySelectWorkers'), { options: { title: '工人库' } }),
};
