import type { ProcurementRouteParams } from '~/screens/Procurement/TenderPlan/routes';
import type { Samples } from '../types';

export const tenderPlan: Samples<ProcurementRouteParams> = {
  ProcurementDetail: { planId: 'ZC1001' },
  ProcurementHome: undefined,
  ProcurementList: undefined,
};
