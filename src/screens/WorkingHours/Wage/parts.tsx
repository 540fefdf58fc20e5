import { StyleSheet } from 'react-native';
import { FormatNumber } from '~/components/text/FormatNumber';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import { primaryColor } from '~/theme/colors';

export const WorkerName = ({ name }: { name?: string | null }) => <Text style={styles.name}>{name || '-'}</Text>;

interface Line {
  salaryType?: number | null;
  salaryTypeText?: string | null;
}

export const SalaryTypeBadge = ({ line: { salaryType, salaryTypeText } }: { line: Line }) =>
  salaryType ? (
    <FormatStatus isBadge square types="paidForTypes" type={salaryType}>
      {salaryTypeText}
    </FormatStatus>
  ) : null;

export const Amount = ({ value }: { value?: number | string | null }) => (
  <FormatNumber value={value} noneText="-" suffix="元" style={styles.amount} />
);

const styles = StyleSheet.create({
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold' },
  amount: { fontSize: 16, color: primaryColor },
});
