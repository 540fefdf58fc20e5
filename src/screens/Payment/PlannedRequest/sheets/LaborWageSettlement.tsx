import { ScrollView } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import LaborWageSettlementView from '~/screens/Approval/Views/shared/LaborWageSettlementView';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';

/** A wage sheet that has no approval to be read in. */
export default function LaborWageSettlement({ route }: ScreenProps<'LaborWageSettlement'>) {
  const { id } = route.params;
  const { paymentRequestStore } = useStores();
  const { data, loading, reload } = useLoaded(() => paymentRequestStore.fetchStatementSalaryDetail({ id }), id);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => (
        <ScrollView style={{ backgroundColor: whiteColor }}>
          <LaborWageSettlementView data={data ?? {}} />
        </ScrollView>
      )}
    </LoadState>
  );
}
