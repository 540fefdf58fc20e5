import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { DataTable } from '~/components/table/DataTable';
import type { RowKey, TableEmptyProps } from '~/components/table/tableProps';
import { onlyIdOf } from '~/screens/Receiving/shared/receiptLines';
import type { MaterialRow } from '~/services/Material/material';
import { nameColumn, remainderColumn, unitColumn } from './columns';
import type { Selection } from './Selection';

interface ChoiceTableProps extends Pick<TableEmptyProps, 'emptyCode' | 'emptyTitle'> {
  rows: readonly MaterialRow[];
  /** Of the whole list, however few rows a search shows. */
  count: number;
  /** Materials delivered before have no remainder. */
  isHistory?: boolean;
  selection: Selection;
}

/** A supplier's materials, to be ticked. */
export const ChoiceTable = observer(function ChoiceTable({
  rows,
  count,
  isHistory,
  selection,
  ...empty
}: ChoiceTableProps) {
  const { keys } = selection;
  const columns = useMemo(
    () => [nameColumn(count), isHistory ? unitColumn : remainderColumn((row) => selection.remainderOf(row))],
    [count, isHistory, selection],
  );
  const choose = (next: readonly RowKey[]) => selection.choose(next, rows);
  const toggle = (key: string) => choose(keys.includes(key) ? keys.filter((one) => one !== key) : [...keys, key]);

  return (
    <DataTable
      {...empty}
      hasEmpty
      scrollY
      scrollX={false}
      hasSideBorder={false}
      columns={columns}
      dataSource={rows}
      rowKey={onlyIdOf}
      rowSelection={{ selectedRowKeys: keys, onChange: choose }}
      onRow={(row) => ({ onPress: () => toggle(onlyIdOf(row)) })}
    />
  );
});
