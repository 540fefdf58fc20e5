import dayjs from 'dayjs';

/** How the ends of a range are picked: whole days, half days ("2024-05-10 下午") or times. */
export interface RangeUnit {
  hiddenHour?: boolean;
  unitType?: number;
}

/** Days from the first through the last, or hours between two times; nothing when the end comes first. */
export function getDuration(start: string, end: string, { hiddenHour, unitType }: RangeUnit): number | undefined {
  const [[startDay, startHalf], [endDay, endHalf]] = [start, end].map((text) => text.split(' '));
  const days = dayjs(endDay).diff(startDay, 'day');
  const length = hiddenHour
    ? days + 1
    : unitType === 1
      ? days + (endHalf === '下午' ? 1 : 0.5) - (startHalf === '下午' ? 0.5 : 0)
      : Math.round((dayjs(end).diff(start, 'minute') / 60) * 10) / 10;
  return length > 0 ? length : undefined;
}
