import dayjs from 'dayjs';

/** A day's heading, as its large and its small part. */
export function dayHeading(day: string, today = dayjs()): [large: string, small?: string] {
  const date = dayjs(day);
  const daysAgo = today.startOf('day').diff(date.startOf('day'), 'day');
  if (daysAgo === 0) return ['今天'];
  if (daysAgo === 1) return ['昨天'];
  return [date.format('DD'), date.format(daysAgo >= 7 && date.year() < today.year() ? '/MM/YY年' : '/MM月')];
}
