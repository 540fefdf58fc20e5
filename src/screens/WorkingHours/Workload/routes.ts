import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { WorkloadWorker } from '~/services/WorkingHours/workload';
import type { Changes } from './changes';

export interface WorkloadRouteParams {
  WorkloadAddWorkerList: {
    teamId?: string;
    checkedList?: readonly WorkloadWorker[];
    /** Gets the ticked workers, and closes the screen. Without it they are added to the library. */
    confirm?: (workers: readonly WorkloadWorker[]) => unknown;
  };
  WorkloadBatchModify: {
    teamId?: string;
    /** Whose hours are changed; the person may choose others. */
    workers?: readonly WorkloadWorker[];
    unit?: string;
    /** 2024-05; the current month unless given. */
    month?: string;
    confirm?: () => unknown;
  };
  WorkloadCalcRuleSetting: { teamId?: string; confirm?: () => unknown };
  WorkloadDetail: { teamId?: string; worker: WorkloadWorker; unit?: string; month?: string; confirm?: () => unknown };
  WorkloadList: undefined;
  WorkloadModifyContent: {
    updateDict: Changes;
    workerList: readonly WorkloadWorker[];
    teamId?: string;
    unit?: string;
    /** Whether it concerns several workers. */
    isBatch?: boolean;
    confirm?: () => unknown;
  };
  WorkloadModifyDetail: { id: string; teamId?: string };
  WorkloadModifyRecord: { teamId?: string };
  WorkloadModifyWorkers: {
    workers?: readonly WorkloadWorker[];
    teamId?: string;
    editable?: boolean;
    /** Called with each change. */
    confirm?: (workers: readonly WorkloadWorker[]) => unknown;
  };
  WorkloadReportRange: { teamId?: string };
  /** A report to be made, or with `id` one that has been. */
  WorkloadReportTable: {
    id?: string;
    teamId?: string;
    startTime?: string;
    endTime?: string;
    remark?: string;
    /** The key of the screen that the report began on; it closes too. */
    pageKey?: string;
  };
}

export const workloadRoutes: Routes<WorkloadRouteParams> = {
  WorkloadAddWorkerList: route(() => import('./WorkloadAddWorkerList'), { options: { title: '选择工人' } }),
  WorkloadBatchModify: route(() => import('./WorkloadBatchModify'), { options: { title: '工时修改' } }),
  WorkloadCalcRuleSetting: route(() => import('./WorkloadCalcRuleSetting'), { options: { title: '记工规则' } }),
  WorkloadDetail: route(() => import('./WorkloadDetail'), {
    options: ({ route: { params } }) => ({ title: params.worker?.name ?? '工时' }),
  }),
  WorkloadList: route(() => import('./WorkloadList'), { path: 'workload/index', options: { title: '工时管理' } }),
  WorkloadModifyContent: route(() => import('./WorkloadModifyContent'), { options: { title: '修改内容' } }),
  WorkloadModifyDetail: route(() => import('./WorkloadModifyDetail'), {
    path: 'workload/modification',
    options: { title: '修改详情' },
  }),
  WorkloadModifyRecord: route(() => import('./WorkloadModifyRecord'), { options: { title: '修改记录' } }),
  WorkloadModifyWorkers: route(() => import('./WorkloadModifyWorkers'), { options: { title: '修改对象' } }),
  WorkloadReportRange: route(() => import('./WorkloadReportRange'), { options: { title: '工时上报' } }),
  WorkloadReportTable: route(() => import('./WorkloadReportTable'), {
    path: 'workload/report',
    options: { title: '工时上报' },
  }),
};
