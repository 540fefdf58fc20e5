import { leaseMachines } from './data/machines';
import { type Endpoints, page } from './types';

/** What the filters of lists offer to choose from. */
export const filters: Endpoints = {
  'POST /category/daily/lease/material/list': ({ materialName = '', ...query }) =>
    page(
      leaseMachines.filter((machine) => machine.materialName.includes(materialName)),
      query,
    ),
};
