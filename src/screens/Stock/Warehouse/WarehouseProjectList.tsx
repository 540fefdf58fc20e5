import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { StockProject } from '~/services/Stock/stock';
import { useStores } from '~/stores/useStores';
import { StockPickRow } from './StockPickRow';

/** Chooses the project that a transfer goes to. */
export default function WarehouseProjectList({ route: { key, params } }: ScreenProps<'WarehouseProjectList'>) {
  const { warehouseStore } = useStores();
  const load = useLoaded(() => warehouseStore.fetchWarehouseProjectList(params.projectId));
  const choose = (project: StockProject) => {
    params.onSelectProject?.(project);
    closeScreen(key);
  };
  return (
    <RefreshList
      load={load}
      data={load.data ?? []}
      emptyTitle="暂无其他项目"
      rowKey="projectId"
      renderRow={({ item }) => <StockPickRow name={item.projectName} onPress={() => choose(item)} />}
    />
  );
}
