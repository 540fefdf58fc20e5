import { useMemo } from 'react';
import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import type { OnRow, TableColumn } from '~/components/table/tableProps';
import type { PagedListStore } from '~/framework/PagedListStore';
import { SupplierSearchPage } from '~/screens/Payment/shared/SupplierSearchPage';
import { listTable } from './columns';

interface SupplierSearchProps<Row> {
  list: PagedListStore<Row>;
  columnsOf: (list: PagedListStore<Row>) => TableColumn<Row>[];
  onRow?: OnRow<Row>;
}

/** Narrows a list by the supplier's name. */
export function SupplierSearch<Row>({ list, columnsOf, onRow }: SupplierSearchProps<Row>) {
  const found = useOwnList(list);
  const columns = useMemo(() => columnsOf(found), [columnsOf, found]);
  return (
    <SupplierSearchPage>
      {(supplierName) => (
        <PagedListView
          {...listTable}
          store={found}
          params={supplierName === undefined ? {} : { supplierName, budgetType: '20' }}
          columns={columns}
          onRow={onRow}
        />
      )}
    </SupplierSearchPage>
  );
}
