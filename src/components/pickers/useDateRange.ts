import dayjs from 'dayjs';
import { useState } from 'react';
import { fixNumber } from '~/utils/calendar';
import type { DateValue } from '~/utils/date';
import { getToday } from '~/utils/date';

export type DateRangeType = 'year' | 'month' | 'day';

export interface DateRangeOptions {
  type?: DateRangeType;
  /** Read once: 2024-05-10, 2024-05 or 2024. */
  startDate?: string | null;
  endDate?: string | null;
  /** Its year is the first one offered. */
  earliestDate?: DateValue;
}

/** Year, month and day as they are written; any of them may be missing. */
type Parts = readonly string[];

const length = { year: 1, month: 2, day: 3 };

const read = (text?: string | null): Parts =>
  text ? text.split('-').map((part) => (part ? fixNumber(Number.parseInt(part, 10)) : '')) : [];

/** Missing parts are taken from another date; the day stays within its month. */
function fillDate(parts: Parts, other: Parts): Parts {
  const [year, month, day] = [0, 1, 2].map((i) => parts[i] || other[i] || '');
  const lastDay = dayjs(`${year}-${month}-01`).daysInMonth();
  return [year, month, year && month && Number(day) > lastDay ? String(lastDay) : day];
}

export type DateRange = ReturnType<typeof useDateRange>;

/** A start and an end date that share one wheel: the active one follows it. */
export function useDateRange({ type = 'month', startDate, endDate }: DateRangeOptions) {
  const [dates, setDates] = useState<readonly [Parts, Parts]>(() => [read(startDate), read(endDate)]);
  const [active, setActive] = useState<0 | 1>(0);

  const change = (index: 0 | 1, next: (parts: Parts) => Parts) =>
    setDates(([start, end]) => (index ? [start, next(end)] : [next(start), end]));
  const standsAt = fillDate(dates[active], read(getToday()));
  const shown = dates.map((parts) => Array.from({ length: length[type] }, (_, i) => parts[i] ?? ''));

  return {
    active,
    /** What the two dates are written as; empty without any part. */
    texts: shown.map((parts) => (parts.some(Boolean) ? parts.join('-') : '')),
    isComplete: shown.map((parts) => parts.every(Boolean)),
    /** Where the wheel stands: at the active date, which today completes. */
    standsAt: standsAt.join('-'),
    turn: (text: string) => change(active, (parts) => fillDate(read(text), parts)),
    /** Makes a date the active one; what it lacks it takes from where the wheel stands. */
    activate: (index: 0 | 1) => {
      change(index, (parts) => fillDate(parts, standsAt));
      setActive(index);
    },
    set: (index: 0 | 1, text?: string | null) => change(index, (parts) => fillDate(read(text), parts)),
    clear: (index: 0 | 1) => change(index, () => []),
    clearAll: () => {
      setDates([[], []]);
      setActive(0);
    },
  };
}
