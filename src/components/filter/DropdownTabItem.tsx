import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { dividerColor, grayTextColor, primaryColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Text } from '../text/Text';
import { SortCaret } from './SortCaret';

interface DropdownTabItemProps {
  index: number;
  label: string;
  selected?: boolean;
  onSelect: (index: number) => void;
  /** Divides it from the next tab. */
  isLine?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of label and caret. */
  selectStyle?: StyleProp<TextStyle>;
  unSelectStyle?: StyleProp<TextStyle>;
}

/** One tab of a bar whose tabs open a panel below them. */
export function DropdownTabItem({
  index,
  label,
  selected,
  onSelect,
  isLine,
  style,
  selectStyle,
  unSelectStyle,
}: DropdownTabItemProps) {
  const look = selected ? [styles.selected, selectStyle] : [styles.unselected, unSelectStyle];
  return (
    <TouchableOpacity
      style={[styles.tab, style]}
      onPress={() => onSelect(index)}
      accessibilityRole="tab"
      accessibilityState={{ selected, expanded: selected }}
    >
      <Text numberOfLines={1} ellipsizeMode="head" style={[styles.label, look]}>
        {label}
      </Text>
      <SortCaret selected={selected} selectStyle={look} unSelectStyle={look} />
      {isLine && <View style={styles.line} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.s,
  },
  label: { flexShrink: 1 },
  selected: { color: primaryColor },
  unselected: { color: grayTextColor },
  line: { position: 'absolute', right: 0, width: 1, height: 16, backgroundColor: dividerColor },
});
