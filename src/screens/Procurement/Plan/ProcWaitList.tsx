import { navigate } from '~/navigation/navigate';
import { DocumentSearchInput, documentSorts } from '~/screens/Procurement/Order/shared/ListSearchHeader';
import { ProcurementListFrame } from '~/screens/Procurement/Order/shared/ProcurementListFrame';
import { ProcurementListRow } from '~/screens/Procurement/Order/shared/ProcurementListRow';
import { useStores } from '~/stores/useStores';

const searchParams = [{ key: 'name', component: DocumentSearchInput }];

/** The plans that still have materials to buy. */
export default function ProcWaitList() {
  const plans = useStores().procurementStore.procurementWaitStore;
  const refresh = () => plans.refreshList().catch(() => {});
  return (
    <ProcurementListFrame
      store={plans}
      searchParams={searchParams}
      sortConfig={documentSorts}
      renderRow={({ item }) => (
        <ProcurementListRow
          data={item}
          titleKey="subjectName"
          numList={[{ label: '材料种类', value: item.countSize }]}
          onPress={() => navigate('ProcWaitDetail', { orderId: item.id as string, onRefresh: refresh })}
        />
      )}
    />
  );
}
