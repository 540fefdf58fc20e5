import { useStores } from '~/stores/useStores';
import { plannedColumns } from './columns';
import { SupplierSearch } from './SupplierSearch';

export default function PaymentRequestSelectListSearch() {
  const { paymentRequestStore } = useStores();
  return <SupplierSearch list={paymentRequestStore.requestSelectListPageStore} columnsOf={plannedColumns} />;
}
