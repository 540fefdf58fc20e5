import { dayOf, daysBetween } from '~/screens/Schedule/shared/days';
import type { ScheduleMatter } from '~/services/Schedule/schedule';
import { COLUMN_WIDTH, FIXED_WIDTH, type TimeAxis } from './TimeAxis';

export type BarPart = 'planned' | 'running' | 'overdue';

export interface Bar {
  first: number;
  last: number;
  partAt: (index: number) => BarPart | undefined;
}

const within = (index: number, from: number, to: number) => index >= from && index <= to;

/** What of a matter's bar lies in which column. */
export function barOf(matter: ScheduleMatter, axis: TimeAxis): Bar | undefined {
  const begun = axis.find(matter.actualStartDate);
  const from = axis.find(matter.startDate) ?? begun;
  if (from === undefined) return undefined;
  const to = axis.find(matter.finishDate) ?? from;
  if (begun === undefined) {
    return { first: from, last: to, partAt: (index) => (within(index, from, to) ? 'planned' : undefined) };
  }
  const end = Math.max(begun, axis.find(matter.actualFinishDate) ?? axis.todayIndex);
  return {
    first: Math.min(from, begun),
    last: Math.max(to, end),
    partAt: (index) => {
      if (within(index, begun, end)) return index > to ? 'overdue' : 'running';
      return within(index, from, to) ? 'planned' : undefined;
    },
  };
}

const RED = '#FF1515';

interface BarStatus {
  text: string;
  /** Its colour on the bar's filled part, and beside it. */
  inside: string;
  outside: string;
}

/** How a matter stands against its plan. */
export function statusOf(matter: ScheduleMatter, { today }: Pick<TimeAxis, 'today'>): BarStatus | undefined {
  const [start, finish, begun, done] = [
    matter.startDate,
    matter.finishDate,
    matter.actualStartDate,
    matter.actualFinishDate,
  ].map(dayOf);
  const status = (text: string, outside = '#121212', inside = '#fff') => ({ text, inside, outside });

  if (!begun) {
    const wait = start ? daysBetween(start, today) : 0;
    return wait > 0 ? status(`已延期开始${wait}天`, RED, RED) : undefined;
  }
  if (done) {
    const late = finish ? daysBetween(finish, done) : 0;
    if (late === 0) return status('正常完成');
    return status(late > 0 ? `延期${late}天完成` : '提前完成');
  }
  const late = finish ? daysBetween(finish, today) : 0;
  if (late > 0) return status(`延期${late}天`, RED);
  const lateStart = start ? daysBetween(start, begun) : 0;
  return lateStart > 0 ? status(`延期开始${lateStart}天`, RED) : status('施工中');
}

const INDENT = 20;
const LETTER = 13;

/** Points of an interpolation, whose input has to rise: two at one place are a jump. */
function interpolation(points: readonly (readonly [offset: number, value: number])[]) {
  const inputRange: number[] = [];
  for (const [offset] of points) inputRange.push(Math.max(offset, (inputRange.at(-1) ?? -Infinity) + 0.1));
  return { inputRange, outputRange: points.map(([, value]) => value), extrapolate: 'clamp' as const };
}

/** A value that jumps at each of the given offsets, and has the new one there. */
export const stepped = (first: number, steps: readonly (readonly [offset: number, value: number])[]) =>
  interpolation(
    steps.flatMap(([offset, value], at) => [
      [offset - 0.2, at ? steps[at - 1][1] : first] as const,
      [offset - 0.1, value] as const,
    ]),
  );

/**
 * How a status text moves in the view while the table's offset grows, and when it lies on the filled part of its bar.
 * It comes in with the bar, stays at the left edge for as long as the filled part reaches behind all of it, goes on behind
 * the bar's end, and then stays at the edge again. A filled part that is too short has it at its end from the beginning.
 */
export function placeText(matter: ScheduleMatter, { text }: BarStatus, axis: TimeAxis, windowWidth: number) {
  const bar = barOf(matter, axis) as Bar;
  const room = INDENT + LETTER * text.length;
  const view = windowWidth - FIXED_WIDTH;
  const at = (column: number) => column * COLUMN_WIDTH;
  const cameIn = (home: number) =>
    [
      [home - view, 0],
      [home - view, view],
      [home, 0],
    ] as const;

  const start = at(bar.first);
  const begun = axis.find(matter.actualStartDate);
  // Nothing is filled yet: both colours are the same.
  if (begun === undefined) return { left: interpolation(cameIn(start)) };

  const fill = at(begun);
  const end = at(Math.max(begun, axis.find(matter.actualFinishDate) ?? axis.todayIndex) + 1);
  const behind = end - INDENT + 6;
  if (end - fill < room) return { left: interpolation(cameIn(behind)) };
  const leaves = end - room;
  // Before a late start there may be room enough on the planned part.
  const hasRoomBefore = fill - start >= room;
  const home = hasRoomBefore ? start : fill;
  return {
    left: interpolation([...cameIn(home), [leaves, 0], [leaves, behind - leaves], [behind, 0]]),
    filled: { from: hasRoomBefore ? fill - INDENT : home - view, to: leaves },
  };
}
