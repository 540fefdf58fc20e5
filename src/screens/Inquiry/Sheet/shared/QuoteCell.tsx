import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { observer } from 'mobx-react-lite';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import boxOff from '~/assets/ic_checkbox_off.png';
import boxOn from '~/assets/ic_checkbox_on.png';
import { FormatNumber } from '~/components/text/FormatNumber';
import { Text } from '~/components/text/Text';
import type { QuoteLine } from '~/services/Inquiry/enquirySheet';
import { dangerColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { CompareNum } from '~/utils/amounts';
import { isEmpty } from '~/utils/objects';
import { isSet, type QuoteSelection } from './QuoteSelection';

export const lowestColor = '#00B632';
export const closedColor = '#F6F6F6';

interface QuoteCellProps {
  quotes: QuoteSelection;
  row: number;
  column: number;
}

/** One supplier's price for one material, to be ticked while the material has no supplier. */
export const QuoteCell = observer(function QuoteCell({ quotes, row, column }: QuoteCellProps) {
  const material = quotes.itemList[row];
  const line = quotes.lineAt(row, column);
  const figures = (
    <>
      <Price line={line} isLowest={CompareNum(line.minPrice, line.quotePrice) === 0} />
      <View style={styles.foot}>
        <Surplus line={line} />
        {isSet(line.isEdit) && <Text style={styles.edited}>改</Text>}
      </View>
    </>
  );
  if (!quotes.canTick(row, column)) {
    return (
      <View style={[styles.cell, isSet(material.isAppoint) && styles.closed]}>
        {isSet(line.isAppoint) && <AppointedTag />}
        {figures}
      </View>
    );
  }
  const checked = quotes.isTicked(row, column);
  const names = [material.materialName ?? material.name, quotes.supplierList[column].supplierName, line.quotePrice];
  return (
    <Pressable
      style={styles.cell}
      onPress={() => quotes.singleSelectTable(row, column)}
      accessibilityRole="checkbox"
      accessibilityState={{ checked }}
      accessibilityLabel={names.join(' ')}
    >
      <Image source={checked ? boxOn : boxOff} style={styles.box} />
      {figures}
    </Pressable>
  );
});

/** The same once the choice has been made. */
export function ComparedQuoteCell({ quotes, row, column }: QuoteCellProps) {
  const line = quotes.lineAt(row, column);
  const isAppointed = isSet(line.isAppoint);
  return (
    <View style={[styles.cell, isSet(quotes.itemList[row].isAppoint) && styles.closed]}>
      {isAppointed && Boolean(Number(line.quotePrice)) && <AppointedTag />}
      <Surplus line={line} color={isAppointed ? '#8ABBFF' : dangerColor} style={styles.head} />
      <Price line={line} isLowest={CompareNum(line.diffPrice, 0) === 0} />
    </View>
  );
}

const Price = ({ line: { quotePrice }, isLowest }: { line: QuoteLine; isLowest: boolean }) =>
  isEmpty(quotePrice) ? (
    <Text style={styles.none}>-</Text>
  ) : (
    <FormatNumber value={quotePrice} style={[styles.price, isLowest && styles.lowest]} />
  );

interface SurplusProps {
  line: QuoteLine;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** How far a price lies above the lowest. */
const Surplus = ({ line: { diffPrice }, color = dangerColor, style }: SurplusProps) =>
  Number(diffPrice) > 0 && (
    <View style={[styles.surplus, style]}>
      <ArrowUp size={12} color={color} />
      <Text style={[styles.small, { color }]}>{diffPrice}</Text>
    </View>
  );

const AppointedTag = () => (
  <View style={styles.appointed}>
    <Text style={[styles.small, styles.white]}>已指定</Text>
  </View>
);

const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    minHeight: 70,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: spaces.edge,
  },
  closed: { backgroundColor: closedColor },
  box: { position: 'absolute', top: 6, left: spaces.s, width: 25, height: 25 },
  price: { fontFamily: DINProBoldFont, fontSize: fontSizes.title },
  lowest: { color: lowestColor },
  none: { color: noteColor },
  head: { position: 'absolute', top: spaces.xs, right: spaces.edge },
  foot: {
    position: 'absolute',
    right: spaces.edge,
    bottom: spaces.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
  },
  surplus: { flexDirection: 'row', alignItems: 'center' },
  small: { fontSize: fontSizes.small },
  white: { color: whiteColor },
  edited: {
    width: 18,
    height: 18,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: primaryColor,
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    color: primaryColor,
  },
  appointed: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 44,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00CD1D',
  },
});
