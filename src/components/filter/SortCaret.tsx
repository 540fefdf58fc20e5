import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { primaryColor, whiteColor } from '~/theme/colors';

interface SortCaretProps {
  /** Whether what it belongs to is open. */
  selected?: boolean;
  /** `color` and `fontSize` are those of the mark. */
  selectStyle?: StyleProp<TextStyle>;
  unSelectStyle?: StyleProp<TextStyle>;
}

/** Points down where something can be opened, and up while it is open. */
export function SortCaret({ selected, selectStyle, unSelectStyle }: SortCaretProps) {
  const style = StyleSheet.flatten([
    { color: selected ? primaryColor : whiteColor, fontSize: 16 },
    selected ? selectStyle : unSelectStyle,
  ]);
  const { color, fontSize, ...rest } = style;
  return (
    <ChevronDown
      color={color as string}
      size={fontSize}
      strokeWidth={2.5}
      style={[styles.mark, selected && styles.up, rest]}
    />
  );
}

const styles = StyleSheet.create({ mark: { flexShrink: 0 }, up: { transform: [{ rotate: '180deg' }] } });
