import { useMemo } from 'react';
import { PagedListView } from '~/components/lists/PagedListView';
import type { PagedListStore } from '~/framework/PagedListStore';
import { navigate } from '~/navigation/navigate';
import { idOrPlace, materialColumn, quantityColumn, toReturnColumn } from '~/screens/Stock/shared/stockLists';
import type { StockItem } from '~/services/Stock/stock';

export function OwedTable({ list, params }: { list: PagedListStore<StockItem>; params?: object }) {
  const columns = useMemo(
    () => [materialColumn(list), quantityColumn('库存数量', 'count', 110), toReturnColumn()],
    [list],
  );
  return (
    <PagedListView<StockItem>
      store={list}
      params={params}
      columns={columns}
      rowKey={idOrPlace}
      onRow={({ id }) => (id ? { onPress: () => navigate('ReturnMaterialDetail', { id }) } : null)}
    />
  );
}
