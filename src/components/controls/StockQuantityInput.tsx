import Pencil from 'lucide-react-native/icons/pencil';
import { useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { grayColor, normalColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';
import { AlertMark } from './AlertMark';
import type { TextInputRef } from './AppTextInput';
import { AppTextInput } from './AppTextInput';

interface StockQuantityInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'style'> {
  value?: number | string | null;
  onChange?: (text: string) => void;
  disabled?: boolean;
  /** Border and text in red. */
  isRed?: boolean;
  /** With `isRed`: what the mark after the input does. */
  onAlert?: () => void;
  unit?: string | null;
  /** Shows a pencil while there is nothing in the input. */
  showEditIcon?: boolean;
  /** Tells under the input what is in stock. */
  showInventory?: boolean;
  data?: { inventory?: number | string | null } | null;
  /** Of the text. */
  style?: StyleProp<TextStyle>;
  /** Of the box around the input. */
  itemStyle?: StyleProp<ViewStyle>;
  /** Of the line in that box. */
  inputViewStyle?: StyleProp<ViewStyle>;
}

/** A small box in a table to type a quantity into. */
export function StockQuantityInput({
  value,
  onChange,
  disabled,
  isRed,
  onAlert,
  unit,
  showEditIcon = true,
  showInventory,
  data,
  onFocus,
  onBlur,
  style,
  itemStyle,
  inputViewStyle,
  ...input
}: StockQuantityInputProps) {
  const [isFocused, setFocused] = useState(false);
  const text = String(value ?? '');
  const ref = useRef<TextInputRef>(null);
  return (
    <View>
      {/* A press beside the text also means the input, which is small. */}
      <Pressable
        style={[styles.box, isRed && styles.redBox, itemStyle]}
        hitSlop={9}
        disabled={disabled}
        onPress={() => ref.current?.focus()}
        accessible={false}
      >
        <Row style={[styles.line, inputViewStyle]}>
          {showEditIcon && !disabled && !isFocused && !text && <Pencil size={18} color={grayColor} />}
          <AppTextInput
            placeholder=""
            placeholderTextColor="#999999"
            keyboardType="default"
            {...input}
            editable={disabled ? false : input.editable}
            warpRef={ref}
            style={[
              styles.text,
              { fontSize: sizeFor(text) },
              unit ? styles.number : undefined,
              isRed && styles.red,
              style,
            ]}
            value={text}
            onChangeText={onChange}
            onFocus={(event) => {
              onFocus?.(event);
              setFocused(true);
            }}
            onBlur={(event) => {
              onBlur?.(event);
              setFocused(false);
            }}
          />
          {isRed && onAlert && <AlertMark onPress={onAlert} />}
          {unit ? <Text style={styles.unit}>{unit}</Text> : null}
        </Row>
      </Pressable>
      {showInventory && (
        <Text style={styles.unit}>
          库存量：<Text style={styles.inventory}>{data?.inventory}</Text>
          {unit}
        </Text>
      )}
    </View>
  );
}

/** A long quantity has to be seen whole, and still be read. */
const sizeFor = ({ length }: string) => Math.min(16, Math.max(12, Math.floor(100 / length)));

const red = '#E80000';

const styles = StyleSheet.create({
  box: { borderWidth: 0.5, borderColor: placeholderTextColor, borderRadius: 1 },
  redBox: { borderColor: red },
  line: { minHeight: 26, alignItems: 'center', paddingHorizontal: spaces.xs },
  text: { flex: 1, minWidth: 0, color: normalColor },
  number: { textAlign: 'right' },
  red: { color: red },
  unit: { marginLeft: spaces.xs, fontSize: fontSizes.small },
  inventory: { fontSize: fontSizes.small, fontWeight: 'bold' },
});
