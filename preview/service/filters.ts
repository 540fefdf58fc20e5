import { leaseMachines } from './data/machines';
import { people } from './data/people';
import { suppliers } from './data/suppliers';
import { type Endpoints, page } from './types';

/** What the filters of lists offer to choose from. */
export const filters: Endpoints = {
  '/organization/app/department/user/listCompanyOrProject/v1': () => people,
  '/organization/supplier/client/listBySupplier/v1': ({ supplierType }) =>
    suppliers.filter((supplier) => !supplierType || supplier.supplierType === supplierType),
  '/category/daily/lease/material/list': ({ materialName = '', ...query }) =>
    page(
      leaseMachines.filter((machine) => machine.materialName.includes(materialName)),
      query,
    ),
};
