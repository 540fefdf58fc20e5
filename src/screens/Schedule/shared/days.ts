import dayjs, { type Dayjs } from 'dayjs';
import type { ScheduleDate } from '~/services/Schedule/schedule';

/** The local midnight of a date; nothing for a missing one. Of a text, dayjs reads the day as a local one. */
export function dayOf(date: ScheduleDate | undefined): Dayjs | undefined {
  if (!date) return undefined;
  const day = dayjs(typeof date === 'string' && /^\d{10,}$/.test(date) ? Number(date) : date);
  return day.isValid() ? day.startOf('day') : undefined;
}

/** As date sheets and cells write it; an empty text for a missing one. */
export const dayText = (date: ScheduleDate | undefined, pattern = 'YYYY-MM-DD') => dayOf(date)?.format(pattern) ?? '';

/** As the plan table keeps it. */
export const dayTime = (date: ScheduleDate | undefined) => dayOf(date)?.valueOf() ?? null;

/** How many days lie from one to the other, as by the calendar. */
export const daysBetween = (from: Dayjs, to: Dayjs) => to.diff(from, 'day');

interface Span {
  startDate?: ScheduleDate;
  finishDate?: ScheduleDate;
}

/** Both the first and the last day count. */
export function durationOf({ startDate, finishDate }: Span) {
  const start = dayOf(startDate);
  const finish = dayOf(finishDate);
  return start && finish ? daysBetween(start, finish) + 1 : null;
}

export const isReversed = ({ startDate, finishDate }: Span) => (durationOf({ startDate, finishDate }) ?? 1) < 1;

/** What keeps a line of the plan from getting these days; a matter lies within its node. */
export function faultOfDays(days: Span, node?: Span) {
  if (isReversed(days)) return '结束时间早于开始时间';
  const side = node && outside(days, node);
  return side && { start: '开始时间早于节点开始时间', finish: '结束时间晚于节点结束时间' }[side];
}

/** Which end of a span lies outside another one; a missing day limits nothing. */
export function outside({ startDate, finishDate }: Span, around: Span): 'start' | 'finish' | undefined {
  if (isReversed({ startDate: around.startDate, finishDate: startDate })) return 'start';
  if (isReversed({ startDate: finishDate, finishDate: around.finishDate })) return 'finish';
  return undefined;
}
