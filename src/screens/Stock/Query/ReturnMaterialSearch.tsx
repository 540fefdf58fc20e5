import { SearchHeader } from '~/components/search/SearchHeader';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useMaterialSearch } from '~/screens/Stock/shared/stockLists';
import { useStores } from '~/stores/useStores';
import { OwedTable } from './OwedTable';

export default function ReturnMaterialSearch({ route: { key } }: ScreenProps<'ReturnMaterialSearch'>) {
  const { list, setText, params } = useMaterialSearch(useStores().warehouseStore.returnMaterialStore);
  return (
    <>
      <SearchHeader placeholder="请输入材料名称" onChangeText={setText} onCancel={() => closeScreen(key)} />
      <OwedTable list={list} params={params} />
    </>
  );
}
