import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { ItemRow } from './ItemRow';
import { ChoiceBar, SelectedMaterialPanel } from './SelectedMaterialPanel';
import { newTicks } from './ticks';

export default observer(function ContractMaterialSelectList({ route }: ScreenProps<'ContractMaterialSelectList'>) {
  const { contractStore, procurement } = useStores();
  const {
    store = contractStore.materialsPageStore,
    searchStore,
    selectList,
    onSelectList,
    descTitle,
    projectId,
    isPurchaseRequisitions = false,
  } = route.params;
  const [showSelected, setShowSelected] = useState(false);

  const [ticks] = useState(() => newTicks(selectList));
  useEffect(() => quietly(procurement.getMaterialOrigin(projectId)), [procurement, projectId]);

  const take = (machine: object) => {
    const line = { ...machine, isPurchaseRequisitions, cantEdit: true };
    if (!ticks.has(line)) ticks.toggle(line);
    quietly(store.refreshList());
  };
  useHeaderButton('新增', () => navigate('MachineAdd', { projectId, callback: take }), { color: whiteColor });

  const answer = () => {
    setShowSelected(false);
    onSelectList?.(ticks.rows);
    closeScreen(route.key);
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <SearchEntryBar
        white
        radius
        text="搜索材料"
        onPress={() =>
          navigate('ContractMaterialSearch', { store: searchStore, projectId, isPurchaseRequisitions, ticks })
        }
      />
      <Text style={styles.title}>{descTitle || '请添加材料合同信息'}</Text>
      <View style={styles.page}>
        <PagedListView
          store={store}
          params={{ projectId }}
          emptyTitle="无数据"
          renderRow={({ item }) => (
            <ItemRow ticks={ticks} item={item} isPurchaseRequisitions={isPurchaseRequisitions} />
          )}
        />
      </View>
      <ChoiceBar text="选好了" onPress={answer}>
        <TouchableOpacity style={styles.chosen} onPress={() => setShowSelected(true)} accessibilityRole="button">
          <Text style={styles.count}>已选择：{ticks.rows.length}项</Text>
          <ChevronDown size={18} color={primaryColor} />
        </TouchableOpacity>
      </ChoiceBar>
      {showSelected && (
        <SelectedMaterialPanel ticks={ticks} onCancle={() => setShowSelected(false)} onSubmit={answer} />
      )}
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  title: { paddingHorizontal: 16, paddingVertical: 8, fontSize: 15, fontWeight: 'bold' },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 4, height: touchSize },
  count: { fontSize: 15, color: primaryColor },
});
