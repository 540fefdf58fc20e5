import dayjs from 'dayjs';
import type { WorkloadReportDetail } from '~/services/WorkingHours/workload';
import { formatDate } from '~/utils/date';

export interface ReportRow {
  /** 2024-05-10: of two years both days are to be seen. */
  date: string;
  /** 05-10 */
  day: string;
  /** One for each worker, in their order. */
  cells: readonly (string | number | undefined)[];
}

/** A row for each day, a column for each worker: two of them can have one name. */
export function reportTable({ workerVOS }: WorkloadReportDetail) {
  const workers = (workerVOS ?? []).map(({ name, dateVOS }) => ({
    name: name ?? '-',
    cells: new Map(
      (dateVOS ?? []).map(({ date, workload }) => [String(formatDate(date) ?? '-'), workload ?? undefined]),
    ),
  }));
  const days = new Set(workers.flatMap(({ cells }) => [...cells.keys()]));
  return {
    names: workers.map(({ name }) => name),
    rows: [...days].map(
      (date): ReportRow => ({ date, day: date.slice(5) || date, cells: workers.map(({ cells }) => cells.get(date)) }),
    ),
  };
}

/** Why a report can't end on that day. */
export function faultOfReportEnd(end: string, start: string, latest: string) {
  if (!dayjs(end).isAfter(start, 'day')) return '结束时间不能小于或等于开始时间';
  if (dayjs(end).isAfter(latest, 'day')) return `结束时间不能大于${latest}`;
}
