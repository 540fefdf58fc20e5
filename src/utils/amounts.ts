import Big from 'big.js';
import { ChineseNumerals } from './chineseNumerals';
import { ungrouped } from './number';

type Row = Readonly<Record<string, unknown>>;

/** What an input for a figure accepts while it is typed. */
export const regExp = { Reg_Number: /^\d+(\.\d*)?$/ };

/** Keeps the digits. */
export const clearNoNum = (text: string) => text.replace(/[^0-9]/g, '');

/** Keeps the digits and one decimal point: ".5" is 0.5. */
export const clearNoNumDot = (text: string) =>
  text
    .replace(/[^0-9.]/g, '')
    .replace(/\..*$/, (rest) => `.${rest.replace(/\./g, '')}`)
    .replace(/^\./, '0.');

/** Whether no figure was typed: 0 is one. */
export const isMissing = (figure: unknown) => String(figure ?? '').trim() === '';

/** Whether a quantity is missing or 0, however typed. What is no number is another fault. */
export const isNothing = (figure: unknown) => Number(figure ?? 0) === 0;

/** Whether a typed or reckoned figure is more than nothing. */
export const isPositive = (figure: unknown) => decimal(figure).gt(0);

/** a − b, exact; null unless both begin with a number. Above 0, `a` exceeds `b`. */
export function CompareNum(a: unknown, b: unknown) {
  const [first, second] = [a, b].map((value) => Number.parseFloat(String(ungrouped(value))));
  return Number.isFinite(first) && Number.isFinite(second) ? new Big(first).minus(second).toNumber() : null;
}

/** Whether a figure is above its limit. Without either of them it isn't. */
export const exceeds = (figure: unknown, limit: unknown) => (CompareNum(figure, limit) ?? 0) > 0;

/** Rounded to four decimals. What is empty stays as it is. */
export function priceFixed<T>(value: T): T | number {
  if (!value && value !== 0) return value;
  const number = Number(value);
  return Number.isFinite(number) ? Math.round(new Big(number).times(10000).toNumber()) / 10000 : number;
}

/** The exact sum of figures, or of one figure of each row. They may be texts; what is no number counts as 0. */
export function sumOf<Item>(items: readonly Item[] | null | undefined, by?: keyof Item | ((item: Item) => unknown)) {
  const read = (item: Item) => (by === undefined ? item : typeof by === 'function' ? by(item) : item?.[by]);
  return (items ?? []).reduce((sum, item) => sum.plus(decimal(read(item))), new Big(0)).toNumber();
}

/** A figure to reckon with exactly: `decimal(count).times(decimal(price)).round(2)`. What is no number counts as 0. */
export function decimal(figure: unknown) {
  const number = Number(ungrouped(figure));
  return new Big(Number.isFinite(number) ? number : 0);
}

/** The product of the fields; nothing when one of them is missing or no number. */
export function calcTotal(row: Row, keys: readonly string[] = []) {
  return product(row, keys)?.toNumber();
}

/** What the rows' products come to, rounded to four decimals. */
export function calcListTotal(rows: readonly Row[] | null | undefined, keys: readonly string[] = []) {
  if (!rows) return undefined;
  let sum = new Big(0);
  for (const row of rows) {
    const total = product(row, keys);
    if (!total) return undefined;
    sum = sum.plus(total);
  }
  return priceFixed(sum.toNumber());
}

function product(row: Row, keys: readonly string[]) {
  const factors = keys.map((key) => Number(ungrouped(row[key])));
  return factors.every(Number.isFinite)
    ? factors.reduce((total, factor) => total.times(factor), new Big(1))
    : undefined;
}

/** The amount in capital numerals, as the 大写 lines show it. */
export default function formatAmountInWords(amount: unknown, asMoney = true) {
  if (Number.isNaN(amount)) return null;
  return asMoney ? ChineseNumerals.toMoney(amount, { outSymbol: false }) : ChineseNumerals.encodeS(amount);
}
