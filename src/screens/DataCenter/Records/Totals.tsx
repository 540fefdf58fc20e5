/*
 * Sets sums side by side in columns of equal width, and names the two colours that tell income
 * from expenditure. A long amount shrinks to stay on its one line.
 */
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, normalColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';

/**
 * Unpacked by position: the first colour is income, the second expenditure.
 */
export const [incomeColor, expenditureColor] = ['#84AFFF', '#38DBA0'];

export interface Total {
  /**
   * Also the React key of its column, so titles within one list must differ.
   */
  title: string;
  amount: number | string | null | undefined;
  /**
   * Falls back to the normal text colour when left out.
   */
  color?: string;
}

/** The sums above a list of records. */
export const Totals = ({ list }: { list: readonly Total[] }) => (
  <Row style={styles.row}>
    {list.map(({ title, amount, color = normalColor }) => (
      <View key={title} style={styles.total}>
        <Text style={styles.title}>{title}</Text>
        <Text style={[styles.amount, { color }]} numberOfLines={1} adjustsFontSizeToFit>
          {formatNumber(amount, '0,0.00', '--')}
        </Text>
      </View>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: dividerColor },
  total: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 14 },
  title: { fontSize: 13, color: grayTextColor },
  amount: { fontSize: 20, fontWeight: 'bold' },
});
