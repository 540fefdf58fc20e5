import { useOwnList } from '~/components/lists/useOwnList';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SupplierSearchPage } from '~/screens/Payment/shared/SupplierSearchPage';
import { useStores } from '~/stores/useStores';
import { SettlementTable } from './SettlementTable';

export default function SettlementSearch({ route }: ScreenProps<'SettlementSearch'>) {
  const { projectId } = route.params;
  const found = useOwnList(useStores().settlementManageStore.settlementListStore);
  return (
    <SupplierSearchPage>
      {(keyword) => <SettlementTable isSearch store={found} params={{ keyword, projectId }} />}
    </SupplierSearchPage>
  );
}
