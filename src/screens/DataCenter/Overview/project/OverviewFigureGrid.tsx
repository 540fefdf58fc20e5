/*
 * Lays figures out in a wrapping grid, two or three to a row, and holds figureText, which turns a
 * field of a store into the text shown. A spec names a field instead of carrying its value, so a
 * list of specs can stay constant while the store changes. The grid passes the store on, and each
 * item looks up its own figure.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, normalColor } from '~/theme/colors';
import { formatNumber, formatThousandNumber } from '~/utils/number';
import { Explanation } from './OverviewCardTitle';

/** Figures by the names of their fields; nothing until they have come. */
export type FigureStore = Readonly<Record<string, unknown>> | undefined;

export interface FigureSpec {
  title: string;
  /**
   * Has to match the field exactly: an unknown name raises no error but shows as 0.
   */
  valueKey: string;
  /** Shown after a slash. */
  totalValueKey?: string;
  /**
   * Only a label in brackets after the title; it converts nothing.
   */
  unit?: string;
  /** The amount comes in yuan and is shown in ten thousands. */
  isFormat?: boolean;
  color?: string;
  /**
   * Its presence alone makes the cell pressable and adds the chevron and the button role.
   */
  onPress?: () => void;
  popoverText?: string;
}

interface OverviewFigureGridProps {
  list: readonly FigureSpec[];
  store: FigureStore;
  threeItem?: boolean;
}

/**
 * The rest, look, is the store and threeItem. Titles serve as keys, so they have to be unique
 * within a list.
 */
export const OverviewFigureGrid = ({ list, ...look }: OverviewFigureGridProps) => (
  <View style={styles.grid}>
    {list.map((item) => (
      <OverviewFigureItem key={item.title} item={item} {...look} />
    ))}
  </View>
);

/**
 * The figure after the slash is read without isFormat, so it is shown unconverted: 3 with a total
 * of 12 gives 3/12, and without a store both sides are dashes.
 */
const OverviewFigureItem = ({
  item,
  store,
  threeItem,
}: Omit<OverviewFigureGridProps, 'list'> & { item: FigureSpec }) => (
  <TouchableOpacity
    style={[styles.item, threeItem && styles.third]}
    disabled={!item.onPress}
    onPress={item.onPress}
    accessibilityRole={item.onPress && 'button'}
  >
    <View style={styles.head}>
      <Text style={styles.title}>
        {item.title}
        {item.unit && `(${item.unit})`}
      </Text>
      {item.onPress && <Chevron />}
      {item.popoverText && <Explanation text={item.popoverText} />}
    </View>
    <Text style={[styles.value, { color: item.color ?? normalColor }]} numberOfLines={1} adjustsFontSizeToFit>
      {figureText(store, item)}
      {item.totalValueKey && <Text style={styles.value}>/{figureText(store, { valueKey: item.totalValueKey })}</Text>}
    </Text>
  </TouchableOpacity>
);

/** A figure that the service leaves out is 0; one that hasn't come yet, or couldn't, is none. */
export function figureText(store: FigureStore, { valueKey, isFormat }: Pick<FigureSpec, 'valueKey' | 'isFormat'>) {
  if (!store) return '-';
  // Besides a missing field, this also turns null, an empty string and NaN into 0.
  const figure = store[valueKey] || 0;
  // The pattern groups thousands and shows decimals only where there are some, up to four: 1234.5
  // becomes 1,234.5 and 12 stays 12.
  return isFormat ? formatThousandNumber(figure) : formatNumber(figure, '0,0.[0000]');
}

/**
 * Three cells of 33.33% make 99.99%, so the third still fits into its row.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
  },
  item: { width: '50%', minHeight: 64, gap: 4, paddingVertical: 8, paddingRight: 4 },
  third: { width: '33.33%' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1, fontSize: 13, color: grayTextColor },
  value: { fontSize: 22, fontWeight: 'bold' },
});
