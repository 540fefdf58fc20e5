import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ContractLists } from '~/screens/Approval/Views/shared/ContractLists';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { ContractDataSection } from './ContractDataSection';
import { ContractDetailFooter } from './ContractDetailFooter';
import { ContractHeading, ContractInfo, ContractLinks } from './ContractInfo';

export default function ContractDetail({ route }: ScreenProps<'ContractDetail'>) {
  const { id, pageSource, onRefresh } = route.params;
  const { contractStore } = useStores();
  const { data: contract = {}, loading, reload } = useLoaded(() => contractStore.fetchContractDetail({ id }), id);
  const isPast = pageSource === 'HistoryContract' || pageSource === 'ContractOperationRecord';

  const showChange = () => {
    reload();
    onRefresh?.();
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(contract)}>
        {() => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <ContractHeading contract={contract} />
              <SectionGap />
              <ContractDataSection contract={contract} />
              <ContractLists contract={contract} />
              <ContractInfo contract={contract} />
              <ContractLinks contract={contract} onChanged={showChange} />
            </ScrollView>
            {!isPast && (
              <ContractDetailFooter id={id} contract={contract} onClosed={onRefresh} onChanged={showChange} />
            )}
          </>
        )}
      </LoadState>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  content: { paddingBottom: 24 },
});
