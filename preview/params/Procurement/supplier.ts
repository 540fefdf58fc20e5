import type { SupplierRouteParams } from '~/screens/Procurement/Supplier/routes';
import { handBack, type Samples } from '../types';

export const supplier: Samples<SupplierRouteParams> = {
  AddCompanySupplier: { projectId: 'p1', supplierType: 4, callback: handBack },
  SelectSupplierList: [
    { supplierType: 4, supplierId: 's2', onSelect: handBack },
    { isCompany: true, onSelect: handBack },
  ],
  SupplierAdd: { projectId: 'p1', allType: true, callback: handBack },
  SupplierDetail: { supplierId: 's1' },
  SupplierList: [{ route: 'FormGallery', projectId: 'p1', supplierId: 's1', onSelect: handBack }, {}],
};
