import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { push } from '~/navigation/navigate';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import { useStores } from '~/stores/useStores';
import { PaymentTable } from './PaymentTable';

/** What was paid out on the project. */
export default function PaymentShowList() {
  const { paymentListPageStore } = useStores().paymentRequestStore;
  return (
    <BluePage>
      <SearchButtonBar dark radius text="请输入" onPress={() => push('PaymentShowListSearch')} />
      <PaymentTable store={paymentListPageStore} />
    </BluePage>
  );
}
