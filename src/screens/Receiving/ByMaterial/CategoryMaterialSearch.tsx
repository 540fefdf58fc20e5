import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { newOrderWith } from './pickedMaterial';

/** The materials of one category, of which one is picked to be received. */
export default function CategoryMaterialSearch({ navigation, route }: ScreenProps<'SearchMaterialList'>) {
  const { receivingMaterialStore } = useStores();
  const { id, projectId, projectName, onPick } = route.params;
  const newList = () => receivingMaterialStore.getMaterialsPageStore(id, projectId);
  const [listed] = useState(newList);
  const [found] = useState(newList);

  const pick = (material: MaterialRow) => {
    const { routes } = navigation.getState();
    if (onPick) {
      onPick(material);
      // With the levels that led here from the order.
      const order = routes.findLastIndex(
        ({ name }) => name !== 'SearchMaterialList' && name !== 'SelectMaterialCategory',
      );
      return closeScreen(route.key, routes[order + 1].key);
    }
    // The level that led here closes too, unless it is the first, to which the person returns afterwards.
    const below = routes.at(-2);
    const isDeeper = below?.name === 'SelectMaterialCategory' && below.params && 'data' in below.params;
    if (isDeeper) closeScreen(route.key);
    const order = { ...newOrderWith(material), projectId, projectName };
    replaceScreen(isDeeper ? below.key : route.key, 'ReceivingOrder', order);
  };

  return (
    <>
      <SearchEntryBar<MaterialRow>
        remote
        white
        text="搜索"
        store={found}
        searchKey="materialName"
        renderItem={({ item }, text, press) => <MaterialLine row={item} search={text} onPress={press(pick)} />}
      />
      <PagedListView store={listed} renderRow={({ item }) => <MaterialLine row={item} onPress={pick} />} />
    </>
  );
}

interface MaterialLineProps {
  row: MaterialRow;
  search?: string;
  onPress: (row: MaterialRow) => void;
}

const MaterialLine = ({ row, search, onPress }: MaterialLineProps) => (
  <TouchableOpacity style={styles.row} onPress={() => onPress(row)} accessibilityRole="button">
    <View style={styles.texts}>
      <HighlightText name={row.materialName ?? '-'} search={search} style={styles.name} />
      {row.specification ? <Text style={styles.note}>{row.specification}</Text> : null}
    </View>
    <ChevronRight size={20} color={grayColor} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  texts: { flex: 1 },
  name: { fontSize: fontSizes.body },
  note: { fontSize: fontSizes.note, color: noteColor },
});
