import { SupplierSearchPage } from '~/screens/Payment/shared/SupplierSearchPage';
import { useStores } from '~/stores/useStores';
import { PaymentTable } from './PaymentTable';

export default function PaymentShowListSearch() {
  const { paymentSearchPageStore } = useStores().paymentRequestStore;
  return (
    <SupplierSearchPage>
      {(supplierName) => (
        <PaymentTable
          store={paymentSearchPageStore}
          params={supplierName === undefined ? undefined : { supplierName, budgetType: '20' }}
        />
      )}
    </SupplierSearchPage>
  );
}
