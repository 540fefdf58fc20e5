import { useMemo, useState } from 'react';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { navigate } from '~/navigation/navigate';
import {
  idOrPlace,
  materialColumn,
  plainColumn,
  quantityColumn,
  WarehouseChips,
} from '~/screens/Stock/shared/stockLists';
import type { StockItem } from '~/services/Stock/stock';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';

/** What the project holds in its warehouses. */
export default function StockQuery() {
  const list = useStores().outWarehouseStore.materialListStore;
  const [stockId, setStockId] = useState('');
  const columns = useMemo(
    () => [materialColumn(list), quantityColumn('库存数量', 'count'), plainColumn('归属仓库', 'stockName')],
    [list],
  );
  useShownAgain(() => quietly(list.refreshList()));
  useHeaderButton('待归还材料', () => navigate('ReturnMaterial'), { color: whiteColor });
  return (
    <>
      <SearchButtonBar dark text="请输入材料名称" onPress={() => navigate('WarehouseQuerySearch')} />
      <WarehouseChips value={stockId} onChange={setStockId} />
      <PagedListView<StockItem>
        store={list}
        params={{ stockId }}
        columns={columns}
        rowKey={idOrPlace}
        onRow={({ id }) =>
          id ? { onPress: () => navigate('WarehouseQueryDetail', { id, onRefresh: () => setStockId('') }) } : null
        }
      />
    </>
  );
}
