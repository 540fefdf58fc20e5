import WarehouseIcon from 'lucide-react-native/icons/warehouse';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useProjectInFront } from '~/components/hooks/useProjectInFront';
import { RefreshList } from '~/components/lists/RefreshList';
import { navigate } from '~/navigation/navigate';
import { StockCard } from '~/screens/Stock/shared/StockCard';
import type { WarehouseRecord } from '~/services/Stock/stock';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';

/** The warehouses of the current project. */
export default function WarehouseManage() {
  const { warehouseStore } = useStores();
  const projectId = useProjectInFront();
  const load = useLoaded(() => warehouseStore.fetchWarehouseList({ projectId }), projectId);
  const edit = (data?: WarehouseRecord) => navigate('WarehouseEdit', { data, onSuccess: load.reload });
  useHeaderButton('新增仓库', () => edit(), { color: whiteColor });
  return (
    <RefreshList
      load={load}
      data={load.data ?? []}
      emptyTitle="暂无数据"
      rowKey="id"
      renderRow={({ item }) => (
        <StockCard
          icon={WarehouseIcon}
          title={item.name}
          notes={[`联系人：${item.contractPerson || '-'}`, `联系电话：${item.contractPhone || '-'}`]}
          onPress={() => edit(item)}
        />
      )}
    />
  );
}
