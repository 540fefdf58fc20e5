import { observer } from 'mobx-react-lite';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { navigate } from '~/navigation/navigate';
import { documentSorts } from '~/screens/Procurement/Order/shared/ListSearchHeader';
import { ProcurementListFrame } from '~/screens/Procurement/Order/shared/ProcurementListFrame';
import { ProcurementListRow } from '~/screens/Procurement/Order/shared/ProcurementListRow';
import { useCountedList } from '~/screens/Procurement/Order/shared/useCountedList';
import { useStores } from '~/stores/useStores';

const RUNNING = 2;
const DONE = 3;

const tabs = [
  { label: '待采购', value: 1, count: 'purchaseCount' },
  { label: '处理中', value: RUNNING, count: 'unHandleCount' },
  { label: '已完成', value: DONE, count: 'handledCount' },
] as const;

/** The purchase plans of the current project. */
export default observer(function ProcurementPlanList() {
  const { procurementPlanStore } = useStores();
  const { listStore } = procurementPlanStore;
  const { frame, refresh } = useCountedList(procurementPlanStore, tabs);
  useHeaderButton('新建', () => navigate('ProcurementPlanCreate', { onRefresh: refresh }));
  const tab = listStore.params.totalStatus;

  return (
    <ProcurementListFrame
      {...frame}
      store={listStore}
      sortConfig={documentSorts}
      renderRow={({ item }) => (
        <ProcurementListRow
          data={item}
          titleKey="subjectName"
          hasStatus
          showDate={tab !== DONE}
          numList={[
            { label: '材料种类', value: item.countSize },
            { label: '报价供应商数', value: tab === RUNNING ? item.quoteAmount : 0 },
            { label: '采购单数', value: tab === DONE ? item.purchaseAmount : 0 },
          ]}
          onPress={() => navigate('ProcurementPlanDetail', { orderId: item.id as string, onRefresh: refresh })}
        />
      )}
    />
  );
});
