import { SearchHeader } from '../../components/search/SearchHeader';
import { closeScreen } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { useStores } from '../../stores/useStores';
import { stockDirections } from '../Warehouse/shared/kinds';
import { useMaterialSearch } from '../Warehouse/shared/stockLists';
import { StockRecordTable, wayOfRecords } from './StockRecordTable';

export default function StockRecordSearch({
  route: { key, name },
}: ScreenProps<'InWarehouseManageSearch' | 'OutWarehouseManageSearch'>) {
  const way = wayOfRecords(name);
  const { list, setText, params } = useMaterialSearch(useStores()[way.store].records);
  return (
    <>
      <SearchHeader
        placeholder={way === stockDirections.in ? '请输入' : '请输入材料名称进行搜索'}
        onChangeText={setText}
        onCancel={() => closeScreen(key)}
      />
      <StockRecordTable way={way} list={list} params={params} />
    </>
  );
}
