import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { DateGroupedList } from './lists/DateGroupedList';
import { orderList, orderTitle, PurchaseOrderQuoteTag } from './lists/orders';

/** The project's purchase orders by whether suppliers have been asked for quotes. */
export default function PurchaseOrderEnquiryList() {
  const { enquiryStore } = useStores();
  const project = useFormProject();
  const { projectId } = project;
  const load = useLoaded(() => enquiryStore.fetchEnquiryDateList({ projectId }));
  return (
    <DateGroupedList
      {...orderList}
      load={load}
      tabs={[
        { label: '未询价', holds: ({ isShare }) => isShare === 0 },
        { label: '已询价', holds: ({ isShare }) => isShare !== 0 },
      ]}
      lookOf={(order) => ({
        title: `${orderTitle(order)}(${order.countSize ?? 0})`,
        tag: order.isShare === 0 && <PurchaseOrderQuoteTag status={0} />,
        onPress: () =>
          navigate('ProcurementEnquiryDetail', {
            ...project,
            id: order.id,
            title: orderTitle(order),
            onRefresh: load.reload,
          }),
      })}
      empty={{
        code: 'material-purchaseOrder-add',
        title: '当前未发起任何采购单报价请催促负责采购单询价的用户分享报价单询价',
      }}
    />
  );
}
