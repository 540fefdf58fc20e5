import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { dangerColor, grayTextColor, placeholderTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { formatNumber } from '~/utils/number';
import { lowestColor } from './QuoteCell';
import type { QuoteSelection } from './QuoteSelection';
import { SelectAllButton } from './SelectAllButton';

export const NAME_WIDTH = 126;
export const HEADING_HEIGHT = 132;

const OFFLINE = 2;

/** Says that materials run down the table and suppliers across it. */
export const CornerHeading = ({ quotes, unit }: { quotes: QuoteSelection; unit: string }) => (
  <View style={styles.corner}>
    <View style={styles.diagonal} />
    <View style={styles.across}>
      <Text style={styles.axis}>供货单位</Text>
      <Text style={styles.note}>
        (<Text style={[styles.note, styles.red]}>{quotes.supplierList.length}</Text>
        {unit})
      </Text>
    </View>
    <View>
      <Text style={styles.axis}>材料名称</Text>
      <Text style={styles.note}>{`(${quotes.itemList.length}个)`}</Text>
    </View>
  </View>
);

interface SupplierHeadingProps {
  quotes: QuoteSelection;
  column: number;
  /** Colours the name. */
  isChosen: boolean;
  /** Colours the total. */
  isLowest?: boolean;
  /** Stands beside "全选"; without it the heading has no buttons. */
  action?: ReactNode;
}

export function SupplierHeading({ quotes, column, isChosen, isLowest, action }: SupplierHeadingProps) {
  const { supplierName, source, totalPrice, gmtModified } = quotes.supplierList[column];
  const quoted = quotes.quotedCount(column);
  const isOffline = Number(source) === OFFLINE;
  return (
    <View style={styles.supplier}>
      <View>
        <Text numberOfLines={2} style={[styles.name, isChosen && styles.chosen]}>
          {`${isOffline ? '\u2003\u2003 ' : ''}${supplierName ?? '-'}`}
        </Text>
        {isOffline && <Text style={styles.offline}>线下</Text>}
      </View>
      <View style={styles.figures}>
        <Text numberOfLines={1} style={[styles.total, isLowest && styles.lowest]}>
          {formatNumber(totalPrice, '0,0.[0000]', '-')}
        </Text>
        <Text style={[styles.date, quoted < quotes.itemList.length && styles.partial]}>
          {`报价${quoted}/${quotes.itemList.length}种`}
        </Text>
        {gmtModified ? <Text style={styles.date}>{`更新于${formatDate(gmtModified, 'YYYY/MM/DD')}`}</Text> : null}
      </View>
      {action && (
        <View style={styles.buttons}>
          <SelectColumn quotes={quotes} column={column} />
          {action}
        </View>
      )}
    </View>
  );
}

const SelectColumn = observer(function SelectColumn({ quotes, column }: { quotes: QuoteSelection; column: number }) {
  return <SelectAllButton isSelect={quotes.isFull(column)} onPress={() => quotes.allSelectTable(column)} />;
});

const diagonalLength = Math.hypot(NAME_WIDTH, HEADING_HEIGHT);

const styles = StyleSheet.create({
  corner: { height: HEADING_HEIGHT, justifyContent: 'space-between', padding: spaces.s, overflow: 'hidden' },
  diagonal: {
    position: 'absolute',
    top: HEADING_HEIGHT / 2,
    left: (NAME_WIDTH - diagonalLength) / 2,
    width: diagonalLength,
    height: StyleSheet.hairlineWidth,
    backgroundColor: placeholderTextColor,
    transform: [{ rotate: `${Math.atan2(HEADING_HEIGHT, NAME_WIDTH)}rad` }],
  },
  across: { alignItems: 'flex-end' },
  axis: { fontSize: 14, fontWeight: '500' },
  note: { fontSize: fontSizes.small, color: grayTextColor },
  red: { color: dangerColor },
  supplier: {
    height: HEADING_HEIGHT,
    justifyContent: 'space-between',
    paddingVertical: 6,
    paddingHorizontal: spaces.edge,
  },
  name: { height: 36, fontSize: fontSizes.note, lineHeight: 18, fontWeight: '500' },
  chosen: { color: primaryColor },
  offline: {
    position: 'absolute',
    top: 1,
    left: 0,
    width: 26,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    color: whiteColor,
    backgroundColor: '#FF7D00',
  },
  figures: { alignItems: 'flex-end' },
  total: { fontFamily: DINProBoldFont, fontSize: fontSizes.title, lineHeight: 22 },
  lowest: { color: lowestColor },
  date: { fontSize: 11, lineHeight: 15, color: grayTextColor },
  partial: { color: dangerColor },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: spaces.m },
});
