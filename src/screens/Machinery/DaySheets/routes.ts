import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

type InProject = { projectId?: string };
type OneSheet = InProject & { id: string; noEditButton?: boolean };

export interface DaySheetRouteParams {
  DailyLeaseCreat: InProject;
  DailyLeaseDetail: OneSheet;
  DailyLeaseRecordList: undefined;
  MachineAffectingCreat: InProject;
  OtherFeeRecordList: undefined;
  OtherFeesCreat: InProject;
  OtherFeesDetail: OneSheet;
}

export const daySheetRoutes: Routes<DaySheetRouteParams> = {
  DailyLeaseCreat: route(() => import('./DailyLeaseCreat'), {
    path: 'dailyLease/create',
    options: { title: '租赁费用登记' },
  }),
  DailyLeaseDetail: route(() => import('./DailyLeaseDetail'), { options: { title: '租赁费用详情' } }),
  DailyLeaseRecordList: route(() => import('./DailyLeaseRecordList'), {
    path: 'dailyLease/records',
    options: { title: '租赁记录' },
  }),
  MachineAffectingCreat: route(() => import('./MachineAffectingCreat'), {
    path: 'machine/index',
    options: { title: '机械台班登记' },
  }),
  OtherFeeRecordList: route(() => import('./OtherFeeRecordList'), {
    path: 'otherFees/records',
    options: { title: '其他费用记录' },
  }),
  OtherFeesCreat: route(() => import('./OtherFeesCreat'), {
    path: 'otherFees/create',
    options: { title: '其他租赁费用登记' },
  }),
  OtherFeesDetail: route(() => import('./OtherFeesDetail'), { options: { title: '其他费用详情' } }),
};
