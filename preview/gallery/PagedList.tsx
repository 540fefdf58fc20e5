import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../src/components/Button';
import { PagedListView } from '../../src/components/PagedListView';
import { SearchInput } from '../../src/components/SearchInput';
import { PagedListStore } from '../../src/framework/PagedListStore';
import { useStores } from '../../src/stores/useStores';
import { MaterialRow } from './MaterialRow';
import { type Material, materials, slowPage } from './rows';

const load = slowPage(materials.slice(0, 90));

export default function PagedList() {
  const { root } = useStores();
  const [search, setSearch] = useState('');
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
            store.initList();
          }}
        >
          断网或恢复
        </Button>
      </View>
      <PagedListView store={store} params={{ search }} renderRow={({ item }) => <MaterialRow material={item} />} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 8, padding: 12 },
});
