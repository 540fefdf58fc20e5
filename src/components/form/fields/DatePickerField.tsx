import dayjs, { type Dayjs } from 'dayjs';
import { useCallback, useEffect, useRef } from 'react';
import type { BottomOverlayRef } from '../../dialogs/BottomOverlayTrigger';
import { useFollowing } from '../../hooks/useFollowing';
import { DateTimePickerModal, type DateTimePickerModalProps } from '../../pickers/DateTimePickerModal';
import type { CalendarDay } from '../../pickers/ScrollingMonths';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

type Bound = string | number | Date | Dayjs;

export interface DatePickerFieldProps
  extends FieldComponentProps<string>,
    Pick<DateTimePickerModalProps, 'hiddenHour' | 'unitType' | 'checkDisabled'>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  /** The first and the last day that can be picked, unless `checkDisabled` decides. */
  minDate?: Bound;
  maxDate?: Bound;
  /** What the field starts with, whatever its value. */
  defaultValue?: string;
  /** Told of every pick, before `onChange`. */
  confirm?: (text: string) => void;
  /** Without a value from outside, the row stays empty. */
  clear?: boolean;
}

/** A day from the calendar, with a time or half day unless only the day is asked for. */
export default function DatePickerField(props: DatePickerFieldProps) {
  const {
    value,
    onChange,
    hiddenHour,
    unitType,
    minDate,
    maxDate,
    checkDisabled,
    defaultValue,
    confirm,
    clear,
    ...row
  } = props;
  const [text, setText] = useFollowing(value);
  const sheet = useRef<BottomOverlayRef>(null);

  // Told also when it was there before: screens work out other values from it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the field only starts with it
  useEffect(() => {
    const start = defaultValue || value;
    if (!start) return;
    setText(start);
    onChange?.(start);
  }, []);

  const isOutside = useCallback(
    ({ dateString }: CalendarDay) =>
      (minDate && dayjs(minDate).isAfter(dateString)) || (maxDate && dayjs(maxDate).isBefore(dateString)) || false,
    [minDate, maxDate],
  );
  const select = (picked: string) => {
    sheet.current?.handleBgPress();
    setText(picked);
    confirm?.(picked);
    onChange?.(picked);
  };

  return (
    <DateTimePickerModal
      warpRef={sheet}
      defaultValue={text}
      hiddenHour={hiddenHour}
      unitType={unitType}
      checkDisabled={checkDisabled ?? isOutside}
      onSelect={select}
    >
      <FieldRow hasArrow {...row} value={'value' in props ? value : clear ? undefined : text} />
    </DateTimePickerModal>
  );
}
