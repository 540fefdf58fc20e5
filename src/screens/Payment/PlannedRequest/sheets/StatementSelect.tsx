import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import type { RowKey } from '~/components/table/tableProps';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { settlementColumns } from './columns';
import { SheetChoice, sheetTable } from './SheetPages';

export default observer(function StatementSelect({ route }: ScreenProps<'StatementSelect'>) {
  const { initData, supplierId, projectId, contractId, callBack } = route.params;
  const sheets = useOwnList(useStores().paymentRequestStore.settlementListStore);
  const [ticked, setTicked] = useState<readonly RowKey[]>(() => initData?.map(({ id }) => id) ?? []);
  // A reload goes back to the first page; what was ticked further down is not lost by it.
  const [known] = useState(() => new Map(initData?.map((sheet) => [sheet.id, sheet])));
  for (const sheet of sheets.list) known.set(sheet.id, sheet);

  const loaded = new Set(sheets.list.map(({ id }) => id));
  const hasMore = Object.keys(sheets.listPage).length < sheets.pageCount;
  const toCome = hasMore ? [...known.values()].filter(({ id }) => !loaded.has(id)) : [];
  const chosen = [...sheets.list, ...toCome].filter(({ id }) => ticked.includes(id));

  return (
    <SheetChoice chosen={sheets.initLoading === 0 && chosen.length > 0 && chosen} callBack={callBack}>
      <PagedListView
        {...sheetTable}
        store={sheets}
        params={{ supplierId, projectId, contractId, isApply: 0 }}
        columns={settlementColumns}
        rowSelection={{ selectedRowKeys: ticked, onChange: setTicked }}
      />
    </SheetChoice>
  );
});
