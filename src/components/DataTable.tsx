import { FixedColumnTable, type FixedColumnTableProps } from './FixedColumnTable';

export function DataTable(props: FixedColumnTableProps) {
  return <FixedColumnTable {...props} />;
}
