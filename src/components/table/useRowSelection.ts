import { useStable } from '../hooks/useStable';
import { keyOf } from './tableLayout';
import type { AnyRow, RowKey, RowSelection, TableProps } from './tableProps';

/** Which rows are selected, and what their boxes and the one above them do. */
export function useRowSelection(rows: readonly AnyRow[], rowKey: TableProps['rowKey'], selection?: RowSelection) {
  const selected = new Set<RowKey>(selection?.selectedRowKeys);
  const keys = selection ? rows.map((row, index) => keyOf(row, index, rowKey)) : [];
  const isAllChecked = keys.length > 0 && keys.every((key) => selected.has(key));
  const isSomeChecked = !isAllChecked && keys.some((key) => selected.has(key));

  const onCheck = useStable((index: number, checked: boolean) => {
    const key = keys[index];
    const others = [...selected].filter((one) => one !== key);
    selection?.onItemClick?.(rows[index], checked);
    selection?.onChange?.(checked ? [...others, key] : others, [rows[index]]);
  });

  const onCheckAll = () => {
    if (!isAllChecked) return selection?.onChange?.([...new Set([...selected, ...keys])], rows);
    const shown = new Set(keys);
    selection?.onChange?.([...selected].filter((key) => !shown.has(key)));
  };

  return {
    isChecked: (index: number) => selected.has(keys[index]),
    onCheck,
    /** For the box above the rows. */
    selectAll: selection && { checked: isAllChecked, indeterminate: isSomeChecked, onPress: onCheckAll },
  };
}
