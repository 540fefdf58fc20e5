import { EnhancedTable, type EnhancedTableProps } from './EnhancedTable';
import { FixedColumnTable } from './FixedColumnTable';
import type { AnyRow } from './tableProps';
import { VirtualTable } from './VirtualTable';

export interface DataTableProps<Row = AnyRow> extends Omit<EnhancedTableProps<Row>, 'dataSource'> {
  /** The rows, or the sections of a table with `isSection`. */
  dataSource?: readonly Row[] | null;
  /** Lets the table be turned to full screen and its columns be chosen. */
  enhance?: boolean;
}

/** Records as a table, laid out by its columns. */
export function DataTable<Row = AnyRow>({ enhance, useFlat, dataSource, ...rest }: DataTableProps<Row>) {
  const table = { ...rest, dataSource: dataSource ?? [] };
  if (enhance) return <EnhancedTable {...table} useFlat={useFlat} />;
  return useFlat || table.isSection ? <VirtualTable {...table} /> : <FixedColumnTable {...table} />;
}
