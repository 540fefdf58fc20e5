import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';
import { dangerColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { useFollowing } from '../../hooks/useFollowing';
import { pickerDate } from '../../pickers/picker';
import { Text } from '../../text/Text';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

interface FormDateFieldProps
  extends FieldComponentProps<string | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {}

/** A day from the wheel, which only the value opens; the rest of the row stays free for a hint. */
export default function FormDateField({ value, onChange, placeholder, errors, ...row }: FormDateFieldProps) {
  const [selectLabel, setSelectLabel] = useFollowing(value);
  const { width } = useWindowDimensions();
  const message = errors?.length ? errors.join(',') : undefined;
  const choose = async () => {
    const selectedValue = selectLabel || getToday();
    const picked = await pickerDate({ selectedValue }).catch(() => undefined);
    if (!picked) return;
    setSelectLabel(picked);
    onChange?.(picked);
  };
  return (
    // The message takes the placeholder's place.
    <FieldRow hasArrow {...row} errors={selectLabel ? errors : undefined}>
      <TouchableOpacity
        style={[styles.value, { width: width / 2 }]}
        onPress={choose}
        accessibilityRole="button"
        accessibilityLabel={row.label}
      >
        <Text style={[styles.text, !selectLabel && styles.placeholder, !selectLabel && message && styles.missing]}>
          {selectLabel || message || placeholder}
        </Text>
      </TouchableOpacity>
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  value: { flexShrink: 1, minHeight: touchSize, marginVertical: -10, justifyContent: 'center' },
  text: { fontSize: fontSizes.title, textAlign: 'right' },
  missing: { color: dangerColor },
  placeholder: { fontSize: 16, color: placeholderTextColor },
});
