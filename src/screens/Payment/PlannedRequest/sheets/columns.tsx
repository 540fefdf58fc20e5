import { StyleSheet, TouchableOpacity } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate, push } from '~/navigation/navigate';
import { dateText } from '~/screens/Payment/Plan/shared/figures';
import type { SettlementShare, WageSettlementSheet } from '~/services/Payment/paymentRequest';
import { primaryColor } from '~/theme/colors';

const DateLink = ({ date, onPress }: { date?: string | null; onPress: () => unknown }) => (
  <TouchableOpacity hitSlop={12} onPress={onPress} accessibilityRole="link">
    <Text style={styles.link}>{dateText(date, 'YYYYMMDD') || '查看'}</Text>
  </TouchableOpacity>
);

export const settlementColumns: TableColumn<SettlementShare>[] = [
  {
    title: '结算日期',
    dataIndex: 'settlementDate',
    width: 90,
    align: 'center',
    render: (date, { settlementId: id }) => (
      <DateLink date={date} onPress={() => id && navigate('SettlementDetail', { id })} />
    ),
  },
  { title: '本期结算额', dataIndex: 'settlementAmount', width: 100, format: 'price' },
  { title: '本期结算应付额', dataIndex: 'payableAmount', format: 'price' },
];

// Pushed, since the request's own approval may lie below.
const openWages = ({ id, processId }: WageSettlementSheet) =>
  processId ? push('ApprovalDetail', { processId }) : navigate('LaborWageSettlement', { id });

export const wageColumns: TableColumn<WageSettlementSheet>[] = [
  {
    title: '结算月份',
    dataIndex: 'month',
    align: 'center',
    render: (month, sheet) => <DateLink date={month} onPress={() => openWages(sheet)} />,
  },
  { title: '结算金额', dataIndex: 'settlementWages', format: 'price' },
];

const styles = StyleSheet.create({ link: { fontSize: 14, color: primaryColor } });
