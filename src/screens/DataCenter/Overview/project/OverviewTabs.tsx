/*
 * Provides a strip that scrolls sideways and the two kinds of entries put in it: a box with
 * several figures for a category, and an underlined tab for a status. Neither keeps state: the
 * card says which one is selected, hands in the store and changes its choice in onPress. Numbers
 * go through figureText, so they follow the same rule for missing data as the grid.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { dangerColor, primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { Explanation } from './OverviewCardTitle';
import { type FigureSpec, type FigureStore, figureText } from './OverviewFigureGrid';

/** Boxes or tabs side by side, as many as there are. */
export const OverviewStrip = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {children}
  </ScrollView>
);

/**
 * Only what a box draws. Cards add fields of their own to these objects, such as a category code,
 * and read them in the onPress they pass.
 */
export interface CategorySpec {
  label: string;
  /**
   * One line of the box for each entry; the titles are keys and have to differ.
   */
  list: readonly Pick<FigureSpec, 'title' | 'valueKey' | 'isFormat' | 'color'>[];
  popoverText?: string;
}

interface OverviewCategoryBoxProps {
  data: CategorySpec;
  store: FigureStore;
  isSelect: boolean;
  onPress: () => void;
  /**
   * A minimum, not a fixed width: a longer line still widens the box.
   */
  width?: number;
}

/**
 * The selected style has to come after the basic one, whose padding and border it replaces: 8 + 1
 * and 7 + 2 both make 9. Screen readers are given the label without the figures.
 */
export const OverviewCategoryBox = ({ data, store, isSelect, onPress, width = 94 }: OverviewCategoryBoxProps) => (
  <TouchableOpacity
    style={[styles.box, isSelect && styles.selectedBox, { minWidth: width }]}
    onPress={onPress}
    accessibilityRole="tab"
    accessibilityState={{ selected: isSelect }}
    accessibilityLabel={data.label}
  >
    <View style={styles.head}>
      <Text style={styles.label}>{data.label}</Text>
      {data.popoverText && <Explanation text={data.popoverText} size={12} />}
    </View>
    {data.list.map((line) => (
      <Text key={line.title} style={styles.line}>
        {line.title}: <Text style={[styles.line, styles.figure, { color: line.color }]}>{figureText(store, line)}</Text>
      </Text>
    ))}
  </TouchableOpacity>
);

export interface StatusSpec {
  title: string;
  /** The count beside the title. */
  valueKey?: string;
  /**
   * Draws title and count in the danger colour, whether the tab is selected or not.
   */
  isException?: boolean;
}

interface OverviewStatusTabProps {
  data: StatusSpec;
  store: FigureStore;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Without a valueKey the title stands alone, with no count and no dash.
 */
export function OverviewStatusTab({ data, store, isSelected, onPress }: OverviewStatusTabProps) {
  const { title, valueKey, isException } = data;
  // False or undefined for an ordinary status, which a style array ignores.
  const red = isException && styles.red;
  // The bar is drawn for every tab and merely coloured for the selected one. Drawing it only on
  // selection would change the height of the content and move the title.
  return (
    <TouchableOpacity
      style={styles.tab}
      onPress={onPress}
      accessibilityRole="tab"
      accessibilityState={{ selected: isSelected }}
      accessibilityLabel={title}
    >
      <Text style={[isSelected && styles.bold, red]}>
        {title}
        {valueKey && <Text style={[styles.count, red]}> {figureText(store, { valueKey })}</Text>}
      </Text>
      <View style={[styles.bar, isSelected && styles.selectedBar]} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 10, paddingLeft: 16, paddingRight: 20, paddingVertical: 8 },
  box: { gap: 4, padding: 8, borderWidth: 1, borderColor: '#ccc', borderRadius: 5 },
  // What the wider line takes is taken from the space inside, so that nothing moves.
  selectedBox: { padding: 7, borderWidth: 2, borderColor: primaryColor },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { fontSize: 14, fontWeight: 'bold' },
  line: { fontSize: 12 },
  figure: { fontWeight: 'bold' },
  tab: { minHeight: touchSize, alignItems: 'center', justifyContent: 'center', gap: 4, paddingHorizontal: 4 },
  bold: { fontWeight: 'bold' },
  count: { fontSize: 13, fontWeight: 'bold' },
  red: { color: dangerColor },
  bar: { width: 20, height: 4, borderRadius: 2 },
  selectedBar: { backgroundColor: primaryColor },
});
