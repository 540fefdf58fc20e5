import { navigate } from '../../navigation/navigate';
import { useStores } from '../../stores/useStores';
import { DocumentSearchInput, documentSorts } from '../PurchaseOrder/shared/ListSearchHeader';
import { ProcurementListFrame } from '../PurchaseOrder/shared/ProcurementListFrame';
import { ProcurementListRow } from '../PurchaseOrder/shared/ProcurementListRow';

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
