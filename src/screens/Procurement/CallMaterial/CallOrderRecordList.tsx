import { useFormProject } from '~/components/hooks/useFormProject';
import type { TableColumn } from '~/components/table/tableProps';
import { push } from '~/navigation/navigate';
import { FilteredTable } from '~/screens/Procurement/Waiting/shared/FilteredTable';
import { dateFilter } from '~/screens/Procurement/Waiting/shared/lineColumns';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { dayColumn, statusColumn, statusFilter, supplierFilter } from './listParts';
import type { OfProject } from './routes';
import { CallMaterialDetailsStatusEnums } from './shared/statuses';

/** A project's call orders of the first version. */
export function CallOrderRecordList(given: OfProject & { frozen?: boolean }) {
  const { callMaterialStore } = useStores();
  const store = callMaterialStore.calledListStore;
  const { projectId, projectName } = useFormProject(given);
  const refresh = () => quietly(store.refreshList());
  const open = ({ id, approvalId }: CallOrder) => {
    // Pushed, since the detail of an order that was just changed may lie below the records.
    if (approvalId) push('ApprovalDetail', { processId: approvalId, onDetailChanged: refresh });
    else push('CallMaterialDetails', { id: id as string, doRefresh: refresh, projectId, projectName });
  };

  return (
    <FilteredTable
      hasSideBorder
      frozen={given.frozen}
      fields={[supplierFilter(projectId), dateFilter('时间选择'), statuses]}
      store={store}
      params={{ projectId }}
      columns={columns}
      rowKey="id"
      onRow={(order) => ({ onPress: () => open(order) })}
    />
  );
}

const statuses = statusFilter(Object.values(CallMaterialDetailsStatusEnums));

const columns = [
  { title: '供应商名称', dataIndex: 'supplierName' },
  { ...dayColumn, dataIndex: 'calledDate' },
  statusColumn,
  { title: '叫料人', dataIndex: 'creatorName' },
  { title: '材料种类', dataIndex: 'materialTypeNum' },
  { title: '材料摘要', dataIndex: 'materialNameJoin' },
].map((column): TableColumn<CallOrder> => ({ ...column, width: 105, align: 'center' }));
