import dayjs from 'dayjs';
import { pickerTime } from '../../pickers/picker';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

interface TimeSelectFieldProps
  extends FieldComponentProps<string | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {}

/** A time of day from the wheel. */
export default function TimeSelectField({ value, onChange, ...row }: TimeSelectFieldProps) {
  const choose = async () => {
    const selectedValue = value || dayjs().format('HH:mm');
    const picked = await pickerTime({ pickerTitleText: '请选择时间', selectedValue }).catch(() => undefined);
    if (picked) onChange?.(picked);
  };
  return <FieldRow hasArrow {...row} value={value || undefined} onPress={choose} />;
}
