import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { AppTextInput } from '../../controls/AppTextInput';
import { FieldRow } from '../FieldRow';
import type { FieldComponentProps } from '../types';
import { ChoiceTags } from './ChoiceTags';

const OTHER = '其它';
const vehicles = ['飞机', '火车', '汽车', OTHER];

/** What a value shows: a tag that is marked, and words of the person's own. */
const read = (value?: string | null) =>
  !value || vehicles.includes(value) ? { mark: value || vehicles[0], text: '' } : { mark: OTHER, text: value };

/** A means of transport: the tag pressed or the text typed, whichever came last. */
export default function VehicleSelectField({ value, onChange, label, required, errors }: FieldComponentProps<string>) {
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState({ value, ...read(value) });
  if (shown.value !== value) setShown({ value, ...read(value) });

  const report = (next: string, change: Partial<typeof shown>) => {
    setShown({ ...shown, ...change, value: next });
    onChange?.(next);
  };

  // The first is marked from the start, so it is the answer from the start.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever there is no answer
  useEffect(() => {
    if (!value) onChange?.(vehicles[0]);
  }, [value]);

  return (
    <FieldRow label={label} required={required} errors={errors}>
      <View style={styles.control}>
        <ChoiceTags labels={vehicles} chosen={shown.mark} onPick={(mark) => report(mark, { mark })} />
        <AppTextInput
          style={[styles.input, { width: width / 2 }]}
          value={shown.text}
          // Without words of its own the marked tag counts again.
          onChangeText={(text) => report(text || shown.mark, { text })}
          placeholder="请输入交通工具"
          accessibilityLabel={label}
        />
      </View>
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  control: { flexShrink: 1, alignItems: 'flex-end', gap: spaces.s },
  input: { maxWidth: '100%', minHeight: touchSize, marginVertical: -8, fontSize: fontSizes.body, textAlign: 'right' },
});
