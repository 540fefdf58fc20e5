import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { Row } from '~/components/layout/Row';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import { fittedColumns } from '~/components/table/fittedColumns';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { InvoiceTypeTotal } from '~/services/Expense/invoiceManage';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { DINProMediumFont, fontSizes, spaces } from '~/theme/sizes';
import { yuan } from './yuan';

const typeColumn: TableColumn<InvoiceTypeTotal> = { title: '开票类型', dataIndex: 'typeText', width: 92, fixed: true };
const figureColumns: TableColumn<InvoiceTypeTotal>[] = [
  { title: '数量', dataIndex: 'id', width: 52 },
  { title: '金额合计', dataIndex: 'billingAmountTax', width: 108, format: 'price' },
  { title: '税额合计', dataIndex: 'taxAmount', width: 96, format: 'price' },
];

/** What the types and the margins take of the screen. */
const BESIDE_FIGURES = 118;

/** What a project has received and issued in invoices. */
export default function InvoiceTotal({ route }: ScreenProps<'InvoiceTotal'>) {
  const { projectId } = route.params;
  const { invoiceStore } = useStores();
  const { data, loading, reload } = useLoaded(() => invoiceStore.invoiceTotal({ projectId }), projectId);
  if (!data) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <PrimaryBox>
      <ScrollView contentContainerStyle={styles.content}>
        <TotalCard
          title="进项发票统计"
          color="#21A663"
          count={data.incomeCount}
          amount={data.incomeBillingAmountTax}
          types={data.incomeList}
        />
        <TotalCard
          title="销项发票统计"
          color="#EF7B2B"
          count={data.salesCount}
          amount={data.salesBillingAmountTax}
          types={data.salesList}
        />
      </ScrollView>
    </PrimaryBox>
  );
}

interface TotalCardProps {
  title: string;
  color: string;
  count?: number | null;
  amount: unknown;
  types?: readonly InvoiceTypeTotal[] | null;
}

const TotalCard = ({ title, color, count, amount, types }: TotalCardProps) => {
  const { width } = useScreenSize();
  const columns = [typeColumn, ...fittedColumns(figureColumns, width - BESIDE_FIGURES)];
  return (
    <View style={styles.card}>
      <Row style={[styles.line, { backgroundColor: color }]}>
        <Text style={[styles.band, styles.title]}>{title}</Text>
        <Text style={styles.band}>共{count ?? '-'}张</Text>
      </Row>
      <Row style={styles.line}>
        <Text style={styles.label}>发票总额</Text>
        <Text style={styles.amount}>{yuan(amount)}</Text>
      </Row>
      {types?.length ? <DataTable columns={columns} dataSource={types} rowKey={(_, index) => index} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { padding: spaces.edge, gap: spaces.m },
  card: {
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderWidth: 1,
    borderColor: dividerColor,
    overflow: 'hidden',
  },
  line: { alignItems: 'center', justifyContent: 'space-between', padding: spaces.edge },
  band: { fontSize: fontSizes.body, color: whiteColor },
  title: { fontWeight: 'bold' },
  label: { fontSize: fontSizes.body, color: grayTextColor },
  amount: { fontSize: 22, fontFamily: DINProMediumFont },
});
