import { useOwnList } from '~/components/lists/useOwnList';
import { SupplierSearchPage } from '~/screens/Payment/shared/SupplierSearchPage';
import { useStores } from '~/stores/useStores';
import { PaymentTable } from './PaymentTable';

export default function PaymentShowListSearch() {
  const found = useOwnList(useStores().paymentRequestStore.paymentListPageStore);
  return (
    <SupplierSearchPage>
      {(supplierName) => (
        <PaymentTable
          store={found}
          params={supplierName === undefined ? undefined : { supplierName, budgetType: '20' }}
        />
      )}
    </SupplierSearchPage>
  );
}
