import dayjs from 'dayjs';
import { getBeforeDayDate, getBeforeTwoDayDate } from './calendar';

export type DateValue = string | number | Date | null | undefined;

/** Formats a date; what is missing or no date stays as it is. */
export function formatDate(value: DateValue, pattern = 'YYYY-MM-DD') {
  const date = value ? dayjs(value) : undefined;
  return date?.isValid() ? date.format(pattern) : value;
}

/** 2026-05-10 */
export const getToday = () => dayjs().format('YYYY-MM-DD');

export const getWeekDay = (value: DateValue) => formatDate(value, 'dddd');

/** The time for today, a word for the two days before it, otherwise month and day. */
export function formatSpecialDate(value: DateValue) {
  switch (formatDate(value)) {
    case formatDate(new Date()):
      return formatDate(value, 'HH:mm');
    case formatDate(getBeforeDayDate()):
      return '昨天';
    case formatDate(getBeforeTwoDayDate()):
      return '前天';
    default:
      return formatDate(value, 'MM-DD');
  }
}
