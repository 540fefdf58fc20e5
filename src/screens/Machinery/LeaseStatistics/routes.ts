import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface LeaseStatisticsRouteParams {
  LeaseStatistics: undefined;
  MachineDetail: { id: string };
  RepairClassStatisticList: { supplierId: string; supplierName?: string | null };
}

export const leaseStatisticsRoutes: Routes<LeaseStatisticsRouteParams> = {
  LeaseStatistics: route(() => import('./LeaseStatistics'), {
    path: 'lease/statistics',
    options: lightOptions('租赁统计'),
  }),
  MachineDetail: route(() => import('./MachineDetail'), { options: lightOptions('明细详情') }),
  RepairClassStatisticList: route(() => import('./RepairClassStatisticList'), { options: { headerShown: false } }),
};
