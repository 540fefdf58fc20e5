import { observer } from 'mobx-react-lite';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { grayTextColor } from '~/theme/colors';
import { documentSorts } from './shared/ListSearchHeader';
import { ProcurementListFrame } from './shared/ProcurementListFrame';
import { ProcurementListRow } from './shared/ProcurementListRow';
import { isStatus, procStatusConfig } from './shared/statuses';
import { useCountedList } from './shared/useCountedList';

const tabs = [
  { label: '待处理', value: 1, count: 'unHandleCount' },
  { label: '已处理', value: 2, count: 'handledCount' },
] as const;

/** The purchase orders of the current project. */
export default observer(function ProcList() {
  const { procurementStore } = useStores();
  const { frame, refresh } = useCountedList(procurementStore, tabs);
  useHeaderButton('新建', () => navigate('ProcCreate', { onRefresh: refresh }));

  return (
    <ProcurementListFrame
      {...frame}
      store={procurementStore.listStore}
      sortConfig={documentSorts}
      renderRow={({ item }) => (
        <ProcurementListRow
          data={item}
          titleTail="采购单"
          hasStatus
          config={procStatusConfig}
          showDate={isStatus(item.status, 0, 1, 2)}
          numList={[
            { label: '材料种类', value: item.countSize },
            { label: '供货单位', value: item.supplierName, numStyle: { color: grayTextColor } },
          ]}
          onPress={() => navigate('ProcDetail', { orderId: item.id as string, onRefresh: refresh })}
        />
      )}
    />
  );
});
