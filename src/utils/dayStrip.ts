import dayjs from 'dayjs';
import { getToday } from './date';

export interface DayEntry {
  /** 2024-05-10 */
  dateString: string;
  weekDay: string;
  status: number;
  date: Date;
}

/** The 30 days around a day, none after today, and the months they lie in with their first place among them. */
export function getDayWindow(anchor?: string, presentDay = getToday()) {
  const today = dayjs(presentDay);
  const wished = anchor ? dayjs(anchor).add(15, 'day') : today;
  const last = wished.isBefore(today) ? wished : today;
  const days = Array.from({ length: 30 }, (_, i): DayEntry => {
    const day = last.subtract(29 - i, 'day');
    return {
      dateString: day.format('YYYY-MM-DD'),
      weekDay: day.isSame(today, 'day') ? '今天' : day.format('ddd'),
      status: -1,
      date: day.toDate(),
    };
  });
  const months = days
    .map(({ dateString, date }, index) => ({ dateString, index, label: dayjs(date).format('MMM') }))
    .filter(({ label }, i, all) => label !== all[i - 1]?.label);
  return { days, months };
}

/** The months before, of and after some days, 2024-05, that have begun and are not loaded. */
export function getMonthsToLoad(dates: readonly string[], loaded: ReadonlySet<string>) {
  const months = dates
    .flatMap((date) => [-1, 0, 1].map((shift) => dayjs(date).add(shift, 'month')))
    .filter((date) => date.isValid() && !date.isAfter(dayjs()))
    .map((date) => date.format('YYYY-MM'));
  return [...new Set(months)].filter((month) => !loaded.has(month));
}
