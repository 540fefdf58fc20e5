import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { CheckRecordEntry, SafetyCheckTask } from '~/services/Safety/safety';
import { lightOptions } from '~/theme/headers';

interface OfProject {
  /** The current one unless it says otherwise. */
  projectId?: string;
}

interface OfTask extends OfProject {
  topInfo: SafetyCheckTask;
  /** Once something was submitted. */
  onRefresh?: () => unknown;
}

export interface SafetyCheckRouteParams {
  AllTasks: OfProject;
  OtherQuestion: OfProject & { syncData?: { urls?: readonly { url: string }[] }; onRefresh?: () => unknown };
  SafetyCheckAgain: OfTask;
  SafetyCheckDetail: OfTask;
  SafetyCheckList: OfProject;
  SafetyCheckQualified: OfTask;
  SafetyCheckUnQualified: OfTask;
  SafetyCheckWaitRectify: OfTask;
  TasksDetail: OfProject & { topInfo: CheckRecordEntry };
  TasksList: OfProject & { id: string; name: string };
}

export const safetyCheckRoutes: Routes<SafetyCheckRouteParams> = {
  AllTasks: route(() => import('./AllTasks'), { path: 'safety/tasks', options: lightOptions('所有任务') }),
  OtherQuestion: route(() => import('./OtherQuestion'), {
    path: 'safety/report',
    options: lightOptions('反馈其他问题'),
  }),
  SafetyCheckAgain: route(() => import('./SafetyCheckAgain'), { options: lightOptions('复检') }),
  SafetyCheckDetail: route(() => import('./SafetyCheckDetail'), { options: lightOptions('详情') }),
  SafetyCheckList: route(() => import('./SafetyCheckList'), {
    path: 'safety/index',
    options: lightOptions('安全检查'),
  }),
  SafetyCheckQualified: route(() => import('./SafetyCheckQualified'), { options: lightOptions('详情') }),
  SafetyCheckUnQualified: route(() => import('./SafetyCheckUnQualified'), { options: lightOptions('详情') }),
  SafetyCheckWaitRectify: route(() => import('./SafetyCheckWaitRectify'), { options: lightOptions('复检') }),
  TasksDetail: route(() => import('./TasksDetail'), { options: lightOptions('详情') }),
  TasksList: route(() => import('./TasksList'), { options: lightOptions('检查记录') }),
};
