import type { CostCategoryLine } from '~/services/Expense/invoice';
import { decimal, sumOf } from '~/utils/amounts';

type Lines = readonly CostCategoryLine[];

const remainder = (total: unknown, lines: Lines) =>
  decimal(total).minus(sumOf(lines, 'amount')).round(2).toNumber() || 0;

/** The lines and a new last one for what they leave. */
export const withRest = (lines: Lines, total: unknown): Lines => [...lines, { amount: remainder(total, lines) }];

/** The lines with what the others leave in the last one. */
export const balanced = (lines: Lines, total: unknown): Lines =>
  lines.map((line, at) => (at === lines.length - 1 ? { ...line, amount: remainder(total, lines.slice(0, -1)) } : line));

export const firstLines = (chosen: Lines | null | undefined, total: unknown) =>
  withRest(chosen?.length ? chosen : [{ amount: '0' }], total);

/** The lines to hand back; nothing while one is incomplete. A 0 that was typed counts, one that is left over doesn't. */
export function finishedLines(all: Lines) {
  const lines = all.filter(({ subjectName, amount }) => subjectName || amount !== 0);
  const isComplete = lines.every(
    ({ subjectName, subjectId, amount }) => subjectName && subjectId && Number(amount) >= 0,
  );
  return lines.length && isComplete ? lines : undefined;
}
