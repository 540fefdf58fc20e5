/*
 * Narrows a plan's nodes to the matters that pass one filter and works out the stretch of days a
 * chart needs for them. Days are compared strictly, so a matter due today is not late. The stretch
 * is measured after filtering and follows the matters that are left.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { dayOf } from '~/screens/Schedule/shared/days';
import type { ScheduleMatter, ScheduleNode } from '~/services/Schedule/schedule';

export const scheduleFilterOptions = [
  { value: '', label: '查看全部' },
  { value: '1', label: '只看延期' },
  { value: '2', label: '超时未动工' },
  { value: '3', label: '正在进行' },
];

export interface ShownNode extends ScheduleNode {
  /**
   * The node's id, or its shown place if it has none, which can change with the filter.
   */
  key: string;
  /** Its place among the nodes that are shown. */
  index: number;
  totalLength: number;
  data: readonly ScheduleMatter[];
}

const filters: Record<string, (matter: ScheduleMatter, today: Dayjs) => boolean> = {
  '1': ({ actualStartDate, actualFinishDate, finishDate }, today) => {
    const end = dayOf(actualFinishDate) ?? today;
    return Boolean(actualStartDate && dayOf(finishDate)?.isBefore(end));
  },
  '2': ({ actualStartDate, startDate }, today) => !actualStartDate && Boolean(dayOf(startDate)?.isBefore(today)),
  '3': ({ actualStartDate, actualFinishDate }) => Boolean(actualStartDate && !actualFinishDate),
};

/** The matters that a filter lets pass, under their nodes, and the days that a chart of them covers. */
export function filterScheduleNodes(
  nodes: readonly ScheduleNode[] | null | undefined,
  filterValue: string,
  today = dayjs().startOf('day'),
) {
  // '' and unknown values have no entry and let everything through; `hasOwn` keeps inherited names
  // such as 'toString' from being taken for filters.
  const passes = Object.hasOwn(filters, filterValue) ? filters[filterValue] : undefined;
  const remaining = (nodes ?? [])
    .map((node) => ({ node, data: (node.mattersBOS ?? []).filter((matter) => !passes || passes(matter, today)) }))
    .filter(({ data }) => !passes || data.length);
  const list: ShownNode[] = remaining.map(({ node, data }, index) => ({
    ...node,
    key: `${node.id ?? index}`,
    index,
    totalLength: remaining.length,
    data,
  }));

  // Both ends begin at today, so it is covered even without matters: the range then runs from
  // yesterday to tomorrow.
  let [start, finish] = [today, today];
  for (const matter of list.flatMap(({ data }) => data)) {
    for (const date of [matter.startDate, matter.finishDate, matter.actualStartDate, matter.actualFinishDate]) {
      const day = dayOf(date);
      if (day?.isBefore(start)) start = day;
      if (day?.isAfter(finish)) finish = day;
    }
  }
  return { list, start: start.subtract(1, 'day'), finish: finish.add(1, 'day') };
}
