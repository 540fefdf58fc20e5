import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { SearchHeader } from '~/components/search/SearchHeader';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { whiteColor } from '~/theme/colors';
import { InvoiceCounterpartList } from './InvoiceCounterpartList';

/** Finds a counterparty by its name. It borrows the list of the screen below. */
export default function InvoiceManageSearch({ navigation, route }: ScreenProps<'invoiceManageSearch'>) {
  const { projectId } = route.params;
  const [text, setText] = useState('');
  const searched = useAfterPause(text);

  return (
    <View style={styles.page}>
      <SearchHeader placeholder="请输入供应商名称进行搜索" onChangeText={setText} onCancel={() => onBack(navigation)} />
      <InvoiceCounterpartList query={{ projectId, counterPartyName: searched || undefined }} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
