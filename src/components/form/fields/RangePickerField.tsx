import equal from 'fast-deep-equal';
import { useState } from 'react';
import { Toast } from '~/utils/feedback';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';
import DatePickerField from './DatePickerField';
import { getDuration, type RangeUnit } from './duration';

interface TimeRange {
  startTime?: string;
  endTime?: string;
  /** Days, or hours where times are picked. */
  duration?: number;
}

interface RangePickerFieldProps
  extends FieldComponentProps<TimeRange | undefined>,
    RangeUnit,
    Pick<FieldRowProps, 'noBorder' | 'isSpace' | 'placeholder'> {
  label1?: string;
  label2?: string;
  /** Whether the length of the range is shown. */
  isCalculate?: boolean;
  totalTitle?: string;
}

/** From when until when. The form has a value once both ends are there. */
export default function RangePickerField({
  value,
  onChange,
  errors,
  label1 = '开始时间',
  label2 = '结束时间',
  isCalculate,
  totalTitle = '时长',
  ...rest
}: RangePickerFieldProps) {
  const { required, noBorder, isSpace, placeholder, hiddenHour, unitType } = rest;
  const row = { required, noBorder, isSpace, placeholder, hiddenHour, unitType };

  const [range, setRange] = useState(value);
  const [reported, setReported] = useState(value);
  if (!equal(value, reported)) {
    setReported(value);
    setRange(value);
  }
  const { startTime, endTime, duration } = range ?? {};

  const change = (start?: string, end?: string) => {
    // Each end reports what it starts with: a saved range stays as it was saved.
    if (start === startTime && end === endTime && duration != null) return;
    const length = start && end ? getDuration(start, end, rest) : undefined;
    const whole = length === undefined ? undefined : { startTime: start, endTime: end, duration: length };
    // A start after the end leaves the end to be picked again.
    setRange(whole ?? { startTime: start, endTime: start ? undefined : end });
    setReported(whole);
    onChange?.(whole);
  };
  const changeEnd = (end: string) => {
    if (end !== endTime && startTime && getDuration(startTime, end, rest) === undefined)
      Toast.show(`${label2}须晚于${label1}`);
    else change(startTime, end);
  };

  return (
    <>
      <DatePickerField
        {...row}
        label={label1}
        value={startTime}
        onChange={(start: string) => change(start, endTime)}
        errors={startTime ? undefined : errors}
      />
      <DatePickerField
        {...row}
        label={label2}
        value={endTime}
        onChange={changeEnd}
        minDate={startTime?.split(' ')[0]}
        errors={endTime ? undefined : errors}
      />
      {isCalculate ? (
        <FieldRow
          label={totalTitle}
          noBorder={noBorder}
          isSpace={isSpace}
          placeholder=""
          value={duration && `${duration} ${hiddenHour || unitType === 1 ? '天' : '小时'}`}
        />
      ) : null}
    </>
  );
}
