import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { StatusOutlineTag } from '~/screens/Procurement/Order/shared/ProcurementListRow';
import type { PurchaseOrderEnquiry } from '~/services/Inquiry/orderEnquiry';
import { whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { pricingStatuses } from '../pricing';

/** What both lists of purchase orders have in common. */
export const orderList = {
  placeholder: '搜索材料名称',
  searched: ({ subjectName }: PurchaseOrderEnquiry) => [subjectName],
  dateOf: ({ confirmDate }: PurchaseOrderEnquiry) => confirmDate,
};

export const orderTitle = ({ subjectName, isSporadic }: PurchaseOrderEnquiry) =>
  `${subjectName ?? ''}${isSporadic === 1 ? '零星采购单' : '材料采购单'}`;

const quoteStatuses = { ...pricingStatuses, 3: { ...pricingStatuses[3], text: '审批通过' } };

export const PurchaseOrderQuoteTag = ({ status }: { status: number }) =>
  status === 0 ? (
    <View style={styles.call}>
      <Text style={styles.callText}>去询价</Text>
    </View>
  ) : (
    <StatusOutlineTag status={status} config={quoteStatuses} />
  );

const styles = StyleSheet.create({
  call: { height: 22, justifyContent: 'center', paddingHorizontal: 6, borderRadius: 3, backgroundColor: '#1677FF' },
  callText: { fontSize: fontSizes.small, color: whiteColor },
});
