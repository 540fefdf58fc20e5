import dayjs from 'dayjs';
import { getItem, SCHEDULE_DETAIL_SCROLL_LEFT, SCHEDULE_DETAIL_TYPE, setItem } from '~/utils/storage';
import { COLUMN_WIDTH, type Scale, type TimeAxis } from './TimeAxis';

type Places = Record<string, string>;

/**
 * Where a project's chart stands sideways: the day at its left edge. An offset would mean another day as soon as the
 * chart begins earlier or has other columns.
 */
export class ChartPlace {
  private day?: string;
  /** What of the leftmost column is out of sight, and on which scale. */
  private rest = { scale: 1 as Scale, points: 0 };
  private timer?: ReturnType<typeof setTimeout>;
  /** The columns that the person can move. */
  private settled?: TimeAxis;

  private constructor(
    private readonly projectId: string,
    readonly scale: Scale,
    day?: string,
  ) {
    this.day = day;
  }

  /** As the person has left the project's chart. */
  static async recall(projectId: string) {
    const [places, scale] = await Promise.all([
      getItem<Places>(SCHEDULE_DETAIL_SCROLL_LEFT),
      getItem<Scale>(SCHEDULE_DETAIL_TYPE),
    ]);
    return new ChartPlace(projectId, scale === 2 ? 2 : 1, places?.[projectId]);
  }

  static keepScale = (scale: Scale) => setItem(SCHEDULE_DETAIL_TYPE, scale);

  /** At first today is the third column in view. */
  offsetOn(axis: TimeAxis) {
    if (!this.day) return (axis.todayIndex - 2) * COLUMN_WIDTH;
    return axis.indexOf(dayjs(this.day)) * COLUMN_WIDTH + (this.rest.scale === axis.scale ? this.rest.points : 0);
  }

  /** Until its columns have come to rest, a chart moves by itself, and perhaps not as far as its day. */
  settle(axis: TimeAxis) {
    this.settled = axis;
  }

  follow(offset: number, axis: TimeAxis) {
    if (axis !== this.settled) return;
    const index = Math.floor(offset / COLUMN_WIDTH);
    this.day = axis.dateAt(index).format('YYYY-MM-DD');
    this.rest = { scale: axis.scale, points: offset - index * COLUMN_WIDTH };
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void this.keep(), 300);
  }

  private async keep() {
    const places = await getItem<Places>(SCHEDULE_DETAIL_SCROLL_LEFT);
    const known = typeof places === 'object' ? places : undefined;
    if (this.day) setItem(SCHEDULE_DETAIL_SCROLL_LEFT, { ...known, [this.projectId]: this.day });
  }
}
