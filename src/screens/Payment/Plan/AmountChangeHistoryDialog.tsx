import { ScrollView, StyleSheet } from 'react-native';
import { LabelValueModal } from '~/components/dialogs/LabelValueModal';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { PlanAmountLog } from '~/services/Payment/paymentPlan';
import { amountColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { quietTable } from './shared/BluePage';
import { dateText, money } from './shared/figures';

interface AmountChangeHistoryDialogProps {
  /** It is open while it has them. */
  contents?: readonly PlanAmountLog[];
  onClose: () => void;
}

export const AmountChangeHistoryDialog = ({ contents, onClose }: AmountChangeHistoryDialogProps) => (
  <LabelValueModal visible={Boolean(contents)} title="修改历史" onClose={onClose} style={styles.card}>
    <ScrollView style={styles.table}>
      <DataTable {...quietTable} columns={columns} dataSource={contents} scrollX={false} />
    </ScrollView>
  </LabelValueModal>
);

const columns: TableColumn<PlanAmountLog>[] = [
  {
    title: '修改时间',
    dataIndex: 'operateTime',
    width: 100,
    render: (time) => dateText(time, 'YYYY.MM.DD[\n]HH:mm'),
  },
  { title: '修改人', dataIndex: 'operator', width: 85 },
  {
    title: '修改金额',
    dataIndex: 'updateAmount',
    align: 'flex-end',
    render: (amount) => <Text style={styles.amount}>{money(amount)}</Text>,
  },
];

const styles = StyleSheet.create({
  card: { width: '86%', padding: spaces.s },
  table: { flexGrow: 0 },
  amount: { fontSize: 14, color: amountColor },
});
