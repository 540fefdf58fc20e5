import { decimal } from '~/utils/amounts';
import { ungrouped } from '~/utils/number';

export const newId = () => Date.now().toString(32);

export const replacedAt = <Line>(lines: readonly Line[], index: number, line: Line) => [
  ...lines.slice(0, index),
  line,
  ...lines.slice(index + 1),
];

/** A list is never shown empty where a `blank` is given to stand in. */
export function removedAt<Line>(lines: readonly Line[], index: number, blank?: Line) {
  const rest = lines.filter((_, at) => at !== index);
  return rest.length || !blank ? rest : [blank];
}

/** Where a new line goes: in place of the blank that stands in an empty list, else at the end. */
export const placeOfNew = <Line>(lines: readonly Line[], name: keyof Line) =>
  lines.length === 1 && !lines[0][name] ? 0 : lines.length;

export const isGiven = (value: unknown) => String(value ?? '').trim() !== '';

/** Exact, with each figure read from the start of its text; nothing while one is missing. */
export function productOf(...figures: unknown[]) {
  const numbers = figures.map((figure) => Number.parseFloat(String(ungrouped(figure))));
  return numbers.every(Number.isFinite)
    ? numbers.reduce((total, number) => total.times(number), decimal(1)).toNumber()
    : undefined;
}

/** How a contract lists its materials. */
export const [DETAILED, FRAMEWORK] = [1, 2];

/** To somebody whose materials are of the type that the supplier's earlier contracts don't have. */
export const chooseAgain = (type: number) => `该供应商已有${type === DETAILED ? '明细' : '框架'}合同，请重新选择材料`;
