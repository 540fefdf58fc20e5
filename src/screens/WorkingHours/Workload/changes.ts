import type { WorkloadDay, WorkloadModification } from '~/services/WorkingHours/workload';
import { decimal } from '~/utils/amounts';

/** New hours of a day, both kinds of them. */
export interface DayChange {
  date: string;
  normalWorkload: number;
  overtimeWorkload: number;
}

/** By their dates, 2024-05-10, in the order in which they were first made. */
export type Changes = Readonly<Record<string, DayChange>>;

export type HourKind = 'normalWorkload' | 'overtimeWorkload';

/** Sets one kind of a day's hours; the other stays as it was, changed or recorded, else 0. */
export function withChange(changes: Changes, date: string, kind: HourKind, value: number, recorded?: WorkloadDay) {
  const before = changes[date] ?? {
    date,
    normalWorkload: Number(recorded?.normalWorkload ?? 0),
    overtimeWorkload: Number(recorded?.overtimeWorkload ?? 0),
  };
  return before[kind] === value && (changes[date] ?? recorded)
    ? changes
    : { ...changes, [date]: { ...before, [kind]: value } };
}

/** With at most two decimals. */
export const totalOf = (day: Pick<WorkloadDay, HourKind>) =>
  decimal(day.normalWorkload).plus(decimal(day.overtimeWorkload)).round(2).toNumber();

export const toUpdateList = (
  changes: Changes,
  writeDate = (date: string) => date,
): WorkloadModification['updateList'] =>
  Object.values(changes).map(({ date, normalWorkload, overtimeWorkload }) => ({
    date: writeDate(date),
    normalWorkload: String(normalWorkload),
    overtimeWorkload: String(overtimeWorkload),
  }));
