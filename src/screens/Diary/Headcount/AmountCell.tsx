import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Text } from '~/components/text/Text';
import { differenceOf, getDiffInfo } from '~/screens/Diary/shared/planActualRows';
import { normalColor, whiteColor } from '~/theme/colors';
import { isMissing } from '~/utils/amounts';
import type { AmountField, CountLine } from './CountSheet';

export const ROW_HEIGHT = 48;
export const FIXED_COLOR = '#666666';

interface AmountCellProps {
  line: CountLine;
  field: AmountField;
  isFixed?: boolean;
  onType: (line: CountLine, field: AmountField, text: string) => void;
  onFocus?: (line: CountLine) => void;
  onBlur?: (line: CountLine) => void;
}

/** A count to type into its cell. */
export const AmountCell = observer(function AmountCell({
  line,
  field,
  isFixed,
  onType,
  onFocus,
  onBlur,
}: AmountCellProps) {
  const [isTyping, setTyping] = useState(false);
  const { row } = line;
  const amount = row[field];
  if (isFixed) return <Amount value={amount} isGray={row.isEditable === 0 || !row.isSynch} />;
  return (
    <AppTextInput
      style={[styles.input, isTyping && styles.typing]}
      value={String(amount ?? '')}
      onChangeText={(text) => onType(line, field, text)}
      onFocus={() => {
        setTyping(true);
        onFocus?.(line);
      }}
      onBlur={() => {
        setTyping(false);
        onBlur?.(line);
      }}
      placeholder="请输入"
      keyboardType="number-pad"
      maxLength={6}
      accessibilityLabel={`${row.name ?? ''}${field === 'planAmount' ? '计划' : '实际'}`}
    />
  );
});

export const Amount = ({ value, isGray }: { value?: string | number | null; isGray?: boolean }) => (
  <Text style={[styles.amount, isGray && styles.fixed]}>{isMissing(value) ? '-' : value}</Text>
);

/** How far a line's counts lie apart. */
export const DifferenceCell = observer(function DifferenceCell({ line: { row } }: { line: CountLine }) {
  const { text, color } = getDiffInfo({ diffAmount: differenceOf(row) });
  return <Text style={[styles.amount, { color }]}>{text}</Text>;
});

const styles = StyleSheet.create({
  // Fills the cell, so that a thumb can't miss it.
  input: {
    alignSelf: 'stretch',
    height: ROW_HEIGHT - 1,
    marginHorizontal: -5,
    fontSize: 16,
    textAlign: 'center',
    color: normalColor,
  },
  typing: { backgroundColor: whiteColor },
  amount: { fontSize: 16, textAlign: 'center', color: normalColor },
  fixed: { color: FIXED_COLOR },
});
