import { SupplierSearchPage } from '~/screens/Payment/shared/SupplierSearchPage';
import { useStores } from '~/stores/useStores';
import { SettlementTable } from './SettlementTable';

export default function SettlementSearch() {
  const { settlementSearchStore } = useStores().settlementManageStore;
  return (
    <SupplierSearchPage>
      {(keyword) => <SettlementTable isSearch store={settlementSearchStore} params={{ keyword }} />}
    </SupplierSearchPage>
  );
}
