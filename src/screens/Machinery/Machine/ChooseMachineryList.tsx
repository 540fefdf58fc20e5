import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PickedMachine } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export default function ChooseMachineryList({ route }: ScreenProps<'ChooseMachineryList'>) {
  const { projectId, supplierId, historyStore, onSelect } = route.params;
  const { procurement } = useStores();
  const pick = (machine: PickedMachine) => {
    onSelect?.(machine);
    closeScreen(route.key);
  };
  const tab = (heading: string, store: unknown, params?: object) => ({
    heading,
    content: (isActive: boolean) =>
      isActive && (
        <MachineTab store={store as PagedListStore<PickedMachine>} params={{ projectId, ...params }} onPick={pick} />
      ),
  });
  return (
    <View style={styles.page}>
      <TabView
        renderTabBar={(bar) => <UnderlineTabBar {...bar} />}
        pages={[
          tab('从合同选择', procurement.contractMachineryStore, { partyBId: supplierId || undefined }),
          tab('从预算选择', procurement.inWarehouseMaterialPageStore, { budgetType: 12 }),
          tab('历史机械', historyStore ?? procurement.historyMachineryStore),
        ]}
      />
      <FooterButton text="添加机械" onPress={() => navigate('MachineAdd', { projectId, callback: onSelect && pick })} />
    </View>
  );
}

interface MachineTabProps {
  store: PagedListStore<PickedMachine>;
  params: object;
  onPick: (machine: PickedMachine) => void;
}

function MachineTab({ store, params, onPick }: MachineTabProps) {
  const [materialName, setMaterialName] = useState('');
  return (
    <View style={styles.page}>
      <SearchInput placeholder="搜索机械" value={materialName} onChangeText={setMaterialName} style={styles.search} />
      <PagedListView
        store={store}
        params={{ ...params, materialName }}
        emptyCode="machine"
        emptyTitle="暂无内容"
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        renderRow={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => onPick(item)} accessibilityRole="button">
            <Text style={styles.name}>{`${item.materialName ?? ''}${item.specification ?? ''}`}</Text>
          </TouchableOpacity>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  search: { marginVertical: spaces.s },
  row: {
    minHeight: 64,
    justifyContent: 'center',
    marginHorizontal: spaces.m,
    borderBottomWidth: 1,
    borderColor: dividerColor,
  },
  name: { fontSize: fontSizes.body },
});
