import type { LeaseLine } from '../../../services/contract';
import { decimal, sumOf } from '../../../utils/amounts';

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

export const costTotalOf = (costs: LeaseLine['additionalCostsList']) =>
  sumOf(costs, ({ type, amount }) => decimal(amount).times(type === -1 ? -1 : 1));
