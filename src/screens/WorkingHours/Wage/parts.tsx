import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { FormatNumber } from '~/components/text/FormatNumber';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import type { TeamRecord } from '~/services/Workforce/team';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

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

interface ApplicationHeadProps {
  total: number;
  month: string;
  team: TeamRecord;
}

/** What is applied for, for which month, and for whom. */
export const ApplicationHead = ({ total, month, team }: ApplicationHeadProps) => (
  <View style={styles.head}>
    <Row style={styles.total}>
      <Text style={styles.label}>申报金额</Text>
      <FormatNumber value={total} noneText="0" style={styles.sum} />
    </Row>
    <Text style={styles.about}>{`${month} ${team.teamName || team.name || '-'}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold' },
  head: { padding: spaces.m, backgroundColor: whiteColor },
  total: { alignItems: 'center', justifyContent: 'space-between' },
  label: { fontSize: 20, lineHeight: 28 },
  sum: { fontSize: 20, lineHeight: 28, fontWeight: '500' },
  about: { marginTop: spaces.xs, fontSize: fontSizes.note, color: grayTextColor },
  amount: { fontSize: 16, color: primaryColor },
});
