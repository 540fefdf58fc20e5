import { useMemo } from 'react';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import type { RowInfo } from '~/components/lists/DataList';
import { PagedListView } from '~/components/lists/PagedListView';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ContractListRow } from '~/services/Contract/contract';
import { contractCategories } from '~/services/Contract/contract';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { CONTRACTCACHEKEY } from '~/utils/searchHistory';
import { ClientContractRow } from './sideRows';

export default function ContractList({ route }: ScreenProps<'ContractList'>) {
  const { projectId, type } = route.params;
  const { contractStore } = useStores();
  const [store, searchStore] = useMemo(
    () => [0, 1].map(() => contractStore.getContractPageStoreV2(projectId, type)),
    [contractStore, projectId, type],
  );
  const row = ({ item }: RowInfo<ContractListRow>) => (
    <ClientContractRow contract={item} onRefresh={() => quietly(store.refreshList())} />
  );

  useHeaderButton('搜索', () =>
    navigate('SearchList', {
      remote: true,
      rowKey: 'id',
      store: searchStore,
      searchKey: 'partyBUnit',
      placeholder: '请输入供应商名称',
      cacheKey: CONTRACTCACHEKEY,
      renderItem: row,
    }),
  );
  return (
    <PagedListView
      store={store}
      params={{ category: contractCategories.CONTRACT_CLIENT }}
      emptyTitle="没有数据"
      renderRow={row}
    />
  );
}
