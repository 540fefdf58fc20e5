import { differenceOf } from '~/screens/Diary/shared/planActualRows';
import { getStatusText } from '~/screens/Diary/shared/statusLabels';
import type { PlanActualRow } from '~/services/Diary/diary';
import { grayTextColor, primaryColor } from '~/theme/colors';
import { isCounted } from './countRules';

const NOBODY = { rectifierId: undefined, rectifierName: undefined, rectifierSelected: undefined };

/** How many machines were missing; nothing while one of the figures is. */
function shortageOf(row: PlanActualRow) {
  const difference = differenceOf(row);
  return difference === undefined ? undefined : Math.max(0, -difference);
}

/** The row as this editor reads it: the service gives what came less what was planned. */
export const withShortage = (row: PlanActualRow): PlanActualRow => ({
  ...row,
  diffAmount: shortageOf(row) ?? row.diffAmount,
});

/** The row with a figure that was typed. How a shortage is made up for goes with the shortage. */
export function withAmount(row: PlanActualRow, change: Pick<PlanActualRow, 'planAmount' | 'actualAmount'>) {
  const next: PlanActualRow = { ...row, ...change };
  const diffAmount = shortageOf(next);
  return diffAmount ? { ...next, diffAmount } : { ...next, ...NOBODY, diffAmount, status: 2, photos: undefined };
}

/** The row with the answer to whether its shortage has been made up for. */
export const withStatus = (row: PlanActualRow, status: 0 | 1): PlanActualRow =>
  status ? { ...row, ...NOBODY, status } : { ...row, status };

/** The row with whom the picker gave: the first one, or nobody on purpose. */
export const withRectifier = (
  row: PlanActualRow,
  [person]: readonly { userId?: string | null; userName?: string | null }[],
): PlanActualRow => ({
  ...row,
  rectifierId: person?.userId,
  rectifierName: person?.userName,
  rectifierSelected: person ? 1 : 2,
});

export const hasShortage = ({ diffAmount }: PlanActualRow) => Number(diffAmount) > 0;
export const hasRectifier = ({ rectifierId, rectifierName }: PlanActualRow) => Boolean(rectifierId && rectifierName);
const isAnswered = ({ status }: PlanActualRow) => status === 0 || status === 1;

/** What was settled before the diary was changed stays as it is. */
export const isSettled = ({ status, rectifierName }: PlanActualRow) => status === 1 && Boolean(rectifierName);

export function shortageText({ diffAmount }: PlanActualRow) {
  if (diffAmount === undefined || diffAmount === null) return { text: '自动计算', color: grayTextColor };
  return Number(diffAmount) ? { text: `缺${diffAmount}`, color: '#FF1515' } : { text: '正常', color: '#121212' };
}

export function rectifierText(row: PlanActualRow) {
  const isDone = row.status === 1;
  if (!hasShortage(row)) return { text: isDone ? getStatusText(row) : '请选择', color: '#B0B0B0' };
  if (row.rectifierName) return { text: `@${row.rectifierName}`, color: primaryColor };
  if (row.rectifierSelected) return { text: '暂无此人', color: '#FF1515' };
  return isDone ? { text: getStatusText(row), color: primaryColor } : { text: '请选择', color: grayTextColor };
}

/** What pressing that cell asks for. */
export function nextQuestion(row: PlanActualRow): 'status' | 'rectifier' | undefined {
  if (hasShortage(row) && !isAnswered(row)) return 'status';
  return row.status === 0 ? 'rectifier' : undefined;
}

/** What keeps the rows from being handed back. */
export function faultOfProblems(rows: readonly PlanActualRow[]) {
  for (const row of rows.filter(isCounted)) {
    if (row.diffAmount === undefined || row.diffAmount === null) return '请完善输入信息';
    const isOpen = row.status === 0 && row.rectifierSelected !== 2 && !hasRectifier(row);
    if (isOpen || (hasShortage(row) && !isAnswered(row))) return '请完善整改信息';
  }
}
