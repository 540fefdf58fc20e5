import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SettlementListRow } from '~/services/Payment/settlement';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { settlementNameColumn } from './shared/settlementNameColumn';

const columns: TableColumn<SettlementListRow>[] = [
  settlementNameColumn,
  { title: '结算金额(元)', dataIndex: 'settlementAmount', width: 100, format: 'price' },
  { title: '结算人', dataIndex: 'creatorName', width: 100, align: 'center' },
];

/** The settlements that one addition of a settlement stands for. */
export default function StatementApprovalDetail({ route }: ScreenProps<'StatementApprovalDetail'>) {
  const { settlementIds, projectId } = route.params;
  const { settlementManageStore } = useStores();
  const query = { settlementIds, projectId };
  const {
    data: rows,
    loading,
    reload,
  } = useLoaded(() => settlementManageStore.fetchSettlementApprovalList(query), query);

  return (
    <View style={styles.page}>
      <LoadState loading={loading} onRefresh={reload}>
        {() =>
          rows?.length ? (
            <ScrollView>
              <DataTable hasSideBorder columns={columns} dataSource={rows} />
            </ScrollView>
          ) : (
            <EmptyView code="content" title="暂无数据" />
          )
        }
      </LoadState>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
});
