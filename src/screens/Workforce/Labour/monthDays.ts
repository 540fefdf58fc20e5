import dayjs from 'dayjs';
import type { MonthAttendanceRow } from '~/services/Workforce/labour';
import { fixNumber } from '~/utils/calendar';

/** "01" and on, up to the last day of the month, 2024-05. */
export const daysOfMonth = (month: string) =>
  Array.from({ length: dayjs(`${month}-01`).daysInMonth() }, (_, i) => fixNumber(i + 1));

const known = new WeakMap<MonthAttendanceRow, Map<string, unknown>>();

/** The work of a day, "01" to "31", as the service sent it. */
export function workloadOn(row: MonthAttendanceRow, day: string) {
  let days = known.get(row);
  if (!days) {
    days = new Map();
    for (const { attendanceDate, workload } of row.list ?? []) {
      const date = String(attendanceDate ?? '').slice(6, 8);
      if (!days.has(date)) days.set(date, workload);
    }
    known.set(row, days);
  }
  return (days.get(day) as number | string | null | undefined) || 0;
}
