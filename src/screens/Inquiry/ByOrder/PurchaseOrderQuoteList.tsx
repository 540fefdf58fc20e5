import { StyleSheet } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayTextColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { DateGroupedList } from './lists/DateGroupedList';
import { orderList, orderTitle, PurchaseOrderQuoteTag } from './lists/orders';

const APPROVED = 3;

/** The project's purchase orders by whether their suppliers have been chosen and approved. */
export default function PurchaseOrderQuoteList() {
  const { enquiryStore } = useStores();
  const project = useFormProject();
  const { projectId } = project;
  const load = useLoaded(() => enquiryStore.fetchEnquiryDateList({ projectId }));
  return (
    <DateGroupedList
      {...orderList}
      load={load}
      tabs={[
        { label: '待选定', holds: ({ quoteAuditStatus }) => quoteAuditStatus !== APPROVED },
        { label: '已选定', holds: ({ quoteAuditStatus }) => quoteAuditStatus === APPROVED },
      ]}
      lookOf={(order) => ({
        title: orderTitle(order),
        note: (
          <Text style={styles.note}>
            供货单位: <Text style={styles.count}>{order.quoteAmount ?? 0}</Text>
          </Text>
        ),
        tag: order.quoteAuditStatus ? <PurchaseOrderQuoteTag status={order.quoteAuditStatus} /> : null,
        onPress: () =>
          navigate('MaterialInputPrice', {
            ...project,
            purchaseOrderId: order.id,
            title: `${order.subjectName ?? ''}材料报价信息`,
            onRefresh: load.reload,
          }),
      })}
      empty={{ code: 'content', title: '暂无内容' }}
    />
  );
}

const styles = StyleSheet.create({
  note: { fontSize: fontSizes.note, color: grayTextColor },
  count: { fontSize: fontSizes.note, color: dangerColor },
});
