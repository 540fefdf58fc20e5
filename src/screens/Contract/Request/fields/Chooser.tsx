import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { pickerType } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { grayColor } from '~/theme/colors';

interface ChooserProps<Option> {
  options: readonly Option[];
  /** The label of the chosen option. */
  chosen?: string | null;
  /** Shown in place of `chosen`. */
  text?: string;
  placeholder?: string;
  showHint?: boolean;
  onChange: (option: Option) => void;
  style?: StyleProp<ViewStyle>;
}

/** A choice beside an input, made on a wheel. */
export function Chooser<Option extends { label: string }>({
  options,
  chosen,
  text,
  placeholder,
  showHint,
  onChange,
  style,
}: ChooserProps<Option>) {
  const choose = async () => {
    const picked = await pickerType({ pickerData: options, selectedValue: chosen ?? undefined }).catch(() => undefined);
    if (picked) onChange(picked);
  };
  return (
    <TouchableOpacity style={[styles.chooser, style]} hitSlop={6} onPress={choose} accessibilityRole="button">
      <Text style={[styles.text, { color: chosen ? '#121212' : hintColor(showHint) }]}>
        {text || chosen || placeholder}
      </Text>
      <ChevronDown size={14} color={grayColor} />
    </TouchableOpacity>
  );
}

export const hintColor = (showHint?: boolean) => (showHint ? '#FF2222' : '#999999');

const styles = StyleSheet.create({
  chooser: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 2,
    height: 32,
    paddingHorizontal: 6,
  },
  text: { fontSize: 14 },
});
