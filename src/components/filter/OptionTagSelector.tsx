import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { spaces } from '~/theme/sizes';
import { ThinLine } from '../layout/Dividers';
import { Text } from '../text/Text';
import { type OptionTag, OptionTags } from './OptionTags';

interface OptionTagSelectorProps<Tag extends OptionTag> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Their `select` changes in place. */
  values: Tag[];
  multi?: boolean;
  /** Gets the tapped tag, also when several can be chosen. */
  onChange?: (tag: Tag) => void;
  showSelectedIcon?: boolean;
  /** Draws a line under the title. */
  showLine?: boolean;
}

/** A titled group of tags as wide as their texts. */
export const OptionTagSelector = <Tag extends OptionTag>({
  title,
  titleStyle,
  values,
  multi,
  onChange,
  showSelectedIcon,
  showLine,
}: OptionTagSelectorProps<Tag>) => (
  <View style={styles.group}>
    {title ? <Text style={[styles.title, titleStyle]}>{title}</Text> : null}
    {showLine && <ThinLine />}
    <OptionTags
      values={values}
      multi={multi}
      showSelectedIcon={showSelectedIcon}
      itemStyle={styles.tag}
      onPick={(tag) => onChange?.(tag)}
    />
  </View>
);

const styles = StyleSheet.create({
  group: { gap: spaces.edge, padding: spaces.m, backgroundColor: 'white' },
  title: { fontWeight: 'bold' },
  tag: { minWidth: 72, maxWidth: '100%', paddingHorizontal: spaces.m, borderRadius: 6 },
});
