import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View } from 'react-native';
import { dangerColor, grayTextColor, normalColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { clearNoNum, clearNoNumDot } from '~/utils/amounts';
import { AlertMark } from '../../controls/AlertMark';
import { AppTextInput } from '../../controls/AppTextInput';
import { useFollowing } from '../../hooks/useFollowing';
import { Text } from '../../text/Text';
import { IsBound } from '../contexts';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

export interface InputRowProps
  extends FieldComponentProps<string | number | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children'>,
    Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'onFocus' | 'onBlur' | 'autoFocus'> {
  /** Keeps digits only. */
  isNum?: boolean;
  /** Keeps digits and one decimal point. */
  isNumDot?: boolean;
  editable?: boolean;
  textColor?: string;
  /** Of the text that is typed. */
  style?: StyleProp<TextStyle>;
  unit?: string;
  /** After the input, such as a unit with a remark. */
  tailName?: ReactNode;
  tailNameStyle?: StyleProp<TextStyle>;
  /** A red note under the input. */
  hintText?: string;
  isRed?: boolean;
  /** With `isRed`: what the red mark after the input does. */
  onAlert?: () => void;
}

/** A line of text: the field that a form draws unless it is told another. */
export default function InputRow({
  value,
  onChange,
  placeholder,
  keyboardType,
  maxLength = 99,
  isNum,
  isNumDot,
  editable = true,
  textColor = normalColor,
  style,
  errors,
  unit,
  tailName,
  tailNameStyle,
  hintText,
  isRed,
  onAlert,
  onFocus,
  onBlur,
  autoFocus,
  ...row
}: InputRowProps) {
  const [typed, setTyped] = useFollowing(value);
  // The form may have put back the value it had, as a cap does.
  const isBound = useContext(IsBound) && onChange && (row.form || value !== undefined);
  if (isBound && !standsFor(typed, value)) setTyped(value);
  const text = typed ? String(typed) : '';
  const message = errors?.length ? errors.join(',') : undefined;

  const edit = (raw: string) => {
    const next = isNumDot ? clearNoNumDot(raw) : isNum ? clearNoNum(raw) : raw;
    setTyped(next);
    onChange?.(next);
  };

  return (
    // The message takes the placeholder's place; what was typed would hide it there.
    <FieldRow {...row} errors={text ? message : undefined}>
      <View style={styles.control}>
        <View style={styles.line}>
          {editable ? (
            <AppTextInput
              style={[styles.text, styles.input, { color: textColor }, style]}
              value={text}
              onChangeText={edit}
              placeholder={message ?? placeholder}
              placeholderTextColor={message || (!text && row.showHint) ? dangerColor : placeholderTextColor}
              keyboardType={keyboardType}
              maxLength={maxLength}
              onFocus={onFocus}
              onBlur={onBlur}
              autoFocus={autoFocus}
              accessibilityLabel={row.label}
            />
          ) : (
            <Text style={[styles.text, { color: textColor }, style]}>{value}</Text>
          )}
          {isRed && onAlert && <AlertMark onPress={onAlert} />}
          {unit ? <Text style={styles.unit}> {unit}</Text> : null}
          {tailName ? <Text style={[styles.tail, !editable && styles.dark, tailNameStyle]}>{tailName}</Text> : null}
        </View>
        {hintText ? <Text style={styles.hint}>{hintText}</Text> : null}
      </View>
    </FieldRow>
  );
}

/** "1." is on its way to another number, and stands for 1 meanwhile. */
const standsFor = (typed: InputRowProps['value'], value: InputRowProps['value']) =>
  Object.is(typed, value) ||
  (typed ?? '') === (value ?? '') ||
  (typeof value === 'number' && Object.is(Number(typed), value));

const styles = StyleSheet.create({
  control: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, minWidth: 0, fontSize: 16, textAlign: 'right' },
  // As high as a thumb needs, within the row.
  input: { minHeight: touchSize, marginVertical: -10 },
  unit: { fontSize: 16, color: normalColor },
  tail: { marginLeft: spaces.xs, fontSize: 16, color: grayTextColor },
  dark: { color: normalColor },
  hint: { marginTop: spaces.xs, fontSize: fontSizes.small, color: dangerColor, textAlign: 'right' },
});
