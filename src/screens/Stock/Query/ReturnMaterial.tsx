import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { OwedTable } from './OwedTable';

/** What was given out and has to come back. */
export default function ReturnMaterial() {
  const { returnMaterialStore: list } = useStores().warehouseStore;
  useShownAgain(() => quietly(list.refreshList()));
  return (
    <>
      <SearchButtonBar dark text="请输入材料名称" onPress={() => navigate('ReturnMaterialSearch')} />
      <OwedTable list={list} />
    </>
  );
}
