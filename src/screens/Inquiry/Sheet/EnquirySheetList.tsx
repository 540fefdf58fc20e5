import { observer } from 'mobx-react-lite';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { navigate } from '~/navigation/navigate';
import { documentSorts } from '~/screens/Procurement/Order/shared/ListSearchHeader';
import { ProcurementListFrame } from '~/screens/Procurement/Order/shared/ProcurementListFrame';
import { ProcurementListRow } from '~/screens/Procurement/Order/shared/ProcurementListRow';
import { isStatus } from '~/screens/Procurement/Order/shared/statuses';
import { useCountedList } from '~/screens/Procurement/Order/shared/useCountedList';
import { useStores } from '~/stores/useStores';
import { enquiryStatusConfig, isCompleted, SheetStatus } from './statuses';

const tabs = (['toCount', 'inCount', 'completeCount'] as const).map((count, value) => ({
  label: enquiryStatusConfig[value as keyof typeof enquiryStatusConfig].text,
  value,
  count,
}));

/** The enquiry sheets of the current project. */
export default observer(function EnquirySheetList() {
  const { enquiryStore } = useStores();
  const { enquiryListStore: listStore } = enquiryStore;
  const { frame, refresh: onRefresh } = useCountedList(
    { listStore, fetchTotalCount: (filters) => enquiryStore.fetchTotalCount(filters) },
    tabs,
    'status',
  );
  useHeaderButton('新建', () => navigate('EnquiryCreate', { onRefresh }));

  return (
    <ProcurementListFrame
      {...frame}
      store={listStore}
      sortConfig={documentSorts}
      renderRow={({ item }) => {
        const isAsking = isStatus(item.status, SheetStatus.ASKING);
        return (
          <ProcurementListRow
            data={item}
            titleTail="询价单"
            showDate={!isCompleted(item)}
            numList={[
              { label: '材料种类', value: item.materialCount },
              { label: '报价供应商数', value: isAsking ? item.quoteAmount : null },
              { label: '采购单数', value: isCompleted(item) ? item.purchaseCount : null },
            ]}
            onPress={() =>
              navigate(isAsking ? 'EnquiryCompare' : 'EnquiryDetail', { orderId: item.id as string, onRefresh })
            }
          />
        );
      }}
    />
  );
});
