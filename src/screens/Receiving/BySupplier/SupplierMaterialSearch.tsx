import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchHeader } from '~/components/search/SearchHeader';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useSearchScreen } from '~/screens/Common/Search/shared/useSearchScreen';
import { whiteColor } from '~/theme/colors';
import { AddMaterialBar } from './AddMaterialBar';
import { ChoiceTable } from './ChoiceTable';
import { Selection } from './Selection';
import { SelectionCart } from './SelectionCart';

/** Finds materials among those that the selection below has loaded, and ticks them there. */
export default observer(function SupplierMaterialSearchScreen({
  route: { params },
}: ScreenProps<'SupplierMaterialSearch'>) {
  const [selection] = useState(() => params.selection ?? new Selection({}));
  const { close: leave } = useSearchScreen();
  const [name, setName] = useState('');

  const found = selection.owed.filter(({ materialName }) => materialName?.includes(name) && materialName !== '');
  const addNew = () => push('MaterialApplyAdd', { name, projectId: params.projectId, callback: selection.add });

  return (
    <View style={styles.page}>
      <SearchHeader placeholder="请输入材料名称" onChangeText={setName} onCancel={leave} />
      {found.length > 0 && <AddMaterialBar text="没找到要的材料？" onPress={addNew} />}
      <View style={styles.page}>
        <ChoiceTable
          rows={found}
          count={selection.owed.length}
          selection={selection}
          emptyCode="search"
          emptyTitle="抱歉！没有搜索到您想要的材料"
        />
      </View>
      <SelectionCart selection={selection} onSubmit={leave} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
