import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { FormatNumber } from '~/components/text/FormatNumber';
import { Text } from '~/components/text/Text';
import { CornerBadge } from '~/screens/Inquiry/shared/tableParts';
import type { MaterialQuote, QuotedMaterial } from '~/services/Inquiry/quotation';
import { noteColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';
import { isEmpty } from '~/utils/objects';

export interface PickedQuote {
  material: QuotedMaterial;
  supplierName: string | null;
  quote: MaterialQuote;
}

const green = '#008230';

const Appointed = ({ isAppoint }: Pick<MaterialQuote, 'isAppoint'>) =>
  Number(isAppoint) === 1 && <CornerBadge text="已指定" color={green} />;

export const compareColumns = (
  suppliers: readonly (string | null)[],
  isTotal: boolean,
  onPress?: (picked: PickedQuote) => void,
): TableColumn<QuotedMaterial>[] => [
  {
    title: '材料名称',
    width: 112,
    fixed: true,
    render: (_, { name, specification, unit, isAppoint }) => (
      <View style={styles.material}>
        <Appointed isAppoint={isAppoint} />
        <Text style={styles.text}>{name}</Text>
        <Text style={styles.note}>{[specification, unit].filter(Boolean).join('/')}</Text>
      </View>
    ),
  },
  {
    title: isTotal ? '最低总价' : '最低报价',
    dataIndex: isTotal ? 'totalPrice' : 'minPrice',
    width: 88,
    align: 'flex-end',
    style: styles.lowest,
    render: (price) => <FormatNumber value={price} noneText="-" style={[styles.text, styles.bold]} />,
  },
  ...suppliers.map(
    (supplierName, index): TableColumn<QuotedMaterial> => ({
      key: `supplier${index}`,
      title: () => <Text style={styles.supplier}>{`${supplierName ?? '-'}\n(${isTotal ? '总价' : '单价'}/元)`}</Text>,
      width: 120,
      render(_, material) {
        const quote = material.quoteList?.[index];
        if (!quote) return null;
        return (
          <TouchableOpacity
            style={styles.quote}
            disabled={!onPress}
            onPress={() => onPress?.({ material, supplierName, quote })}
          >
            <Quote quote={quote} isTotal={isTotal} />
          </TouchableOpacity>
        );
      },
    }),
  ),
];

function Quote({ quote, isTotal }: { quote: MaterialQuote; isTotal: boolean }) {
  const negotiated = isTotal ? quote.negotiationTotalPrice : quote.negotiationPrice;
  const above = isTotal ? 0 : Number(quote.diffThanMin);
  return (
    <>
      <Appointed isAppoint={quote.isAppoint} />
      {isEmpty(negotiated) ? (
        <FormatNumber value={isTotal ? quote.totalPrice : quote.quotePrice} style={styles.text} />
      ) : (
        <Text style={styles.text}>
          <Text style={styles.good}>洽谈价:</Text> <FormatNumber value={negotiated} style={styles.text} />
        </Text>
      )}
      {above > 0 && <Text style={[styles.good, styles.bad]}>{`比最低价+${above}`}</Text>}
      {above < 0 && <Text style={styles.good}>{`比最低价-${-above}`}</Text>}
      {isTotal && <Text style={styles.note}>{`询价原价:${formatNumber(quote.totalPrice, '0,0.[0000]', '-')}`}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  material: { alignSelf: 'stretch' },
  text: { fontSize: 14 },
  bold: { fontWeight: 'bold' },
  note: { fontSize: fontSizes.small, color: noteColor },
  lowest: { backgroundColor: '#FFF4E8' },
  supplier: { fontSize: fontSizes.note, fontWeight: 'bold', textAlign: 'center' },
  quote: { minHeight: touchSize, alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'center' },
  good: { fontSize: fontSizes.note, fontWeight: 'bold', color: green },
  bad: { color: '#F5222D' },
});
