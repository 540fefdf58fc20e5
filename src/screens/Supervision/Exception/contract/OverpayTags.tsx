import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { ContractException } from '~/services/Supervision/exception';
import { excessColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { CompareNum } from '~/utils/amounts';
import { formatThousandNumber } from '~/utils/number';

const limits = [
  ['超合同', 'amountTaxTotal'],
  ['超对账', 'reconciliationSettlementAmount'],
  ['超发票', 'contractInvoiceAmount'],
] as const;

/** What was paid above each limit of a contract. */
export const OverpayTags = ({ data }: { data: ContractException }) => (
  <View style={styles.tags}>
    {limits.map(([label, field]) => {
      // Nothing is known where one of the two is missing.
      const excess = CompareNum(data.contractPaidAmount, data[field]);
      return excess && excess > 0 ? (
        <Text key={field} style={styles.tag}>
          <Text style={styles.label}>{label}</Text>
          {` ${formatThousandNumber(excess, '0,0.00')}`}
        </Text>
      ) : null;
    })}
  </View>
);

const styles = StyleSheet.create({
  tags: { alignSelf: 'stretch', alignItems: 'flex-end', gap: 2 },
  tag: { fontSize: fontSizes.body },
  label: { fontSize: fontSizes.note, color: excessColor },
});
