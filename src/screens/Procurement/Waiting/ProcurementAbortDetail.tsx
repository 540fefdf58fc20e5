import { StyleSheet } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { AbortRecord } from '~/services/Procurement/procurementWait';
import { useStores } from '~/stores/useStores';
import { dangerColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { dayOf, MaterialHead, Page } from './parts';
import { PurchaseCountCell } from './shared/PurchaseCountCell';

const columns: TableColumn<AbortRecord>[] = [
  {
    title: '放弃数量',
    flex: 1,
    align: 'center',
    render: (_, row) => <PurchaseCountCell count={row.quantity} record={row} />,
  },
  { title: '放弃时间', dataIndex: 'gmtCreate', flex: 1.2, render: dayOf },
  { title: '放弃人', dataIndex: 'userName', flex: 0.9 },
  { title: '终止说明', dataIndex: 'remark', flex: 1.4, ellipsis: false, render: (remark) => remark || '/' },
];

/** The quantities of one material that were given up: when, by whom and why. */
export default function ProcurementAbortDetail({ route }: ScreenProps<'ProcurementAbortDetail'>) {
  const { id } = route.params;
  const { procurementWaitStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(
    () => procurementWaitStore.fetchProcurementAbortDetail({ supplierMaterial: id }),
    id,
  );
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (isEmptyRecord(data)) return <GoneView />;
  return (
    <Page>
      <MaterialHead material={data} total={data?.quantity} label="放弃数量">
        <Text style={styles.stamp}>已终止</Text>
      </MaterialHead>
      {data?.list?.length ? <DataTable scrollY scrollX={false} columns={columns} dataSource={data.list} /> : null}
    </Page>
  );
}

const styles = StyleSheet.create({
  stamp: {
    paddingHorizontal: spaces.xs,
    borderWidth: 1.5,
    borderColor: dangerColor,
    borderRadius: 4,
    fontSize: fontSizes.small,
    fontWeight: 'bold',
    color: dangerColor,
    transform: [{ rotate: '-10deg' }],
  },
});
