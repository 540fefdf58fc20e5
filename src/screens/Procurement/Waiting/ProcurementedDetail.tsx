import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRight } from '~/components/hooks/useRight';
import { PagedListView } from '~/components/lists/PagedListView';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { MaterialHead, NameAndDay, Page } from './parts';
import { CellLink, PurchaseCountCell } from './shared/PurchaseCountCell';

const CONTRACT = 1;
const PIECEMEAL = 2;

function openPurchase(row: MaterialRow, projectId: string | undefined, onRefresh: () => unknown) {
  const isContract = row.type === CONTRACT;
  const id = row.orderId as string;
  if (row.processId) {
    const title = isContract ? '合同详情' : '零星采购详情';
    navigate('ApprovalDetail', { processId: row.processId as string, title, projectId });
  } else if (isContract) navigate('ContractDetail', { id });
  else navigate('PiecemealDetail', { id, projectId, onRefresh });
}

/** The purchases that bought one material. */
export default function ProcurementedDetail({ route }: ScreenProps<'ProcurementedDetail'>) {
  const { id, projectId, onRefresh } = route.params;
  const { procurementWaitStore: waiting } = useStores();
  const query = { supplierMaterial: id, projectId };
  const { data, isLoaded, loading, reload } = useLoaded(() => waiting.fetchProcurementedDetail(query), query);
  const [purchases] = useState(() => waiting.makePurchaseList());
  const contractPermission = useRight('支出合同', projectId);
  const recordPermission = useRight('piecemeal_record', projectId);
  const refresh = () => {
    reload();
    quietly(purchases.refreshList());
    onRefresh?.();
  };

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (isEmptyRecord(data)) return <GoneView />;
  const columns: TableColumn<MaterialRow>[] = [
    {
      title: '采购数量',
      flex: 1,
      align: 'center',
      render: (_, row) => <PurchaseCountCell count={row.count} record={row} isInquired={row.isInquired} />,
    },
    {
      title: '采购方式',
      flex: 1,
      align: 'center',
      render: (_, row) => (
        <PurchaseWayCell
          type={row.type}
          contractPermission={contractPermission}
          recordPermission={recordPermission}
          onPress={() => openPurchase(row, projectId, refresh)}
        />
      ),
    },
    {
      title: '供应商/采购时间',
      flex: 1.6,
      render: (_, row) => <NameAndDay name={row.supplierName} date={row.gmtCreate} />,
    },
  ];
  return (
    <Page>
      <MaterialHead material={data} total={data?.count} label="已采合计" />
      <PagedListView store={purchases} params={query} columns={columns} scrollX={false} />
    </Page>
  );
}

interface PurchaseWayCellProps {
  type: unknown;
  contractPermission?: boolean;
  recordPermission?: boolean;
  onPress: () => void;
}

const PurchaseWayCell = ({ type, contractPermission, recordPermission, onPress }: PurchaseWayCellProps) => (
  <View style={styles.way}>
    <Text style={styles.text}>{type === CONTRACT ? '合同采购' : '零星采购'}</Text>
    {type === CONTRACT && contractPermission && <CellLink text="查看合同" onPress={onPress} />}
    {type === PIECEMEAL && recordPermission && <CellLink text="查看记录" onPress={onPress} />}
  </View>
);

const styles = StyleSheet.create({ way: { alignItems: 'center', gap: 2 }, text: { fontSize: 14 } });
