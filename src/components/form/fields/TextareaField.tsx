import { StyleSheet, type TextStyle, View } from 'react-native';
import { dangerColor, dividerColor, normalColor, noteColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { AppTextInput } from '../../controls/AppTextInput';
import { Text } from '../../text/Text';
import { FormRow, type FormRowProps } from '../FormRow';
import type { FieldComponentProps } from '../types';

interface TextareaFieldProps
  extends FieldComponentProps<string | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  numberOfLines?: number;
  /** The longest text, which is then counted in the box. */
  maxNum?: number;
  hasBorder?: boolean;
  editable?: boolean;
  selectTextOnFocus?: boolean;
  inputStyle?: TextStyle;
}

/** A text of several lines. */
export default function TextareaField({
  value,
  onChange,
  inline = false,
  placeholder,
  errors,
  numberOfLines = 3,
  maxNum,
  hasBorder,
  editable = true,
  selectTextOnFocus,
  inputStyle,
  ...row
}: TextareaFieldProps) {
  const text = String(value ?? '');
  const message = errors?.length ? errors.join(',') : undefined;
  const look = [styles.text, { minHeight: numberOfLines ? 20 * numberOfLines : 55 }, inputStyle];
  const hint = { text: message ?? placeholder, color: message ? dangerColor : placeholderTextColor };

  return (
    // The message takes the placeholder's place; what was typed would hide it there.
    <FormRow {...row} inline={inline} errors={text ? message : undefined}>
      <View style={[styles.box, hasBorder && styles.border]}>
        {editable ? (
          <AppTextInput
            multiline
            style={look}
            value={text}
            onChangeText={onChange}
            placeholder={hint.text}
            placeholderTextColor={hint.color}
            maxLength={maxNum}
            selectTextOnFocus={selectTextOnFocus}
            accessibilityLabel={row.label}
          />
        ) : (
          <Text style={[look, !text && { color: hint.color }]}>{text || hint.text}</Text>
        )}
        {maxNum ? (
          <Text style={styles.count}>
            {text.length}/{maxNum}
          </Text>
        ) : null}
      </View>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  border: { padding: spaces.s, borderWidth: 1, borderColor: dividerColor, borderRadius: 2 },
  text: { fontSize: 16, lineHeight: 20, color: normalColor, textAlignVertical: 'top' },
  count: { fontSize: fontSizes.small, color: noteColor, textAlign: 'right' },
});
