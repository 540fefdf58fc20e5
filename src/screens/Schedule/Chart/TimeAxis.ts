import dayjs, { type Dayjs } from 'dayjs';
import { dayOf, daysBetween } from '~/screens/Schedule/shared/days';
import type { ScheduleDate } from '~/services/Schedule/schedule';

/** 1 has a column for each day, 2 three for each month: to the 10th, to the 20th, and the rest. */
export type Scale = 1 | 2;

export const FIXED_WIDTH = 130;
export const COLUMN_WIDTH = 40;
export const ROW_HEIGHT = 50;

const monthOf = (day: Dayjs) => day.year() * 12 + day.month();
const periodOf = (day: Dayjs) => Math.min(2, Math.floor((day.date() - 1) / 10));

/** How many columns lie from the reference, the first column's first day, to a date. */
export function getIndex(date: Dayjs, scale: Scale, reference: Dayjs) {
  return scale === 1
    ? daysBetween(reference, date.startOf('day'))
    : 3 * (monthOf(date) - monthOf(reference)) + periodOf(date);
}

/** The columns of a chart. Everything drawn on it is placed by this one count from the first column's midnight. */
export class TimeAxis {
  readonly origin: Dayjs;
  readonly count: number;
  readonly todayIndex: number;

  constructor(
    readonly scale: Scale,
    start: Dayjs,
    finish: Dayjs,
    /** So many columns there are at least: fewer would be widened to fill the screen. */
    atLeast = 0,
    readonly today = dayjs().startOf('day'),
  ) {
    this.origin = start.startOf(scale === 1 ? 'day' : 'month');
    this.count = Math.max(getIndex(finish, scale, this.origin) + 1, atLeast);
    this.todayIndex = this.indexOf(today);
  }

  indexOf(date: Dayjs) {
    return getIndex(date, this.scale, this.origin);
  }

  /** The same for a date as the service sends it. */
  find(date: ScheduleDate | undefined) {
    const day = dayOf(date);
    return day && this.indexOf(day);
  }

  /** The first day of a column. */
  dateAt(index: number) {
    if (this.scale === 1) return this.origin.add(index, 'day');
    return this.origin.add(Math.floor(index / 3), 'month').date(1 + 10 * (((index % 3) + 3) % 3));
  }

  /** The months from left to right, each with the column in which it begins. */
  get months() {
    const months: { label: string; from: number }[] = [];
    for (let month = this.origin; ; month = month.add(1, 'month').startOf('month')) {
      const from = this.indexOf(month);
      if (from >= this.count) return months;
      months.push({ label: month.format('YYYY年MM月'), from });
    }
  }
}
