import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import MoveDown from 'lucide-react-native/icons/move-down';
import MoveUp from 'lucide-react-native/icons/move-up';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { dangerColor, grayTextColor } from '~/theme/colors';
import { clearNoNumDot } from '~/utils/amounts';
import { CellInput } from './CellInput';
import { type CompareItem, type Comparison, compare } from './compare';
import { OverQuantityRulesPopup } from './sheets/OverQuantityRulesPopup';

export interface CompareNumberInputProps {
  /** The row, whose other figures the number is held against. */
  data?: MaterialRow | null;
  value?: string | number | null;
  onChange?: (text: string) => void;
  editable?: boolean;
  placeholder?: string;
  label?: string;
  style?: StyleProp<TextStyle>;
  compareList?: readonly CompareItem[] | null;
  isPrice?: boolean;
  /** Tells also of numbers below a figure that are fine; prices do. */
  hasLow?: boolean;
  /** A tap on the notes explains them. */
  compareShowHint?: boolean;
}

/** A number in a table, with notes under it on how it lies to other figures of the row. */
export function CompareNumberInput({
  data,
  value,
  onChange,
  editable,
  placeholder,
  label,
  style,
  compareList,
  isPrice = false,
  hasLow = isPrice,
  compareShowHint = false,
}: CompareNumberInputProps) {
  const [isExplaining, setExplaining] = useState<boolean>();
  const comparisons = compare(value, data, compareList, hasLow);
  const notes = comparisons.map((comparison) => <Note key={comparison.title} {...comparison} />);
  return (
    <View>
      <CellInput
        value={value}
        onChange={(text) => onChange?.(clearNoNumDot(text))}
        editable={editable}
        placeholder={placeholder}
        keyboardType="numeric"
        accessibilityLabel={label}
        style={style}
      />
      {compareShowHint && notes.length > 0 ? (
        <TouchableOpacity
          style={styles.hints}
          hitSlop={8}
          onPress={() => setExplaining(true)}
          accessibilityRole="button"
          accessibilityHint="说明超量计算规则"
        >
          <View style={styles.notes}>{notes}</View>
          {comparisons.some(({ isAbove }) => isAbove) && <CircleQuestionMark size={14} color={grayTextColor} />}
        </TouchableOpacity>
      ) : (
        notes
      )}
      {isExplaining !== undefined && (
        <OverQuantityRulesPopup visible={isExplaining} onClose={() => setExplaining(false)} />
      )}
    </View>
  );
}

const green = '#00B532';

function Note({ title, text, isAbove, arrow, isTitleRed }: Comparison) {
  const color = isAbove ? dangerColor : green;
  const Arrow = arrow === 'up' ? MoveUp : MoveDown;
  return (
    <Row style={styles.note}>
      <Text style={[styles.title, isTitleRed && { color }]}>{title}</Text>
      {arrow && <Arrow size={10} color={color} accessibilityLabel={isAbove ? '高' : '低'} />}
      <Text style={[styles.figure, { color }]}>{text}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  hints: { flexDirection: 'row', alignItems: 'center' },
  notes: { flexShrink: 1, marginRight: 4 },
  note: { flexWrap: 'wrap', alignItems: 'center' },
  title: { fontSize: 11, color: grayTextColor },
  figure: { fontSize: 11 },
});
