import type { LeaseLine } from '~/services/Contract/contract';
import { decimal, sumOf } from '~/utils/amounts';

export const periodTypes = ['小时', '天', '周', '月', '台班', '次进出厂'].map((label, index) => ({
  id: index + 1,
  label,
}));

export const periodOf = (periodType: LeaseLine['periodType']) =>
  periodTypes.find(({ id }) => id === (periodType ?? 1))?.label ?? '-';

export const priceUnitOf = ({ unit, periodType }: LeaseLine) => `元/${unit || '-'}/${periodOf(periodType)}`;

export const newLeaseLine = (): LeaseLine => ({ addSource: 2, origin: 1, additionalCostsList: [{}], periodType: 1 });

export const leaseLineOf = (item: LeaseLine): LeaseLine => ({
  source: item.addSource,
  ...item,
  additionalCostsList: item.additionalCostsList ?? [{}],
  periodType: item.periodType ?? 1,
});

/** A line with its item of the library. One that was given another name, specification or unit is another item. */
export function withLibraryItem(line: LeaseLine, before: LeaseLine, item: LeaseLine = {}) {
  const { id, materialId, supplierMaterial, supplierMaterialId } = item;
  const isRenamed = ['materialName', 'specification', 'unit'].some((key) => (line[key] || '') !== (before[key] || ''));
  const identity = isRenamed && { id, materialId, supplierMaterial, supplierMaterialId };
  return leaseLineOf({ source: item.addSource, ...item, ...line, ...identity });
}

export const costTotalOf = (costs: LeaseLine['additionalCostsList']) =>
  sumOf(costs, ({ type, amount }) => decimal(amount).times(type === -1 ? -1 : 1));
