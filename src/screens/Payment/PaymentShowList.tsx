import { SearchButtonBar } from '../../components/search/SearchButtonBar';
import { push } from '../../navigation/navigate';
import { useStores } from '../../stores/useStores';
import { BluePage } from '../PaymentPlan/shared/BluePage';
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
