import type { LeaseStatisticsRouteParams } from '~/screens/Machinery/LeaseStatistics/routes';
import type { Samples } from '../types';

export const leaseStatistics: Samples<LeaseStatisticsRouteParams> = {
  LeaseStatistics: undefined,
  MachineDetail: { id: 'ms1' },
  RepairClassStatisticList: { supplierId: 's5', supplierName: '杭州宏力机械租赁有限公司' },
};
