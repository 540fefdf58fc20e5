import { StyleSheet } from 'react-native';
import { AppTextInput, type AppTextInputProps } from '~/components/controls/AppTextInput';
import { Text } from '~/components/text/Text';
import { normalColor, placeholderTextColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';

export interface CellInputProps extends Omit<AppTextInputProps, 'value' | 'onChange' | 'onChangeText'> {
  value?: string | number | null;
  onChange?: (text: string) => void;
}

/** A text in the cell of a table; one that can't be edited shows as plain text. */
export function CellInput({ value, onChange, editable = true, placeholder, style, ...input }: CellInputProps) {
  const text = String(value ?? '');
  if (!editable) return <Text style={[styles.text, style, !text && styles.placeholder]}>{text || placeholder}</Text>;
  return (
    <AppTextInput
      {...input}
      value={text}
      onChangeText={onChange}
      placeholder={placeholder}
      style={[styles.text, styles.input, input.multiline && styles.lines, style]}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, color: normalColor },
  placeholder: { color: placeholderTextColor },
  // As high as a finger needs, without making the row higher.
  input: { minHeight: touchSize, marginVertical: -10, textAlignVertical: 'center' },
  lines: { paddingVertical: 12, lineHeight: 20 },
});
