import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import type { MaterialRow } from '~/services/Material/material';
import { isEmpty } from '~/utils/objects';
import { getSpan } from './shared/itemRows';
import { LeaseItemNameCell } from './shared/LeaseItemNameCell';

interface LeaseItemsTableProps {
  value?: readonly MaterialRow[] | null;
  columns: readonly MaterialTableColumn[];
  materialTitle?: string;
}

/** The items of a document, to be read. The repairs of one item share its name. */
export function LeaseItemsTable({ value, columns, materialTitle = '材料/规格' }: LeaseItemsTableProps) {
  const rows = value ?? [];
  const tableColumns: TableColumn<MaterialRow>[] = [
    {
      title: materialTitle,
      width: 170,
      render: (_, data, index) => ({
        props: { rowSpan: getSpan(rows, index) },
        children: <LeaseItemNameCell data={data} materialPlaceholder="-" />,
      }),
    },
    ...columns.map(
      ({ label, dataIndex, type, width = 80 }): TableColumn<MaterialRow> => ({
        title: label,
        dataIndex,
        width,
        render: (cell, row) => {
          if (isEmpty(cell)) return '-';
          return type === 'numberInput' ? `${cell}${row.unitName ?? row.unit ?? ''}` : cell;
        },
      }),
    ),
  ];
  return (
    <DataTable
      columns={tableColumns}
      dataSource={rows}
      rowKey={(_, index) => index}
      rowHeight={80}
      hasSideBorder={false}
    />
  );
}
