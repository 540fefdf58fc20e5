import type { OtherFeeItem } from '../../../services/purchaseOrder';
import { decimal, sumOf } from '../../../utils/amounts';

export const sumSymbols = [
  { id: 1, title: '增加' },
  { id: -1, title: '减少' },
];

/** The members of a line that hold its sign, its label and its amount. */
export interface FeeKeys {
  typeKey?: string;
  labelKey?: string;
  valueKey?: string;
}

/** What other costs add to a total, or take from it. */
export const sumOtherFees = (fees: readonly OtherFeeItem[] | null | undefined) =>
  sumOf(fees, ({ sumSymbol, amount }) => decimal(sumSymbol).times(decimal(amount)).toNumber());
