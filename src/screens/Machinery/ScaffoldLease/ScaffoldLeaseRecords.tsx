import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { FilterBar } from '~/components/filter/FilterBar';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import type { PagedListStore } from '~/framework/PagedListStore';
import { navigate } from '~/navigation/navigate';
import type { ScaffoldLeaseDoc } from '~/services/Machinery/lease';
import { useStores } from '~/stores/useStores';
import { formatDate } from '~/utils/date';
import { quietly } from '~/utils/quietly';
import type { Kind } from './kinds';
import { TypeConfig, Types } from './kinds';
import { daysFilter, lessorFilter } from './shared/filters';
import { LeaseTabs } from './shared/LeaseTabs';

/** The project's scaffold documents, a list for each kind. */
export default function ScaffoldLeaseRecords() {
  const { leaseListStore, leaseReturnListStore, leaseRepairListStore } = useStores().leasesStore;
  const stores = { 1: leaseListStore, 2: leaseReturnListStore, 3: leaseRepairListStore };
  // A changed document can be of another kind, and so in another tab that is open already.
  const refresh = () => {
    for (const store of Object.values(stores)) if (store.params.nature) quietly(store.refreshList());
  };
  return (
    <LeaseTabs
      pages={Types.map(({ label, value }) => ({
        heading: label,
        content: <ScaffoldLeaseList kind={value} store={stores[value]} onRefresh={refresh} />,
      }))}
    />
  );
}

interface ListProps {
  kind: Kind;
  store: PagedListStore<ScaffoldLeaseDoc>;
  onRefresh: () => void;
}

const ScaffoldLeaseList = observer(function ScaffoldLeaseList({ kind, store, onRefresh }: ListProps) {
  const { projectId } = useStores();
  const { dateText } = TypeConfig[kind];
  const columns = useMemo(
    (): TableColumn<ScaffoldLeaseDoc>[] => [
      { title: '单据名称', dataIndex: 'name', width: 120 },
      { title: '出租商', dataIndex: 'supplierName', width: 148 },
      {
        title: dateText,
        dataIndex: 'date',
        width: 86,
        adjust: true,
        render: (date) => String(formatDate(date, 'YYYY/MM/DD') || ''),
      },
      { title: '租赁物摘要', dataIndex: 'materialNameJoin', width: 188 },
      { title: '登记人', dataIndex: 'creatorName', width: 96 },
    ],
    [dateText],
  );

  return (
    <>
      <FilterBar
        fields={[{ key: 'name', label: '单据名', comType: 'input' }, lessorFilter(projectId), daysFilter(dateText)]}
        onConfirm={(filters) => quietly(store.getSearchList(filters))}
      />
      <PagedListView
        store={store}
        params={{ nature: Number(kind) }}
        columns={columns}
        emptyTitle="暂无内容"
        onRow={({ id }) => (id ? { onPress: () => navigate('OtherLeasesDetail', { id, onRefresh }) } : null)}
      />
    </>
  );
});
