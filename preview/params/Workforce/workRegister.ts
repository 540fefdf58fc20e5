import type { WorkRegisterRouteParams } from '~/screens/Workforce/Register/routes';
import type { Samples } from '../types';

export const workRegister: Samples<WorkRegisterRouteParams> = {
  LabourServiceRegister: undefined,
  PartContractRegister: undefined,
};
