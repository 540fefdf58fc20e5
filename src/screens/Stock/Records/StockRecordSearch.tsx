import { SearchHeader } from '~/components/search/SearchHeader';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { stockDirections } from '~/screens/Stock/shared/kinds';
import { useMaterialSearch } from '~/screens/Stock/shared/stockLists';
import { useStores } from '~/stores/useStores';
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
