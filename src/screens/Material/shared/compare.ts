import type { MaterialRow } from '~/services/Material/material';
import { CompareNum } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

/** A figure of the row that a typed number is held against. */
export interface CompareItem {
  title: string;
  /** The member of the row that holds the figure. */
  key: string;
  /** "super" tells only by how much the number is above a limit. */
  type?: 'super';
  /** False leaves a number alone that isn't above the figure. */
  hasLow?: boolean;
  /** Above the figure: tells the figure in place of the difference. */
  showTotalNum?: boolean;
}

export interface Comparison {
  title: string;
  text: string;
  isAbove: boolean;
  /** How the number lies to the figure; none for a limit. */
  arrow?: 'up' | 'down';
  isTitleRed?: boolean;
}

/** What there is to say of a typed number. With `hasLow` also numbers below any figure are told. */
export function compare(
  value: unknown,
  row: MaterialRow | null | undefined,
  compareList: readonly CompareItem[] | null | undefined,
  hasLow = false,
): Comparison[] {
  return (compareList ?? []).flatMap(({ title, key, type, hasLow: isLowTold, showTotalNum }): Comparison[] => {
    const difference = CompareNum(value, row?.[key]);
    if (!difference) return [];
    const isAbove = difference > 0;
    if (!isAbove && ((isLowTold === false && !hasLow) || type === 'super')) return [];
    if (type === 'super') {
      const text = formatNumber(difference, '0,0.[0000]');
      return text === '0' ? [] : [{ title, text, isAbove }];
    }
    if (isAbove && showTotalNum) return [{ title, text: String(row?.[key]), isAbove, isTitleRed: true }];
    return [{ title, text: String(Math.abs(difference)), isAbove, arrow: isAbove ? 'up' : 'down' }];
  });
}
