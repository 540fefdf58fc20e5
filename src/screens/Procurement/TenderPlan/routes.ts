import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface ProcurementRouteParams {
  ProcurementHome: undefined;
  ProcurementList: undefined;
  ProcurementDetail: { planId: string };
}

export const procurementRoutes: Routes<ProcurementRouteParams> = {
  ProcurementHome: route(() => import('./ProcurementHome'), { path: 'procurement/index', options: { title: '' } }),
  ProcurementList: route(() => import('./ProcurementList'), { options: { title: '采购列表' } }),
  ProcurementDetail: route(() => import('./ProcurementDetail'), { options: { title: '' } }),
};
