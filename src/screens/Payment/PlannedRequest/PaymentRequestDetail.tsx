import { ScrollView } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { statusBarWhiteColor } from '~/theme/colors';
import PayApplyView from './shared/PayApplyView';

export default function PaymentRequestDetail({ route }: ScreenProps<'PaymentRequestDetail'>) {
  const { id } = route.params;
  const { paymentRequestStore } = useStores();
  const { data, loading, reload } = useLoaded(() => paymentRequestStore.fetchPaymentRequestDetail({ id }), id);
  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
        {() => (
          <ScrollView>
            <SectionGap />
            <PayApplyView data={data ?? {}} />
          </ScrollView>
        )}
      </LoadState>
    </>
  );
}
