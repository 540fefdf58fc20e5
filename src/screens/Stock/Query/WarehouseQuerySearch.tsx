import { useMemo } from 'react';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchHeader } from '~/components/search/SearchHeader';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { idOrPlace, materialColumn, stockCountColumns, useMaterialSearch } from '~/screens/Stock/shared/stockLists';
import type { StockItem } from '~/services/Stock/stock';
import { useStores } from '~/stores/useStores';

export default function WarehouseQuerySearch({ route: { key } }: ScreenProps<'WarehouseQuerySearch'>) {
  const { list, setText, params } = useMaterialSearch(useStores().outWarehouseStore.materialListStore);
  const columns = useMemo(() => [materialColumn(list, 148, true), ...stockCountColumns()], [list]);
  return (
    <>
      <SearchHeader placeholder="请输入材料名称" onChangeText={setText} onCancel={() => closeScreen(key)} />
      <PagedListView<StockItem> store={list} params={params} columns={columns} rowKey={idOrPlace} />
    </>
  );
}
