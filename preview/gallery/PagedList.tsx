import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import type { TableColumn } from '~/components/table/tableProps';
import { PagedListStore } from '~/framework/PagedListStore';
import { useStores } from '~/stores/useStores';
import { MaterialRow } from './MaterialRow';
import { type Material, materials, slowPage } from './rows';

const load = slowPage(materials.slice(0, 90));

const columns: TableColumn<Material>[] = [
  { title: '材料', dataIndex: 'name', width: 140, fixed: true },
  { title: '规格', dataIndex: 'specification', width: 200 },
  { title: '数量', dataIndex: 'count', width: 90, align: 'flex-end' },
  { title: '申请人', dataIndex: 'applicant', width: 100 },
];

export default function PagedList() {
  const { root } = useStores();
  const [search, setSearch] = useState('');
  const [isTable, setTable] = useState(false);
  const [service] = useState({ fails: false });
  const [store] = useState(
    () =>
      new PagedListStore<Material>(async (query) => {
        const answer = await load(query);
        if (service.fails) throw new Error('网络连接失败，请检查网络后重试');
        return answer;
      }, root),
  );
  return (
    <View style={styles.page}>
      <SearchInput placeholder="搜索材料" onChangeText={setSearch} />
      <View style={styles.buttons}>
        <Button bordered onPress={() => store.getSearchList({ search: '没有的材料' })}>
          搜不到
        </Button>
        <Button bordered onPress={() => store.onSort('count', 'desc')}>
          排序
        </Button>
        <Button
          bordered
          onPress={() => {
            service.fails = !service.fails;
            // The list says so itself.
            store.initList().catch(() => {});
          }}
        >
          断网或恢复
        </Button>
        <Button bordered onPress={() => setTable(!isTable)}>
          表格
        </Button>
      </View>
      {isTable ? (
        <PagedListView store={store} params={{ search }} columns={columns} />
      ) : (
        <PagedListView store={store} params={{ search }} renderRow={({ item }) => <MaterialRow material={item} />} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 8, padding: 12 },
});
