import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { FundsItem, SliceData } from '~/services/DataCenter/dashboard';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { captionColor } from '../colors';
import { SectionTitle } from './SectionTitle';
import { writeFigure } from './writeFigure';

interface TotalSectionProps {
  data: Pick<SliceData, 'total' | 'list'> & { title?: string | null };
  noLine?: boolean;
  isFormat?: boolean;
}

/** A total over the amounts that belong to it. */
export const TotalSection = ({ data: { title, total, list }, noLine, isFormat }: TotalSectionProps) => (
  <View>
    <SectionTitle name={title} noLine={noLine} />
    {total && <TotalFigure num={total.totalNum} name={total.totalName} unit={total.totalUnit} isFormat={isFormat} />}
    {list?.length ? <FundsRow list={list} isFormat={isFormat} /> : null}
  </View>
);

interface TotalFigureProps {
  num?: number | string | null;
  name?: string | null;
  unit?: string | null;
  isFormat?: boolean;
}

const TotalFigure = ({ num, name, unit, isFormat }: TotalFigureProps) => (
  <View style={styles.total}>
    <Text>
      <Text style={styles.totalNum}>{writeFigure(num, isFormat)}</Text>
      {unit}
    </Text>
    <Text style={styles.totalName}>{name}</Text>
  </View>
);

const FundsRow = ({ list, isFormat }: { list: readonly FundsItem[]; isFormat?: boolean }) => (
  <View style={styles.row}>
    {list.map(({ title, funds, unit, color }, i) => (
      <View key={i} style={styles.item}>
        {i > 0 && <View style={styles.line} />}
        <View style={styles.figure}>
          <Text
            style={[styles.funds, color && { color }]}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.1}
          >
            {writeFigure(funds, isFormat)}
          </Text>
          {unit ? <Text style={color && { color }}>{unit}</Text> : null}
        </View>
        <Text style={styles.title}>{title}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  total: { paddingTop: 8 },
  totalNum: { fontSize: 26, fontWeight: 'bold' },
  totalName: { marginTop: 4, color: grayTextColor },
  row: { flexDirection: 'row', paddingVertical: 20 },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  line: { position: 'absolute', left: 0, width: 1, height: 32, backgroundColor: dividerColor },
  figure: { maxWidth: '100%', flexDirection: 'row', alignItems: 'baseline' },
  funds: { flexShrink: 1, fontSize: 24, fontWeight: 'bold' },
  title: { marginTop: 4, fontSize: 13, textAlign: 'center', color: captionColor },
});
