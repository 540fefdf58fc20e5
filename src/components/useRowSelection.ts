import { keyOf } from './tableLayout';
import type { AnyRow, RowKey, RowSelection, TableProps } from './tableProps';
import { useStable } from './useStable';

/** Which rows are selected, and what their boxes and the one above them do. */
export function useRowSelection(rows: readonly AnyRow[], rowKey: TableProps['rowKey'], selection?: RowSelection) {
  const selected = new Set<RowKey>(selection?.selectedRowKeys);
  const keys = selection ? rows.map((row, index) => keyOf(row, index, rowKey)) : [];
  const isAllChecked = keys.length > 0 && keys.every((key) => selected.has(key));

  const onCheck = useStable((index: number, checked: boolean) => {
    selection?.onItemClick?.(rows[index], checked);
    if (checked) selected.add(keys[index]);
    else selected.delete(keys[index]);
    selection?.onChange?.([...selected], [rows[index]]);
  });

  const onCheckAll = () => {
    if (!isAllChecked) return selection?.onChange?.([...new Set([...selected, ...keys])], rows);
    for (const key of keys) selected.delete(key);
    selection?.onChange?.([...selected]);
  };

  return { isChecked: (index: number) => selected.has(keys[index]), isAllChecked, onCheck, onCheckAll };
}
