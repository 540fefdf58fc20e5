import { type Ref, useImperativeHandle, useReducer } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { spaces } from '~/theme/sizes';
import { Text } from '../text/Text';
import { ALL, type OptionTag, OptionTags } from './OptionTags';

export type { OptionTag };

export interface OptionTagGroupRef {
  /** Chooses "全部" without telling `onChange`. */
  onReset(): void;
}

interface OptionTagGroupProps<Tag extends OptionTag> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Their `select` changes in place. */
  values: Tag[];
  /** Several at a time; `onChange` then gets the list of those chosen. */
  multi?: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: one tag or a list of them, as `multi` says
  onChange?: (chosen: any) => void;
  itemWidth?: number;
  /** Of the area in which many tags scroll. */
  contentStyle?: StyleProp<ViewStyle>;
  ref?: Ref<OptionTagGroupRef>;
}

/** A titled group of tags in a panel of filters, three to a row. */
export function OptionTagGroup<Tag extends OptionTag>({
  title,
  titleStyle,
  values,
  multi,
  onChange,
  itemWidth,
  contentStyle,
  ref,
}: OptionTagGroupProps<Tag>) {
  const { width } = useWindowDimensions();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useImperativeHandle(ref, () => ({
    onReset() {
      for (const tag of values) tag.select = tag.title === ALL;
      redraw();
    },
  }));
  return (
    <View style={styles.group}>
      {title ? <Text style={[styles.title, titleStyle]}>{title}</Text> : null}
      <ScrollView nestedScrollEnabled style={[styles.area, contentStyle]}>
        <OptionTags
          values={values}
          multi={multi}
          showSelectedIcon
          itemStyle={{ width: itemWidth ?? (width - 64) / 3 }}
          onPick={(tag) => onChange?.(multi ? values.filter((one) => one.select) : tag)}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: spaces.edge, padding: spaces.m, backgroundColor: 'white' },
  title: { fontWeight: 'bold' },
  area: { flexGrow: 0, maxHeight: 135 },
});
