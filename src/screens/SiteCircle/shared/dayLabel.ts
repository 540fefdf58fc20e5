import dayjs from 'dayjs';

/** The heading of a day in the circle and among the notes. */
export function dayLabel(time: string | number | null | undefined, today = dayjs()) {
  const day = dayjs(time ?? '');
  if (!day.isValid()) return undefined;
  const daysAgo = today.startOf('day').diff(day.startOf('day'), 'day');
  if (daysAgo === 0) return '今天';
  if (daysAgo === 1) return '昨天';
  return day.format(daysAgo >= 7 && day.year() < today.year() ? 'YYYY年MM月DD日' : 'MM月DD日');
}

/** When something was said: without the time once the year is over. */
export function getDate(time: string | number | null | undefined, today = dayjs()) {
  const date = dayjs(time ?? '');
  if (!date.isValid()) return '';
  const isRecent = today.diff(date, 'day') < 7 || date.year() === today.year();
  return date.format(isRecent ? 'MM-DD HH:mm' : 'YYYY-MM-DD');
}
