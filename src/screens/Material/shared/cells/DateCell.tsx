import dayjs from 'dayjs';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { pickerDate } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { placeholderTextColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { type DateValue, formatDate } from '~/utils/date';

interface DateCellProps {
  value?: DateValue;
  onChange?: (day: string) => void;
  editable?: boolean;
  placeholder?: string;
  format?: string;
  label?: string;
}

/** A day in a table, chosen from the wheel. */
export function DateCell({
  value,
  onChange,
  editable = true,
  placeholder = '请选择',
  format = 'YYYY/MM/DD',
  label,
}: DateCellProps) {
  const text = value ? String(formatDate(value, format)) : '';
  const choose = async () => {
    const selectedValue = dayjs(value || undefined).format('YYYY-MM-DD');
    const picked = await pickerDate({ selectedValue }).catch(() => undefined);
    if (picked) onChange?.(picked);
  };
  return (
    <TouchableOpacity
      style={styles.cell}
      onPress={choose}
      disabled={!editable}
      accessibilityRole="button"
      accessibilityLabel={`${label ?? ''}${text || placeholder}`}
    >
      <Text style={[styles.text, !text && styles.placeholder]}>{text || placeholder}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  cell: { minHeight: touchSize, marginVertical: -10, justifyContent: 'center' },
  text: { fontSize: 14 },
  placeholder: { color: placeholderTextColor },
});
