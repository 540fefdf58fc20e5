import { useState } from 'react';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { navigate, push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { kindOfRoute, selectionRouteOf, stockDirections } from '~/screens/Stock/shared/kinds';
import { WarehouseChips } from '~/screens/Stock/shared/stockLists';
import { useStores } from '~/stores/useStores';
import { selectionLookOf } from './pickerLooks';
import type { StockSelectionRoute } from './routes';
import { StockPicker } from './StockPicker';

/** Chooses the materials of a document, of any kind. */
export default function StockSelection({ route: { key, name } }: ScreenProps<StockSelectionRoute>) {
  const kind = kindOfRoute(name);
  const { source } = useStores()[kind.way.store].kinds[kind.type];
  const [stockId, setStockId] = useState('');
  const hasChips = kind.name === 'ReceivingOut' || kind.name === 'TransferOut';
  useHeaderButton(kind.name === 'DirectIn' && '新增材料', () =>
    navigate('DirectInWarehouseMaterialAdd', { type: 'select' }),
  );
  // The selection that a form opens above this one shows the same list.
  useShownAgain(() => setStockId(String(source.params.stockId ?? '')));
  const search = () => {
    // What is picked there may lie in any warehouse.
    setStockId('');
    push(`${selectionRouteOf(kind)}Search`);
  };
  return (
    <>
      <SearchButtonBar white text="请输入材料名称" onPress={search} />
      {hasChips && <WarehouseChips value={stockId} onChange={setStockId} />}
      <StockPicker
        kind={kind}
        look={selectionLookOf(kind)}
        list={source}
        params={hasChips ? { stockId } : {}}
        onOpenForm={() => (kind.way === stockDirections.in ? replaceScreen(key, kind.form) : navigate(kind.form))}
      />
    </>
  );
}
