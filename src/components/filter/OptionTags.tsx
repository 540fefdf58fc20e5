import Check from 'lucide-react-native/icons/check';
import { useReducer } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { normalColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Text } from '../text/Text';

/** A choice that a panel offers. The panel's owner keeps it; `select` changes in place. */
export interface OptionTag {
  title: string;
  select?: boolean;
  id?: unknown;
  type?: unknown;
}

/** Stands for no filter. */
export const ALL = '全部';

/** Takes a tap: one tag at a time, or several of which none is "全部". */
export function pickTag(tags: readonly OptionTag[], tapped: OptionTag, multi = false) {
  tapped.select = !multi || !tapped.select;
  if (!tapped.select) return;
  for (const tag of tags) {
    const isOther = tag.title !== tapped.title;
    if (isOther && (!multi || tapped.title === ALL || tag.title === ALL)) tag.select = false;
  }
}

interface OptionTagsProps<Tag extends OptionTag> {
  values: readonly Tag[];
  multi?: boolean;
  onPick: (tag: Tag) => void;
  showSelectedIcon?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
}

/** Rounded tags that wrap; the chosen ones are blue. */
export function OptionTags<Tag extends OptionTag>({
  values,
  multi,
  onPick,
  showSelectedIcon,
  itemStyle,
}: OptionTagsProps<Tag>) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const tap = (tag: Tag) => {
    pickTag(values, tag, multi);
    redraw();
    onPick(tag);
  };
  return (
    <View style={chipRows}>
      {values.map((tag) => (
        <Chip
          key={tag.title}
          title={tag.title}
          isChosen={Boolean(tag.select)}
          multi={multi}
          hasTick={showSelectedIcon}
          style={itemStyle}
          onPress={() => tap(tag)}
        />
      ))}
    </View>
  );
}

interface ChipProps {
  title: string;
  isChosen: boolean;
  multi?: boolean;
  hasTick?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const Chip = ({ title, isChosen, multi, hasTick, style, onPress }: ChipProps) => (
  <TouchableOpacity
    style={[styles.tag, isChosen && styles.chosenTag, style]}
    hitSlop={4}
    onPress={onPress}
    accessibilityRole={multi ? 'checkbox' : 'radio'}
    accessibilityState={{ checked: isChosen }}
  >
    <Text numberOfLines={2} style={[styles.text, isChosen && styles.chosenText]}>
      {title}
    </Text>
    {isChosen && hasTick && <Check color={primaryColor} size={14} strokeWidth={3} />}
  </TouchableOpacity>
);

export const chipRows: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', rowGap: spaces.s, columnGap: spaces.m };

const styles = StyleSheet.create({
  tag: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingVertical: spaces.xs,
    paddingHorizontal: spaces.s,
    borderRadius: 18,
    backgroundColor: '#F5F5F5',
  },
  chosenTag: { backgroundColor: '#E8F0FE' },
  text: { flexShrink: 1, fontSize: fontSizes.note, lineHeight: 16, color: normalColor, textAlign: 'center' },
  chosenText: { color: primaryColor },
});
