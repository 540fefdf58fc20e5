import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchHeader } from '~/components/search/SearchHeader';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { ItemRow } from './ItemRow';
import { newTicks } from './ticks';

export default function ContractMaterialSearch({ navigation, route }: ScreenProps<'ContractMaterialSearch'>) {
  const { contractStore } = useStores();
  const { store = contractStore.searchMaterialsPageStore, projectId, isPurchaseRequisitions } = route.params;
  const [ticks] = useState(() => route.params.ticks ?? newTicks());
  const [materialName, setMaterialName] = useState<string>();
  return (
    <View style={styles.page}>
      <SearchHeader
        bgColor={primaryColor}
        cancleStyle={styles.cancel}
        placeholder="请输入"
        onChangeText={setMaterialName}
        onCancel={() => onBack(navigation)}
      />
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <PagedListView
        store={store}
        params={{ projectId, materialName }}
        emptyTitle="无数据"
        keyboardShouldPersistTaps="handled"
        renderRow={({ item }) => <ItemRow ticks={ticks} item={item} isPurchaseRequisitions={isPurchaseRequisitions} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  cancel: { color: whiteColor },
});
