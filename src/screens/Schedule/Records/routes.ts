import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface ScheduleRecordsRouteParams {
  /** With `mattersId` only the records of that matter; `showRevise` starts with changed clock-ins only. */
  ScheduleOperationRecords: { projectId?: string; projectName?: string; mattersId?: string; showRevise?: boolean };
}

export const scheduleRecordsRoutes: Routes<ScheduleRecordsRouteParams> = {
  ScheduleOperationRecords: route(() => import('./ScheduleOperationRecords'), { options: darkOptions('操作记录') }),
};
