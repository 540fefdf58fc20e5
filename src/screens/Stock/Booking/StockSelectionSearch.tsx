import { Button } from '~/components/controls/Button';
import { SearchHeader } from '~/components/search/SearchHeader';
import { closeScreen, push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { kindOfRoute } from '~/screens/Stock/shared/kinds';
import { useMaterialSearch } from '~/screens/Stock/shared/stockLists';
import { useStores } from '~/stores/useStores';
import { searchLookOf } from './pickerLooks';
import type { StockSearchRoute } from './routes';
import { StockPicker } from './StockPicker';
import { useStockDraft } from './useStockDraft';

export default function StockSelectionSearch({ route: { key, name, params: given } }: ScreenProps<StockSearchRoute>) {
  const kind = kindOfRoute(name);
  const draft = useStockDraft(kind, given.draft);
  const { selection } = given;
  const { list, text, setText, params } = useMaterialSearch(
    useStores()[kind.way.store].kinds[kind.type].source,
    draft.project,
  );
  const done = () => {
    if (selection) closeScreen(key, selection);
    else push(kind.form, { draft });
  };
  const add = () =>
    replaceScreen(key, 'DirectInWarehouseMaterialAdd', { type: 'search', name: text, draft, selection });
  const empty = {
    title: '抱歉！没有搜索到您想要的材料可以点击下方按钮进行新增',
    action: (
      <Button rounded block onPress={add}>
        新增材料
      </Button>
    ),
  };
  return (
    <>
      <SearchHeader placeholder="请输入材料名称" onChangeText={setText} onCancel={() => closeScreen(key)} />
      <StockPicker
        kind={kind}
        draft={draft}
        look={searchLookOf(kind)}
        list={list}
        params={params}
        empty={kind.name === 'DirectIn' ? empty : undefined}
        onDone={done}
      />
    </>
  );
}
