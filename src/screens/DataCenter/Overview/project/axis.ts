import { decimal, sumOf } from '~/utils/amounts';
import type { Bar } from './AxisStackedBarChart';

const PLOT = 154;
const MIN_PART = 4;
const MAX_PART = 150;

/** The top of the scale, a multiple of the number of steps, and how high each part of each bar is. */
export function scaleBars(list: readonly Bar[], lineNum: number) {
  const largest = Math.max(0, ...list.map(({ children }) => sumOf(children, 'value')));
  let step = lineNum;
  while (largest > 10 * step) step *= 10;
  const top = largest < lineNum ? lineNum : Math.ceil(decimal(largest).div(step).toNumber()) * step;
  const heightOf = (value: unknown) =>
    Math.min(Math.max(Math.ceil(decimal(value).div(top).times(PLOT).toNumber()), MIN_PART), MAX_PART);
  return {
    labels: Array.from({ length: lineNum + 1 }, (_, i) => (top / lineNum) * (lineNum - i)),
    heights: list.map(({ children }) => children.map(({ value }) => heightOf(value))),
  };
}
