/*
 * Renders a labelled input that filters what is typed before its parent hears of it. The accepted
 * text lives in the row's own state, and a text that passes goes both there and, with the unit
 * added, to onChange.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FieldRow } from '~/components/form/FieldRow';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { touchSize } from '~/theme/sizes';
import { regExp } from '~/utils/amounts';

interface NumericInputRowProps {
  label: string;
  required?: boolean;
  placeholder?: string;
  /** What it starts with. */
  value?: string | null;
  unit?: string;
  onChange: (text: string) => void;
}

/** Takes a number; anything else leaves what was accepted last. */
export function NumericInputRow({ label, required, placeholder, value, unit, onChange }: NumericInputRowProps) {
  const { width } = useWindowDimensions();
  // The value is read as the row mounts; a later change of it doesn't alter the text.
  const [text, setText] = useState(value ?? '');
  const edit = (next: string) => {
    // An empty text skips the pattern, or the field could never be cleared. A refused one leaves
    // the state alone, so the controlled input keeps the text accepted before it.
    if (next && !regExp.Reg_Number.test(next)) return;
    setText(next);
    // With the unit 'km', typing 12 reports '12km' while the field itself holds '12'.
    onChange(next + (unit ?? ''));
  };
  return (
    <FieldRow inline label={label} required={required}>
      <Row style={styles.control}>
        <AppTextInput
          contextMenuHidden
          keyboardType="numeric"
          style={[styles.input, { width: width / 2 }]}
          placeholder={placeholder}
          placeholderTextColor="#B8B8B8"
          value={text}
          onChangeText={edit}
          accessibilityLabel={label}
        />
        {unit ? <Text> {unit}</Text> : null}
      </Row>
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  control: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  input: { minHeight: touchSize, marginVertical: -10, fontSize: 16, textAlign: 'right' },
});
