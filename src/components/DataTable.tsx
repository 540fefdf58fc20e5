import { EnhancedTable, type EnhancedTableProps } from './EnhancedTable';
import { FixedColumnTable } from './FixedColumnTable';
import type { AnyRow } from './tableProps';
import { VirtualTable } from './VirtualTable';

export interface DataTableProps<Row = AnyRow> extends EnhancedTableProps<Row> {
  /** Lets the table be turned to full screen and its columns be chosen. */
  enhance?: boolean;
}

/** Records as a table, laid out by its columns. */
export function DataTable<Row = AnyRow>({ enhance, ...table }: DataTableProps<Row>) {
  if (enhance) return <EnhancedTable {...table} />;
  const { useFlat, ...rest } = table;
  return useFlat || rest.isSection ? <VirtualTable {...rest} /> : <FixedColumnTable {...rest} />;
}
