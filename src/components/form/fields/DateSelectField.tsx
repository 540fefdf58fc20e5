import { type DateValue, formatDate, getToday } from '~/utils/date';
import { type PickerDateOptions, pickerDate } from '../../pickers/picker';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

interface DateSelectFieldProps
  extends Omit<FieldComponentProps<string>, 'value'>,
    Pick<PickerDateOptions, 'minDate' | 'maxDate'>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  value?: DateValue;
}

/** A day from the wheel. */
export default function DateSelectField({ value, onChange, minDate, maxDate, ...row }: DateSelectFieldProps) {
  const day = formatDate(value) ? String(formatDate(value)) : undefined;
  const choose = async () => {
    const selectedValue = day ?? getToday();
    const picked = await pickerDate({ minDate, maxDate, selectedValue }).catch(() => undefined);
    if (picked) onChange?.(picked);
  };
  return <FieldRow hasArrow {...row} value={day} onPress={choose} />;
}
