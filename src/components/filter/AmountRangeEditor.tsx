import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dangerColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import type { TextInputRef } from '../controls/AppTextInput';
import { AppTextInput } from '../controls/AppTextInput';
import { Text } from '../text/Text';
import { RangeTile, tileRow } from './RangeTile';

type AmountRange = readonly (number | undefined)[];

interface AmountRangeEditorProps {
  /** The least and the greatest amount. */
  value?: AmountRange;
  onChange?: (range: AmountRange) => void;
  placeholders?: readonly string[];
}

/** The least and the greatest amount; the greatest follows when the least is raised above it. */
export function AmountRangeEditor({
  value = [],
  onChange,
  placeholders = ['最低金额(元)', '最高金额(元)'],
}: AmountRangeEditorProps) {
  const change = (index: number, amount: number | undefined) => {
    const range = [...value];
    if (index === 0 && amount !== undefined && (range[1] ?? amount) < amount) range[1] = amount;
    range[index] = amount;
    onChange?.(range);
  };
  return (
    <View style={tileRow}>
      {[0, 1].map((index) => (
        <AmountTile
          key={index}
          title={placeholders[index]}
          amount={value[index]}
          onChange={(amount) => change(index, amount)}
        />
      ))}
    </View>
  );
}

interface AmountTileProps {
  title: string;
  amount?: number;
  /** An emptied field has no amount, which isn't 0. */
  onChange: (amount: number | undefined) => void;
}

function AmountTile({ title, amount, onChange }: AmountTileProps) {
  // "12." and "12.50" are steps on the way to an amount, and stay as they were typed.
  const [typed, setTyped] = useState<string>();
  const [isWrong, setIsWrong] = useState(false);
  const input = useRef<TextInputRef>(null);

  const type = (text: string) => {
    const next = text.trim() ? Number(text) : undefined;
    const isAmount = next === undefined || Number.isFinite(next);
    setTyped(text);
    setIsWrong(!isAmount);
    if (isAmount) onChange(next);
  };

  return (
    <RangeTile title={title} borderColor={isWrong ? dangerColor : undefined} onPress={() => input.current?.focus()}>
      <AppTextInput
        warpRef={input}
        style={styles.input}
        keyboardType="decimal-pad"
        placeholder="请输入"
        value={isWrong || (typed !== undefined && Number(typed) === amount) ? typed : String(amount ?? '')}
        onChangeText={type}
        accessibilityLabel={title}
      />
      {isWrong && <Text style={styles.wrong}>金额格式不正确</Text>}
    </RangeTile>
  );
}

const styles = StyleSheet.create({
  input: { minHeight: touchSize, marginVertical: -8, fontSize: fontSizes.body },
  wrong: { fontSize: fontSizes.small, color: dangerColor },
});
