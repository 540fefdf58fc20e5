import { useStores } from '~/stores/useStores';
import { foundRequestColumns, opensRequest } from './columns';
import { SupplierSearch } from './SupplierSearch';

export default function PaymentRequestShowListSearch() {
  const { paymentRequestStore } = useStores();
  return (
    <SupplierSearch
      list={paymentRequestStore.requestListPageStore}
      columnsOf={foundRequestColumns}
      onRow={opensRequest}
    />
  );
}
