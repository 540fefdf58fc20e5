import dayjs from 'dayjs';
import { useEffect, useMemo } from 'react';
import { dateLabels, getDayData, getHourData, getMinuteData, getMonthData, labelsDate } from '~/utils/calendar';
import type { DateValue } from '~/utils/date';
import { WheelColumns } from './WheelColumns';

export interface DateWheelProps {
  /** Whatever is none of the others shows the year alone. */
  type?: 'year' | 'month' | 'day' | 'halfDay' | 'time';
  /** A date, or 上午, 下午 or 18:30. */
  value?: DateValue;
  /** Told 2024-05 by months, 2024-05-10 by days and years, 下午 or 18:30 by the others. */
  onChange?: (text: string) => void;
  /** On iOS an empty wheel reports where it stands as soon as it shows. */
  hasDefault?: boolean;
  defaultValue?: DateValue;
  /** The years offered on iOS. */
  minYear?: number;
  maxYear?: number;
  /** The number by which Android's wheel knows a time of day. */
  unitType?: number;
  height?: number;
}

const halfDays = ['上午', '下午'].map((word) => ({ label: word, value: word }));
const hours = getHourData();
const minutes = getMinuteData();

/** The text at which a wheel stands; without a value that is the present. */
export function wheelText(type: DateWheelProps['type'], value: DateValue) {
  if (type === 'halfDay') return String(value || (dayjs().hour() < 12 ? '上午' : '下午'));
  if (type === 'time') return String(value || dayjs().format('HH:mm'));
  const date = dayjs(value || undefined);
  return (date.isValid() ? date : dayjs()).format(type === 'month' ? 'YYYY-MM' : 'YYYY-MM-DD');
}

/** The date wheel of iOS. */
export function DateColumns({
  type = 'day',
  value,
  onChange,
  hasDefault,
  defaultValue,
  minYear = 1990,
  maxYear = dayjs().year() + 1,
  height,
}: DateWheelProps) {
  const data = useMemo(() => {
    if (type === 'halfDay') return halfDays;
    if (type === 'time') return [hours, minutes];
    return type === 'month' ? getMonthData(minYear, maxYear) : getDayData(`${minYear}-01-01`, `${maxYear}-12-31`);
  }, [type, minYear, maxYear]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once in the wheel's life
  useEffect(() => {
    if (hasDefault && !value) onChange?.(wheelText(type, defaultValue));
  }, []);

  const text = wheelText(type, value);
  const isWord = type === 'halfDay' || type === 'time';
  return (
    <WheelColumns
      data={data}
      value={isWord ? text.split(':') : dateLabels(text)}
      onChange={(labels) => onChange?.(isWord ? labels.join(':') : labelsDate(labels))}
      cols={{ year: 1, month: 2, day: 3, halfDay: 1, time: 2 }[type] ?? 1}
      height={height}
    />
  );
}
