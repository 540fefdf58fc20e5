import type { ChosenMaterials, MaterialRow } from '../../src/services/material';
import { findMaterial } from './data/materials';
import type { Endpoints } from './types';

/** A material that the library doesn't hold yet is added to it, beyond the budget. */
const exact = ({ supplierMaterial: _, ...typed }: MaterialRow) =>
  findMaterial(typed) ?? { supplierMaterial: `sm-${typed.materialName}-${typed.specification ?? ''}`, addSource: 2 };

export const material: Endpoints = {
  'POST /contract/material/library/exact/v1': exact,
  'POST /contract/material/lease/exact/v1': exact,
  'POST /contract/material/selected/figures/v1': ({ materials }: ChosenMaterials) =>
    materials.map((row) => findMaterial(row) ?? { supplierMaterial: row.supplierMaterial }),
  'POST /contract/apply/material/count/v1': findMaterial,
};
