import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { grayTextColor, whiteColor } from '~/theme/colors';
import type { ReceiptKind } from './routes';

type Bearer = { supplierName?: string | null; teamName?: string | null };

const namesOf = (bearers?: readonly Bearer[] | null) =>
  bearers
    ?.map((bearer) => bearer.supplierName || bearer.teamName)
    .filter(Boolean)
    .join('、');

const centred = (title: string, dataIndex: string, width?: number, more?: TableColumn): TableColumn => ({
  title: () => <Text style={styles.title}>{title}</Text>,
  dataIndex,
  width,
  align: 'center',
  ellipsis: false,
  ...more,
});

const columnsOf: Record<ReceiptKind, TableColumn[]> = {
  laborWage: [centred('结算月份', 'month', 180, { format: 'date' }), centred('结算金额', 'settlementWages')],
  pointWorker: [
    centred('供应商名称', 'supplierName', 120),
    centred('用工日期', 'useDate', 120),
    centred('费用承担班组/工程', 'bearTeams', 120, { render: namesOf }),
    centred('金额', 'totalAmount', 120),
    centred('派工班组', 'dispatchTeamName', 120),
  ],
  rewardFine: [
    centred('奖罚日期', 'date', 100),
    centred('类型', 'rewardFineTypeText', 60),
    centred('奖罚金额', 'amount', 80),
    centred('奖罚原因', 'reason'),
  ],
  behalfPay: [
    centred('委托商名称', 'entrustSupplierName', 100),
    centred('付款日期', 'payDate', 60),
    centred('付款金额', 'amount', 80),
  ],
};

/** The sheets behind one figure of a settlement. */
export default function SettlementReceipts({ route, navigation }: ScreenProps<'SettlementReceipts'>) {
  const { initData, type } = route.params;
  return (
    <View style={styles.page}>
      <ScrollView>
        <DataTable columns={columnsOf[type] ?? []} dataSource={initData} rowKey={(_, index) => index} />
      </ScrollView>
      <FooterButton text="确定" onPress={() => onBack(navigation)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  title: { fontSize: 14, textAlign: 'center', color: grayTextColor },
});
