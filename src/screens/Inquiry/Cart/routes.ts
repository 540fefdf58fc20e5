import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions, lightOptions } from '~/theme/headers';

export interface MaterialCartRouteParams {
  MaterialsInquiry: undefined;
  MaterialsAdd: { source?: number };
  ProcurementRegister: undefined;
  /** The current project unless given. */
  ProcurementRegisterCreate: { projectId?: string; projectName?: string };
  ProcurementRegisterResult: { id: string };
}

export const materialCartRoutes: Routes<MaterialCartRouteParams> = {
  MaterialsInquiry: route(() => import('./MaterialsInquiry'), {
    path: 'inquiry/materials',
    options: lightOptions('材料询价'),
  }),
  MaterialsAdd: route(() => import('./MaterialsAdd'), { options: darkOptions('新增材料') }),
  ProcurementRegister: route(() => import('./ProcurementRegister'), {
    path: 'procurement/register',
    options: darkOptions('添加材料'),
  }),
  ProcurementRegisterCreate: route(() => import('./ProcurementRegisterCreate'), { options: lightOptions('采购登记') }),
  ProcurementRegisterResult: route(() => import('./ProcurementRegisterResult'), { options: { headerShown: false } }),
};
