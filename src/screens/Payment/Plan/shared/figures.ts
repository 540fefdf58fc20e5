import Big from 'big.js';
import { decimal } from '~/utils/amounts';
import { type DateValue, formatDate } from '~/utils/date';
import { formatNumber } from '~/utils/number';

export const MISSING = '- -';

/** Two decimals; what is absent counts as 0. */
export const money = (amount: unknown) => formatNumber(amount || 0);

export const yuan = (amount: unknown) => `¥ ${money(amount)}`;

export const exceeds = (amount: unknown, limit: unknown) => decimal(amount).gt(decimal(limit));

/** A share in hundredths, cut after two decimals: what is nearly paid must not read 100%. */
export function ratioText(ratio: unknown) {
  const percent = decimal(ratio).times(100).round(2, Big.roundDown);
  return percent.eq(0) ? MISSING : `${percent}%`;
}

export const dateText = (date: DateValue, pattern: string) => String(formatDate(date, pattern) ?? '');
