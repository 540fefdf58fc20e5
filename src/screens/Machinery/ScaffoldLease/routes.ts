import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface LeaseRouteParams {
  OtherLeasesDetail: {
    id: string;
    /** Called after the document was changed or deleted. */
    onRefresh?: () => unknown;
    noEditButton?: boolean;
  };
  ScaffoldLeaseForm: {
    /** The document to change. */
    id?: string;
    /** Of the detail below, to which the form then returns. */
    onRefresh?: () => unknown;
  };
  ScaffoldLeaseRecords: undefined;
  SelectRepairContent: {
    callBack: (name: string) => void;
    /** The rows that have a repair already, as JSON: none is chosen twice. */
    selectedList?: string;
  };
}

export const leaseRoutes: Routes<LeaseRouteParams> = {
  OtherLeasesDetail: route(() => import('./OtherLeasesDetail'), { options: lightOptions('钢管盘扣详情') }),
  ScaffoldLeaseForm: route(() => import('./ScaffoldLeaseForm'), {
    path: 'lease/scaffold/create',
    options: lightOptions('钢管盘扣登记'),
  }),
  ScaffoldLeaseRecords: route(() => import('./ScaffoldLeaseRecords'), {
    path: 'lease/scaffold/records',
    options: lightOptions('钢管盘扣记录'),
  }),
  SelectRepairContent: route(() => import('./SelectRepairContent'), { options: lightOptions('选择维修项') }),
};
