import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { SearchHeader } from '~/components/search/SearchHeader';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { unlessExpected } from '~/utils/ApiClient';
import { InvoiceCounterpartList } from './InvoiceCounterpartList';

/** Finds a counterparty by its name. It borrows the list of the screen below, and leaves it as it was. */
export default function InvoiceManageSearch({ navigation, route }: ScreenProps<'invoiceManageSearch'>) {
  const { projectId, currentPage = 0 } = route.params;
  const { invoiceStore } = useStores();
  const [text, setText] = useState('');
  const searched = useAfterPause(text);

  useEffect(
    () => () => {
      const query = { projectId, ...invoiceStore.invoiceManageParam, nature: currentPage };
      invoiceStore.resultPageStore.initList(query).catch(unlessExpected);
    },
    [invoiceStore, projectId, currentPage],
  );

  return (
    <View style={styles.page}>
      <SearchHeader placeholder="请输入供应商名称进行搜索" onChangeText={setText} onCancel={() => onBack(navigation)} />
      <InvoiceCounterpartList query={{ projectId, counterPartyName: searched || undefined }} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
