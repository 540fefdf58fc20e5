import { useRoute } from '@react-navigation/native';
import DatePickerField, { type DatePickerFieldProps } from './DatePickerField';

/** When a forgotten clock-in should have been: it starts at the time for which the screen was opened. */
export default function MakeUpDatePickerField(field: DatePickerFieldProps) {
  const { dateText } = (useRoute().params ?? {}) as { dateText?: string };
  return <DatePickerField {...field} defaultValue={dateText} />;
}
