import { useState } from 'react';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { closeScreen, push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { kindOfRoute, selectionRouteOf, stockDirections } from '~/screens/Stock/shared/kinds';
import { WarehouseChips } from '~/screens/Stock/shared/stockLists';
import { useStores } from '~/stores/useStores';
import { selectionLookOf } from './pickerLooks';
import type { StockSelectionRoute } from './routes';
import { StockPicker } from './StockPicker';
import { useStockDraft } from './useStockDraft';

/** Chooses the materials of a document, of any kind. */
export default function StockSelection({ route: { key, name, params } }: ScreenProps<StockSelectionRoute>) {
  const kind = kindOfRoute(name);
  const { source } = useStores()[kind.way.store].kinds[kind.type];
  const draft = useStockDraft(kind, params.draft);
  const { projectId } = draft.project;
  const [stockId, setStockId] = useState('');
  const hasChips = kind.name === 'ReceivingOut' || kind.name === 'TransferOut';

  const done = () => {
    // The form that has opened this selection lies below.
    if (params.draft) closeScreen(key);
    else if (kind.way === stockDirections.in) replaceScreen(key, kind.form, { draft });
    else push(kind.form, { draft });
  };
  useHeaderButton(kind.name === 'DirectIn' && '新增材料', () =>
    push('DirectInWarehouseMaterialAdd', { type: 'select', draft }),
  );
  const search = () => {
    // What is picked there may lie in any warehouse.
    setStockId('');
    push(`${selectionRouteOf(kind)}Search`, { draft, selection: params.draft && key });
  };
  return (
    <>
      <SearchButtonBar white text="请输入材料名称" onPress={search} />
      {hasChips && <WarehouseChips project={draft.project} value={stockId} onChange={setStockId} />}
      <StockPicker
        kind={kind}
        draft={draft}
        look={selectionLookOf(kind)}
        list={source}
        params={hasChips ? { projectId, stockId } : { projectId }}
        onDone={done}
      />
    </>
  );
}
