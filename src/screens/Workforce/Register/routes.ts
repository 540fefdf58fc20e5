import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface WorkRegisterRouteParams {
  LabourServiceRegister: { projectId?: string } | undefined;
  PartContractRegister: { projectId?: string } | undefined;
}

export const workRegisterRoutes: Routes<WorkRegisterRouteParams> = {
  LabourServiceRegister: route(() => import('./LabourServiceRegister'), {
    path: 'labour/register',
    options: lightOptions('劳务工程量登记'),
  }),
  PartContractRegister: route(() => import('./PartContractRegister'), {
    path: 'subcontract/register',
    options: lightOptions('分包工程量登记'),
  }),
};
