import { CompareNum, calcListTotal } from '../../../utils/amounts';
import { formatNumber } from '../../../utils/number';

/** One line of what is paid back. */
export interface ReimburseDetailRow {
  /** What it was for. */
  reimbursementItem?: string;
  supplierId?: string;
  supplierName?: string;
  /** How many vouchers there are. */
  documentQuantity?: string | number;
  amount?: string | number;
  subjectId?: string;
  /** The way to the cost category from the top. */
  subjectName?: string;
  /** Of the registered cash expense that the line was taken from. */
  id?: string;
}

/** What the rows come to; those without an amount count nothing. */
export const sumOf = <Row extends object>(rows: readonly Row[] | null | undefined, key: keyof Row & string) =>
  calcListTotal((rows ?? []).filter((row) => row[key]) as Record<string, unknown>[], [key]) ?? 0;

/** The same as a row shows it; nothing for an empty list. */
export const formatSum = <Row extends object>(rows: readonly Row[] | null | undefined, key: keyof Row & string) =>
  rows?.length ? formatNumber(sumOf(rows, key)) : undefined;

/** The part of the amount that the rows don't cover, below 0 when they exceed it; nothing without rows. */
export const getUncovered = (rows: readonly ReimburseDetailRow[] | null | undefined, amount: unknown) =>
  rows?.length ? CompareNum(amount || 0, sumOf(rows, 'amount')) : null;
