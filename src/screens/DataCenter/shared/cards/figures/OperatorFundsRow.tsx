import { StyleSheet, View } from 'react-native';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Text } from '~/components/text/Text';
import type { FundsItem } from '~/services/DataCenter/dashboard';
import { captionColor } from '../colors';
import { SectionTitle } from './SectionTitle';
import { writeFigure } from './writeFigure';

interface OperatorFundsRowProps {
  littleTitle?: string | null;
  list: readonly FundsItem[];
  isFormat?: boolean;
}

/** Amounts joined by signs, such as a profit and what it is made of. */
export function OperatorFundsRow({ littleTitle, list, isFormat }: OperatorFundsRowProps) {
  const { width } = useScreenSize();
  /** Long amounts keep to a third of the card, beside the sign and the unit. */
  const sizeOf = (text: string) => Math.min(25, Math.floor(((width - 32) / 3 - 34) / (0.52 * text.length)));
  return (
    <View>
      <SectionTitle noLine name={littleTitle} />
      <View style={styles.row}>
        {list.map(({ title, funds, operator }, i) => (
          <View key={i} style={styles.item}>
            {operator ? <Text style={styles.operator}>{operator}</Text> : null}
            <View style={styles.body}>
              <Text
                style={[styles.funds, { fontSize: sizeOf(writeFigure(funds, isFormat)) }]}
                numberOfLines={1}
                adjustsFontSizeToFit
              >
                {writeFigure(funds, isFormat)}
                <Text>万</Text>
              </Text>
              <Text style={styles.title}>{title}</Text>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', paddingBottom: 16 },
  item: { width: '33.3%', flexDirection: 'row' },
  operator: { width: 16, fontSize: 20, lineHeight: 35, fontWeight: '600' },
  body: { flex: 1 },
  funds: { lineHeight: 35, fontWeight: 'bold' },
  title: { fontSize: 14, color: captionColor },
});
