import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { OwedTable } from './OwedTable';

/** What was given out and has to come back. */
export default function ReturnMaterial() {
  const { warehouseStore } = useStores();
  return (
    <>
      <SearchButtonBar dark text="请输入材料名称" onPress={() => navigate('ReturnMaterialSearch')} />
      <OwedTable list={warehouseStore.returnMaterialStore} />
    </>
  );
}
