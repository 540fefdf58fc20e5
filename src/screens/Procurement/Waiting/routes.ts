import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions, lightOptions } from '~/theme/headers';

interface OneMaterial {
  /** The material's `supplierMaterial`. */
  id: string;
  /** Else the current one. */
  projectId?: string;
}

export interface ProcurementWaitRouteParams {
  ContractInquiryPreview: undefined;
  ProcurementAbortDetail: { id: string };
  /** `onRefresh` is called once a purchase has been changed or cancelled. */
  ProcurementedDetail: OneMaterial & { onRefresh?: () => unknown };
  ProcurementWait: { projectId?: string; projectName?: string };
  /** `onRefresh` is called once the material has been given up, or one of its purchases has changed. */
  ProcurementWaitDetail: OneMaterial & { onRefresh?: () => unknown };
}

export const procurementWaitRoutes: Routes<ProcurementWaitRouteParams> = {
  ContractInquiryPreview: route(() => import('./ContractInquiryPreview'), {
    path: 'procurement/inquiryPreview',
    options: darkOptions('合同询价'),
  }),
  ProcurementAbortDetail: route(() => import('./ProcurementAbortDetail'), {
    path: 'procurement/abortDetail',
    options: darkOptions('已终止明细'),
  }),
  ProcurementedDetail: route(() => import('./ProcurementedDetail'), { options: darkOptions('已采购明细') }),
  ProcurementWait: route(() => import('./ProcurementWait'), {
    path: 'procurement/wait',
    options: lightOptions('待采购材料', {}, true),
  }),
  ProcurementWaitDetail: route(() => import('./ProcurementWaitDetail'), { options: darkOptions('待采购明细') }),
};
