import { TickList } from '~/framework/TickList';
import type { ContractMaterialLine } from '~/services/Contract/contract';

export type LineTicks = TickList<ContractMaterialLine>;

/** What is ticked in one picker of budget items and in its search. */
export function newTicks(lines: readonly ContractMaterialLine[] = []): LineTicks {
  const itemOf = (line: ContractMaterialLine) => line.supplierMaterial || line.id || line.materialName;
  const items = lines.map(itemOf);
  // A contract may have one item twice, such as by the day and by the month.
  const again = new Set(lines.filter((line, at) => items.indexOf(itemOf(line)) < at));
  return new TickList((line) => (again.has(line) ? line : itemOf(line)), lines);
}
