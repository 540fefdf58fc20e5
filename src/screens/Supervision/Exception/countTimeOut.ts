import dayjs from 'dayjs';

/** The whole calendar days from today to a date, below 0 for a past one; nothing for what is no date. */
export function countTimeOut(date: string | number | null | undefined) {
  const day = date ? dayjs(date).startOf('day') : undefined;
  return day?.isValid() ? day.diff(dayjs().startOf('day'), 'day') : undefined;
}
