import { useLoaded } from '~/components/hooks/useLoaded';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { plainColumn, quantityColumn } from '~/screens/Stock/shared/stockLists';
import { useStores } from '~/stores/useStores';
import { StockItemPage } from './StockItemPage';

const columns = [plainColumn('领用人', 'recipient'), quantityColumn('待归还数量', 'count')];

/** Who still holds how much of a material. */
export default function ReturnMaterialDetail({ route: { params } }: ScreenProps<'ReturnMaterialDetail'>) {
  const { warehouseStore } = useStores();
  const load = useLoaded(() => warehouseStore.fetchReturnMaterialDetail({ id: params.id }), params.id);
  return (
    <StockItemPage
      load={load}
      title="出库单明细"
      columns={columns}
      quantity={(count, unit) => `${count ?? '-'}${unit}`}
    />
  );
}
