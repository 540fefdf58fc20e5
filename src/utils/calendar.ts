import dayjs, { type Dayjs } from 'dayjs';

/** Dates and column data for wheel pickers, calendars and clock-in. */

type DateInput = string | number | Date | Dayjs;

export interface PickerOption {
  label: string;
  value: string;
  children?: PickerOption[];
}

const option = (label: string, children?: PickerOption[]): PickerOption => ({ label, value: label, children });

const range = (min: number, max: number, step = 1) =>
  Array.from({ length: Math.floor((max - min) / step) + 1 }, (_, i) => min + i * step);

export function getFormatDate(date: DateInput, pattern: string) {
  const day = dayjs(date);
  const letters: Record<string, string> = { yyyy: 'YYYY', MM: 'MM', dd: 'DD', hh: 'HH', mm: 'mm' };
  return pattern.replace(/yyyy|MM|dd|hh|mm/g, (part) => day.format(letters[part]));
}

export const getWeekDay = (date: DateInput) => dayjs(date).format('dddd');
export const getBeforeDayDate = () => dayjs().subtract(1, 'day').toDate();
export const getBeforeTwoDayDate = () => dayjs().subtract(2, 'day').toDate();
export const addDate = (date: DateInput, days: number) => dayjs(date).add(days, 'day').format('YYYY-MM-DD');

/** Accepts its own answer again: 2026年01月. */
export function addMonth(date: DateInput, months: number) {
  const month = typeof date === 'string' ? date.replace(/^(\d{4})年(\d{2})月$/, '$1-$2-01') : date;
  return dayjs(month).add(months, 'month').format('YYYY年MM月');
}

export const fixNumber = (n: number) => String(n).padStart(2, '0');

/** February counts 29 days: the column knows no year. */
export const getDaysWithMonth = (month: number) => range(1, month === 2 ? 29 : dayjs(new Date(2024, month, 0)).date());

export const formatYear = (year: number | string) => `${Number(year)}年`;
export const formatMonth = (month: number | string) => `${Number(month)}月`;
export const formatDay = (day: number | string) => `${Number(day)}日`;
export const yearValue = (label: string) => String(Number.parseInt(label, 10));
export const monthValue = (label: string) => fixNumber(Number.parseInt(label, 10));
export const dayValue = monthValue;

/** 2026-01-31, or its beginning, as the labels of its columns, and back. */
export const dateLabels = (date: string) =>
  date
    .split(/[ T]/)[0]
    .split('-')
    .map((part, i) => [formatYear, formatMonth, formatDay][i](part));
export const labelsDate = (labels: string[]) =>
  labels
    .filter(Boolean)
    .map((label, i) => [yearValue, monthValue, dayValue][i](label))
    .join('-');

const allDays = range(1, 31).map((day) => option(formatDay(day)));

/** Cascading year, month and day columns for every day from `start` to `end`. */
export function getDayData(start?: DateInput, end?: DateInput): PickerOption[] {
  const first = dayjs(start || '2010-01-01');
  const last = dayjs(end || dayjs().add(10, 'year').endOf('year'));
  return range(first.year(), last.year()).map((year) => {
    const fromMonth = year === first.year() ? first.month() : 0;
    const toMonth = year === last.year() ? last.month() : 11;
    return option(
      formatYear(year),
      range(fromMonth, toMonth).map((month) => {
        const inMonth = (day: Dayjs) => day.year() === year && day.month() === month;
        const fromDay = inMonth(first) ? first.date() : 1;
        const toDay = inMonth(last) ? last.date() : new Date(year, month + 1, 0).getDate();
        return option(formatMonth(month + 1), allDays.slice(fromDay - 1, toDay));
      }),
    );
  });
}

export const getMonthData = (minYear: number, maxYear: number): PickerOption[] =>
  range(minYear, maxYear).map((year) =>
    option(
      formatYear(year),
      range(1, 12).map((month) => option(formatMonth(month))),
    ),
  );

export const getHourData = () => range(0, 23).map((hour) => option(fixNumber(hour)));
export const getMinuteData = () => range(0, 59).map((minute) => option(fixNumber(minute)));
export const getTimeTextData = () => [
  range(0, 23).map((hour) => option(`${fixNumber(hour)}时`)),
  range(0, 59).map((minute) => option(`${fixNumber(minute)}分`)),
];
export const getWorkHourData = (min: number, max: number, step = 0.5) =>
  range(min, max, step).map((hours) => option(`${hours}小时`));
export const getWorkData = (min: number, max: number, step = 0.5) =>
  range(min, max, step).map((days) => option(`${days}工`));

/** The service writes times as "2026-01-31 08:30:00", which not every phone's Date can read. */
export const getTimestamp = (time: DateInput) => dayjs(time).valueOf();
