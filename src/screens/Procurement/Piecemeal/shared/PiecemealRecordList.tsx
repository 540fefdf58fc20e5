import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import type { FieldItem } from '~/components/filter/fields';
import { useFormProject } from '~/components/hooks/useFormProject';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { FormatNumber } from '~/components/text/FormatNumber';
import { navigate } from '~/navigation/navigate';
import type { PiecemealPurchase } from '~/services/Procurement/piecemeal';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { formatDate } from '~/utils/date';
import { settlementText } from '../rules';

interface PiecemealRecordListProps {
  /** The current project unless given. */
  projectId?: string;
  projectName?: string;
}

/** The piecemeal purchases of a project. */
export function PiecemealRecordList(given: PiecemealRecordListProps) {
  const { piecemealStore } = useStores();
  const store = piecemealStore.piecemealRecordListStore;
  const { projectId, projectName } = useFormProject(given);
  const [filters, setFilters] = useState<object>();
  const fields: FieldItem[] = [
    { key: 'supplierId', label: '供应商', comType: 'supplier', supplierType: 4, projectId },
    { key: 'date', label: '采购日期', comType: 'date', keys: ['startDate', 'endDate'] },
  ];
  const onRefresh = () => store.refreshList().catch(() => {});

  return (
    <View style={styles.page}>
      <FilterBar fields={fields} onConfirm={setFilters} />
      <PagedListView
        hasSideBorder
        store={store}
        params={{ projectId, ...filters }}
        columns={columns}
        rowKey="id"
        onRow={({ id }) => ({
          onPress: () => navigate('PiecemealDetail', { id: id as string, projectId, projectName, onRefresh }),
        })}
      />
    </View>
  );
}

const columns: TableColumn<PiecemealPurchase>[] = [
  { title: '供应商名称', dataIndex: 'supplierName', width: 130, fixed: true },
  { title: '采购日期', dataIndex: 'calledDate', width: 104, render: (date) => formatDate(date) as string },
  {
    title: '采购金额',
    dataIndex: 'purchaseAmount',
    width: 100,
    align: 'flex-end',
    render: (amount) => <FormatNumber value={amount} noneText="-" />,
  },
  { title: '结算方式', dataIndex: 'settlementMethod', width: 100, render: settlementText },
  { title: '采购人', dataIndex: 'creatorName', width: 80 },
  { title: '材料种类', dataIndex: 'materialTypeNum', width: 80 },
  { title: '材料摘要', dataIndex: 'materialNameJoin', width: 160 },
];

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
