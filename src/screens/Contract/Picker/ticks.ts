import { TickList } from '~/framework/TickList';
import type { ContractMaterialLine } from '~/services/Contract/contract';

export type LineTicks = TickList<ContractMaterialLine>;

/** What is ticked in one picker of budget items and in its search. */
export const newTicks = (lines: readonly ContractMaterialLine[] = []): LineTicks =>
  new TickList((line) => line.supplierMaterial || line.id || line.materialName, lines);
