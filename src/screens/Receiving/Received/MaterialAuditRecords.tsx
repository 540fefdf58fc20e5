import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { MaterialFacts } from './facts';
import { ReceiptCountCell } from './ReceiptCountCell';

const columnsOf = (unit?: string | null): TableColumn[] => [
  { title: '审核日期', dataIndex: 'approvalDate', width: 110 },
  { title: '审核人', dataIndex: 'approvalUserName', width: 85 },
  {
    title: '审核数量',
    dataIndex: 'approvalCount',
    width: 117,
    align: 'flex-end',
    render: (count) => <ReceiptCountCell count={count || 0} unit={unit} />,
  },
  { title: '问题描述', dataIndex: 'remark', width: 214, ellipsis: false },
];

/** Who has audited one line of a receipt, and what they found. */
export default function MaterialAuditRecords({ route }: ScreenProps<'MaterialAuditRecords'>) {
  const { record = {} } = route.params;
  const { receivingMaterialStore: store } = useStores();
  const line = { id: record.id, materialCode: record.materialCode, receiptOrderId: record.receiptOrderId };
  const { data, loading, reload } = useLoaded(() => store.getMaterialApprovalList(line), line);

  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => (
        <View style={styles.page}>
          <MaterialFacts record={record} />
          <DataTable
            scrollY
            hasEmpty
            hasSideBorder={false}
            emptyCode="content"
            emptyTitle="暂无记录"
            columns={columnsOf(record.unit)}
            dataSource={data}
          />
        </View>
      )}
    </LoadState>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
