import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { DataList } from '~/components/lists/DataList';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { ContractCard } from '../ContractCard';
import { supplementsOf } from '../related';

export default function HistoryContract({ route: { params } }: ScreenProps<'HistoryContract'>) {
  const { contractStore } = useStores();
  const [contract, setContract] = useState(params.contract ?? contractStore.dataDetail);
  const isHistory = params.pageType === 0;
  // A supplement is a contract in force, which can be changed, submitted and settled. Its main contract's total follows.
  const reload = () => {
    params.onRefresh?.();
    if (contract.id) quietly(contractStore.fetchContractDetail({ id: contract.id }).then(setContract));
  };
  const open = (id: string) =>
    push('ContractDetail', isHistory ? { id, pageSource: 'HistoryContract' } : { id, onRefresh: reload });
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <DataList
        data={isHistory ? contract.historyContractsList : supplementsOf(contract)}
        keyExtractor={(_, index) => String(index)}
        hasEmpty={false}
        contentContainerStyle={styles.content}
        renderRow={({ item }) => (
          <ContractCard contract={item} amount={item.amountTaxIncluded} onPress={() => open(item.id)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  content: { paddingBottom: 100 },
});
