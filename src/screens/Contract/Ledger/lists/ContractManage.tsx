import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import type { RowInfo } from '~/components/lists/DataList';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ContractListRow } from '~/services/Contract/contract';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, statusBarBlueColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { ALL, ContractStatusDropdown } from './ContractStatusDropdown';
import { Chips, DropPanel, PanelTabs } from './DropPanel';
import { ExpenditureContractRow } from './sideRows';

interface Filter {
  category: string | number;
  inVoided: readonly (string | number)[];
}

const unfiltered: Filter = { category: '', inVoided: [ALL] };

export default function ContractManage({ route }: ScreenProps<'ContractManage'>) {
  const { projectId, type } = route.params;
  const { contractStore } = useStores();
  const [store, searchStore] = useMemo(
    () => [0, 1].map(() => contractStore.getContractPageStoreV2(projectId, type, [ALL])),
    [contractStore, projectId, type],
  );
  const { data, loading, reload } = useLoaded(() =>
    Promise.all([contractStore.fetchContractTypeFilterList(), contractStore.fetchContractStatusFilterList()]),
  );
  const [filter, setFilter] = useState(unfiltered);
  const [tab, setTab] = useState<number>();
  if (!data) return <LoadState loading={loading} message="网络错误" onRefresh={reload} />;

  const [types, statuses] = data;
  const close = () => setTab(undefined);
  const apply = (change: Partial<Filter>) => {
    setFilter({ ...filter, ...change });
    close();
  };
  const row = ({ item }: RowInfo<ContractListRow>) => (
    <ExpenditureContractRow contract={item} onRefresh={() => quietly(store.refreshList())} />
  );
  const search = () =>
    navigate('SearchList', {
      remote: true,
      rowKey: 'id',
      store: searchStore,
      initParams: unfiltered,
      searchKey: 'conditions',
      placeholder: '查询合同名称/合同编号/交易方',
      renderItem: row,
    });

  return (
    <View style={styles.fill}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <SearchEntryBar dark text="搜索" onPress={search} />
      <PrimaryBox childrenStyle={styles.box}>
        <PanelTabs labels={['合同类型', '签署状态']} open={tab} onChange={setTab} />
        <View style={styles.fill}>
          <PagedListView store={store} params={filter} emptyTitle="没有符合筛选条件的数据" renderRow={row} />
          {tab === 0 && (
            <DropPanel dim="#00000033" onDismiss={close}>
              <Chips
                options={types}
                chosen={[filter.category || ALL]}
                onPress={(id) => apply({ category: id === ALL ? '' : id })}
              />
            </DropPanel>
          )}
          <ContractStatusDropdown
            datas={statuses}
            enabled={tab === 1}
            onConfirm={(inVoided) => apply({ inVoided })}
            onDismiss={close}
          />
        </View>
      </PrimaryBox>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  box: { overflow: 'hidden', backgroundColor: containerBackgroundColor },
});
