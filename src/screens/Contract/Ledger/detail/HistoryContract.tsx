import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { DataList } from '~/components/lists/DataList';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { ContractCard } from '../ContractCard';
import { supplementsOf } from '../related';

export default function HistoryContract({ route: { params } }: ScreenProps<'HistoryContract'>) {
  const { contractStore } = useStores();
  const [contract] = useState(params.contract ?? contractStore.dataDetail);
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <DataList
        data={params.pageType === 0 ? contract.historyContractsList : supplementsOf(contract)}
        keyExtractor={(_, index) => String(index)}
        hasEmpty={false}
        contentContainerStyle={styles.content}
        renderRow={({ item }) => (
          <ContractCard
            contract={item}
            amount={item.amountTaxIncluded}
            onPress={() => push('ContractDetail', { id: item.id, pageSource: 'HistoryContract' })}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  content: { paddingBottom: 100 },
});
