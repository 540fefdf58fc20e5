import type { CostCategoryLine } from '~/services/Expense/invoice';
import { CompareNum, calcListTotal } from '~/utils/amounts';

const isEmpty = ({ amount }: CostCategoryLine) => amount === undefined || amount === null || amount === '';
const hasNumber = (line: CostCategoryLine) => !isEmpty(line) && Number.isFinite(Number(line.amount));

/** What the lines leave of the amount; below 0 when they exceed it. */
export function getUnallocated(total: number | string, lines: readonly CostCategoryLine[]) {
  const amounts = lines.filter(hasNumber).map(({ amount }) => ({ amount }));
  return CompareNum(total, calcListTotal(amounts, ['amount']));
}

interface SplitRules {
  total: number | string;
  hasAmount: boolean;
  amountName: string;
}

/** The lines that are filled in, or what is still wrong with them. */
export function checkSplit(all: readonly CostCategoryLine[], { total, hasAmount, amountName }: SplitRules) {
  const lines = all.filter((line) => line.subjectName || !isEmpty(line));
  const isNamed = lines.every(({ subjectName, subjectId }) => subjectName && subjectId);
  let message: string | undefined;
  if (lines.length < 2) message = '至少填写2行';
  else if (hasAmount && !(isNamed && lines.every(hasNumber))) message = `请完善成本分类和${amountName}`;
  else if (!isNamed) message = '请完善成本分类';
  else if (getUnallocated(total, lines) !== 0) message = '请分配完付款金额';
  return { lines, message };
}
