import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { ActionBar } from '~/components/controls/ActionBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useRight } from '~/components/hooks/useRight';
import type { RowKey, TableColumn } from '~/components/table/tableProps';
import { navigate, replaceScreen } from '~/navigation/navigate';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { CallMaterialBidRegistrationPermissions } from '~/utils/permissions';
import { FilteredTable } from './shared/FilteredTable';
import { dateFilter, lineColumns, nameFilter } from './shared/lineColumns';
import { PurchaseCountCell } from './shared/PurchaseCountCell';
import { useShareLines } from './useShareLines';

const fields = [nameFilter, dateFilter('进场时间')];

interface WaitingPurchaseListProps {
  routeKey: string;
  projectId?: string;
  projectName?: string;
}

/** What waits to be bought; the ticked lines are shared, bought piecemeal or called from a supplier. */
export const WaitingPurchaseList = observer(function WaitingPurchaseList({
  routeKey,
  ...given
}: WaitingPurchaseListProps) {
  const { procurementWaitStore: waiting, permissionStore } = useStores();
  const project = useFormProject(given);
  const { projectId } = project;
  const lines = waiting.waitProcurementStore;
  const mayBuy = useRight('piecemeal_create', projectId);
  const mayCall = permissionStore.checkPermission(CallMaterialBidRegistrationPermissions);
  const selectedList = waiting.selectedIn(projectId);
  const share = useShareLines(selectedList);

  const columns = useMemo((): TableColumn<MaterialRow>[] => {
    const onRefresh = () => lines.refreshList().catch(() => {});
    const openDetail = (row: MaterialRow) =>
      navigate('ProcurementWaitDetail', { id: row.supplierMaterial as string, projectId, onRefresh });
    return [
      lineColumns.category,
      {
        title: '材料名称',
        width: 140,
        render: (_, row) => <MaterialNameCell data={row} hasTag={false} hasShareTag={Boolean(row.shareId)} />,
      },
      {
        title: '待采购量',
        width: 92,
        align: 'center',
        render: (_, row) => <PurchaseCountCell count={row.applyCount} record={row} onPress={() => openDetail(row)} />,
      },
      lineColumns.arrival,
      lineColumns.brand,
    ];
  }, [lines, projectId]);

  const buy = () => replaceScreen(routeKey, 'PiecemealCreate', { initSelectList: selectedList, ...project });
  const call = () => {
    replaceScreen(routeKey, 'AddCallMaterial', { itemsList: selectedList, ...project });
    waiting.clearSelected(projectId);
  };

  return (
    <>
      <FilteredTable
        store={lines}
        params={{ projectId, purchaseStatus: 0 }}
        fields={fields}
        columns={columns}
        rowSelection={{
          selectedRowKeys: selectedList.map(({ id }) => id as RowKey),
          onChange: (ids) => waiting.changeSelectedList(ids, projectId),
        }}
        onRow={(row) => ({ onPress: () => waiting.setSelectedList(row, projectId) })}
      />
      {(mayBuy || mayCall) && (
        <ActionBar
          disabled={!selectedList.length}
          note={selectedList.length > 0 && `已选${selectedList.length}种材料`}
          actions={[
            { text: '分享', onPress: share },
            mayBuy && { text: '零星采购', onPress: buy, isMain: true },
            mayCall && { text: '叫料', onPress: call },
          ]}
        />
      )}
    </>
  );
});
