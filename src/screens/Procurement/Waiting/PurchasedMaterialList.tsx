import { useEffect, useRef } from 'react';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { FilteredTable } from './shared/FilteredTable';
import { dateFilter, lineColumns, methodFilter, nameFilter } from './shared/lineColumns';
import { PurchaseCountCell } from './shared/PurchaseCountCell';

const fields = [nameFilter, dateFilter('进场时间'), methodFilter];

const countColumn = (title: string, dataIndex: string): TableColumn<MaterialRow> => ({
  title,
  dataIndex,
  width: 92,
  align: 'center',
  render: (count, row) => <PurchaseCountCell count={count} record={row} />,
});

const columns = [
  lineColumns.category,
  lineColumns.material,
  lineColumns.brand,
  countColumn('待采购数量', 'applyCount'),
  countColumn('已采购数量', 'purchaseCount'),
  lineColumns.arrival,
  { title: '操作人', dataIndex: 'purchaser', width: 76 },
  lineColumns.method(),
  lineColumns.photos,
];

function openPurchase({ purchaseMethod, purchaseOrderId, bizProcessId }: MaterialRow, projectId?: string) {
  const id = purchaseOrderId as string;
  if (Number(purchaseMethod) === 1) navigate('PiecemealDetail', { id, projectId });
  if (Number(purchaseMethod) !== 2) return;
  if (bizProcessId) navigate('ApprovalDetail', { processId: bizProcessId as string });
  else navigate('CallMaterialDetails', { id });
}

/** The lines that were bought or given up; a tap leads to the purchase. */
export function PurchasedMaterialList({ isActive, projectId }: { isActive: boolean; projectId?: string }) {
  const { procurementedStore: lines, waitProcurementStore: waiting } = useStores().procurementWaitStore;

  // What was given up in the other tab has moved here meanwhile.
  const wasShown = useRef(false);
  useEffect(() => {
    if (isActive && wasShown.current) quietly(lines.refreshList());
    wasShown.current ||= isActive;
  }, [isActive, lines]);
  // What a cancelled purchase had taken waits again.
  useShownAgain(() => isActive && quietly(lines.refreshList(), waiting.refreshList()));

  return (
    <FilteredTable
      store={lines}
      frozen={!isActive}
      params={{ projectId, purchaseStatus: 1 }}
      fields={fields}
      columns={columns}
      onRow={(row) => ({ onPress: () => openPurchase(row, projectId) })}
    />
  );
}
