import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dangerColor, grayTextColor, normalColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { ungrouped } from '~/utils/number';
import { AppTextInput } from '../../controls/AppTextInput';
import { Text } from '../../text/Text';
import { IsBound } from '../contexts';
import { FormRow, type FormRowProps } from '../FormRow';
import type { FieldComponentProps } from '../types';

/** Empty text when the input was cleared. */
type NumberValue = number | '';

export interface NumberInputFieldProps
  extends Omit<FieldComponentProps<NumberValue>, 'value'>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** The service also sends numbers as texts. */
  value?: number | string | null;
  unit?: string;
  /** Stands under the input. */
  note?: string | null;
}

/** A number. While the text is none, the form keeps the last one. */
export default function NumberInputField({
  value,
  onChange,
  placeholder,
  errors,
  unit,
  note,
  ...row
}: NumberInputFieldProps) {
  const isBound = useContext(IsBound) && Boolean(onChange && (row.form || value !== undefined));
  const input = useNumberText(value, onChange, isBound);
  const message = errors?.[0];
  return (
    // The message takes the placeholder's place; what was typed would hide it there.
    <FormRow
      {...row}
      isLabelCenter
      leftStyle={[styles.label, row.leftStyle]}
      errors={input.value ? message : undefined}
    >
      <View style={styles.control}>
        <View style={styles.line}>
          <AppTextInput
            {...input}
            style={styles.input}
            placeholder={message ?? placeholder}
            placeholderTextColor={message ? dangerColor : placeholderTextColor}
            keyboardType="numeric"
            accessibilityLabel={row.label}
          />
          {unit ? <Text style={styles.unit}>{unit}</Text> : null}
        </View>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
    </FormRow>
  );
}

const write = (value: NumberInputFieldProps['value']) => (Number.isNaN(value) ? '' : String(value ?? ''));

/** Nothing when the text is no number. */
function read(text: string): NumberValue | undefined {
  if (!text.trim()) return '';
  // As it is pasted from a message or a table.
  const number = Number(ungrouped(text));
  return Number.isFinite(number) ? number : undefined;
}

/** What is typed stays as it is until the input is left; other values that are set show at once. */
function useNumberText(
  value: NumberInputFieldProps['value'],
  onChange: NumberInputFieldProps['onChange'],
  isBound: boolean,
) {
  const [text, setText] = useState(() => write(value));
  const [last, setLast] = useState({ given: value, good: value });
  // A form may also have put back the value it had, as a cap does.
  if (!Object.is(value, last.given) || (isBound && !Object.is(value, last.good))) {
    setLast({ given: value, good: value });
    if (read(text) !== read(write(value))) setText(write(value));
  }
  return {
    value: text,
    onChangeText(typed: string) {
      setText(typed);
      const number = read(typed);
      if (number === undefined) return;
      setLast({ ...last, good: number });
      onChange?.(number);
    },
    onBlur() {
      if (read(text) === undefined) setText(write(last.good));
    },
  };
}

const styles = StyleSheet.create({
  label: { alignSelf: 'flex-start', minHeight: 24 },
  control: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  // As high as a finger needs, without making the row higher.
  input: {
    flex: 1,
    minHeight: touchSize,
    marginVertical: -10,
    fontSize: fontSizes.body,
    color: normalColor,
    textAlign: 'right',
  },
  unit: { marginLeft: spaces.xs, fontSize: fontSizes.body },
  note: { marginTop: spaces.xs, fontSize: fontSizes.small, color: grayTextColor, textAlign: 'right' },
});
