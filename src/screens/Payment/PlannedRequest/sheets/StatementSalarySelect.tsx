import { useState } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { RowKey } from '~/components/table/tableProps';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { WITHOUT_CONTRACT } from '../shared/codes';
import { wageColumns } from './columns';
import { SheetChoice, sheetTable } from './SheetPages';

export default function StatementSalarySelect({ route }: ScreenProps<'StatementSalarySelect'>) {
  const { initData, supplierId, projectId, contractId, callBack } = route.params;
  const { paymentRequestStore } = useStores();
  const scope = { supplierId, projectId, contractId: contractId === WITHOUT_CONTRACT ? undefined : contractId };
  const { data, isLoaded, loading, reload } = useLoaded(() => paymentRequestStore.fetchStatementSalary(scope), scope);
  const [ticked, setTicked] = useState<readonly RowKey[]>(() => initData?.map(({ id }) => id) ?? []);
  const sheets = data?.list ?? [];

  return (
    <SheetChoice chosen={isLoaded && sheets.filter(({ id }) => ticked.includes(id))} callBack={callBack}>
      <LoadState loading={loading} onRefresh={reload}>
        {() => (
          <DataTable
            {...sheetTable}
            scrollY
            hasEmpty
            emptyCode="content"
            emptyTitle="暂无数据"
            columns={wageColumns}
            dataSource={sheets}
            rowSelection={{ selectedRowKeys: ticked, onChange: setTicked }}
          />
        )}
      </LoadState>
    </SheetChoice>
  );
}
