import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { WarehouseRecord } from '~/services/Stock/stock';
import { useStores } from '~/stores/useStores';
import { StockPickRow } from './StockPickRow';

export default function SelectWarehouse({ route: { key, params } }: ScreenProps<'SelectWarehouse'>) {
  const { warehouseStore } = useStores();
  const load = useLoaded(() => warehouseStore.fetchWarehouseList());
  const choose = (warehouse: WarehouseRecord) => {
    params.onSelect?.(warehouse);
    closeScreen(key);
  };
  return (
    <RefreshList
      load={load}
      data={load.data ?? []}
      emptyTitle="暂无仓库"
      rowKey="id"
      renderRow={({ item }) => <StockPickRow name={item.name} onPress={() => choose(item)} />}
    />
  );
}
