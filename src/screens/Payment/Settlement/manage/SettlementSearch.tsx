import type { ScreenProps } from '~/navigation/ScreenProps';
import { SupplierSearchPage } from '~/screens/Payment/shared/SupplierSearchPage';
import { useStores } from '~/stores/useStores';
import { SettlementTable } from './SettlementTable';

export default function SettlementSearch({ route }: ScreenProps<'SettlementSearch'>) {
  const { projectId } = route.params;
  const { settlementSearchStore } = useStores().settlementManageStore;
  return (
    <SupplierSearchPage>
      {(keyword) => <SettlementTable isSearch store={settlementSearchStore} params={{ keyword, projectId }} />}
    </SupplierSearchPage>
  );
}
