import { observer } from 'mobx-react-lite';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import { FilteredTable } from '~/screens/Procurement/Waiting/shared/FilteredTable';
import { dateFilter } from '~/screens/Procurement/Waiting/shared/lineColumns';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { useStores } from '~/stores/useStores';
import { statusBarWhiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { dayColumn, statusColumn, statusFilter, supplierFilter } from './listParts';
import { titleOf } from './orderForm';
import { CallMaterialListStatusEnums } from './shared/statuses';

/** The current project's call orders of the second version. */
export default observer(function ProcurementCalledList() {
  const { callMaterialStore, projectId } = useStores();
  const store = callMaterialStore.procurementCalledListStore;

  const open = (order: CallOrder) =>
    navigate('ProcurementCalledDetail', {
      orderId: order.orderId as string,
      title: titleOf(order),
      status: order.status,
      onRefresh: () => quietly(store.refreshList()),
    });

  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <FilteredTable
        fields={[supplierFilter(projectId), statuses, dateFilter('叫料日期')]}
        store={store}
        columns={columns}
        rowKey="id"
        emptyTitle="暂无叫料记录"
        onRow={(order) => ({ onPress: () => open(order) })}
      />
    </>
  );
});

const statuses = statusFilter([CallMaterialListStatusEnums.UnReceived, CallMaterialListStatusEnums.Received]);

const columns: TableColumn<CallOrder>[] = [
  { title: '单据名称', dataIndex: 'callOrderName', width: 96 },
  { title: '供应商名称', dataIndex: 'supplierName', flex: 1 },
  { ...statusColumn, width: 66 },
  { ...dayColumn, dataIndex: 'date', width: 100 },
];
