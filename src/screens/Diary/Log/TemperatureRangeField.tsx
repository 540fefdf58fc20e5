import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { spaces, touchSize } from '~/theme/sizes';

interface TemperatureRangeFieldProps
  extends FieldComponentProps<string | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children'> {}

/** The two ends of "3~12", also where they are written with ℃; nothing where there aren't two. */
export function readTemperatures(text?: string | null): string[] {
  const ends = text?.split('~') ?? [];
  return ends.length === 2 ? ends.map((end) => end.split('℃')[0]) : [];
}

/** The lowest and the highest temperature of a day. */
export default function TemperatureRangeField({ value, onChange, placeholder, ...row }: TemperatureRangeFieldProps) {
  // One end alone is no value yet.
  const [[low = '', high = ''], setEnds] = useState(() => readTemperatures(value));
  const change = (ends: string[]) => {
    setEnds(ends);
    onChange?.(ends.every(Boolean) ? ends.join('~') : null);
  };
  const input = (text: string, label: string, edit: (text: string) => void) => (
    <AppTextInput
      style={styles.input}
      value={text}
      onChangeText={edit}
      placeholder={placeholder}
      keyboardType="numbers-and-punctuation"
      maxLength={5}
      accessibilityLabel={label}
    />
  );
  return (
    <FieldRow {...row}>
      <Row style={styles.range}>
        {input(low, '最低温度', (text) => change([text, high]))}
        <Text>～</Text>
        {input(high, '最高温度', (text) => change([low, text]))}
        <Text>℃</Text>
      </Row>
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  range: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: spaces.xs, marginVertical: -10 },
  input: { width: 64, height: touchSize, textAlign: 'center' },
});
