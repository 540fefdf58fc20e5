import type { RouteParams } from '../../src/navigation/RouteParams';

/** Pickers that features still to come will bring, and that forms open. */
export const material: { [Name in 'SelectMaterial' | 'SelectMaterialCommon' | 'SelectSubject']: RouteParams[Name] } & {
  DirectInWarehouseSelectMaterial: undefined;
} = {
  SelectMaterial: { tabKeys: ['subject'], initSelectList: '[{"supplierMaterial":"sm1"}]' },
  SelectMaterialCommon: { value: [], businessType: 'purchase' },
  SelectSubject: { projectId: 'p1' },
  DirectInWarehouseSelectMaterial: undefined,
};
