import type { MaterialCartRouteParams } from '~/screens/Inquiry/Cart/routes';
import type { Samples } from '../types';

export const materialCart: Samples<MaterialCartRouteParams> = {
  MaterialsAdd: [{ source: 1 }, { source: 2 }],
  MaterialsInquiry: undefined,
  ProcurementRegister: undefined,
  ProcurementRegisterCreate: {},
  ProcurementRegisterResult: { id: 'doc2-2' },
};
