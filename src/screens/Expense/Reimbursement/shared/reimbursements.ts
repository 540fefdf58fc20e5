import type { PiecemealOrder } from '~/services/Expense/reimbursement';
import { CompareNum, sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

/** One line of what is paid back. */
export interface ReimburseDetailRow {
  /** What it was for. */
  reimbursementItem?: string | null;
  supplierId?: string | null;
  supplierName?: string | null;
  /** How many vouchers there are. */
  documentQuantity?: string | number;
  amount?: string | number | null;
  subjectId?: string | null;
  /** The way to the cost category from the top. */
  subjectName?: string | null;
  /** Of the registered cash expense that the line was taken from. */
  id?: string;
}

/** What the rows come to, as a row shows it; nothing for an empty list. */
export const formatSum = <Row extends object>(rows: readonly Row[] | null | undefined, key: keyof Row & string) =>
  rows?.length ? formatNumber(sumOf(rows, key)) : undefined;

/** The part of the amount that the rows don't cover, below 0 when they exceed it; nothing without rows. */
export const getUncovered = (rows: readonly ReimburseDetailRow[] | null | undefined, amount: unknown) =>
  rows?.length ? CompareNum(amount || 0, sumOf(rows, 'amount')) : null;

/** The reimbursement of a small purchase, as far as the purchase tells it. */
export function expenseOf({ projectId, projectName, supplierId, supplierName, items }: PiecemealOrder): object {
  const amount = items?.length ? sumOf(items, 'procurementPrice') : undefined;
  const told = {
    attribute: projectId && 2,
    project: projectName && { projectId, projectName, id: projectId },
    projectId,
    projectName,
    amount,
    materialDetails: items,
    detailsList: supplierName && [
      { reimbursementItem: '零星费用报销', supplierName, supplierId, documentQuantity: 1, amount },
    ],
  };
  return Object.fromEntries(Object.entries(told).filter(([, value]) => value));
}
