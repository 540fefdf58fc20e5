import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchHeader } from '~/components/search/SearchHeader';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { SignRow } from './SignRow';

export default function ContractSignSearch({ navigation }: ScreenProps<'ContractSignSearch'>) {
  const { contractNoSignStore: list, contractNoSignSearchStore: results } = useStores().contractStore;
  const [conditions, setConditions] = useState<string>();
  const refresh = () => Promise.all([list, results].map((one) => one.refreshList().catch(() => {})));
  return (
    <View style={styles.page}>
      <SearchHeader
        bgColor={primaryColor}
        cancleStyle={styles.cancel}
        placeholder="请输入合同名称/合同编号/交易方名称"
        onChangeText={setConditions}
        onCancel={() => onBack(navigation)}
      />
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <PagedListView
        store={results}
        params={{ conditions }}
        emptyTitle="无数据"
        keyboardShouldPersistTaps="handled"
        renderRow={({ item }) => <SignRow contract={item} onGone={refresh} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  cancel: { color: whiteColor },
});
