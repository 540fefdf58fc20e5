import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { InvoiceStatus } from '~/services/Expense/invoice';
import { brightBlueColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const invoiceStatuses = [
  { value: InvoiceStatus.DRAFT, label: '待发起', color: '#FF7D00' },
  { value: InvoiceStatus.VOIDED, label: '已作废', color: '#666', borderColor: '#999' },
  { value: InvoiceStatus.RUNNING, label: '审批中', color: brightBlueColor },
  { value: InvoiceStatus.REJECTED, label: '已拒绝', color: '#FF3B30' },
  { value: InvoiceStatus.APPROVED, label: '已通过', color: '#00CD1D' },
  { value: InvoiceStatus.REFUNDED, label: '已退税', color: '#D37B45' },
];

/** Nothing for a status that this version doesn't know. */
export function InvoiceStatusTag({ status }: { status?: number | null }) {
  const look = invoiceStatuses.find(({ value }) => value === status);
  if (!look) return null;
  return (
    <View style={[styles.status, { borderColor: look.borderColor ?? look.color }]}>
      <Text style={[styles.text, { color: look.color }]}>{look.label}</Text>
    </View>
  );
}

const received = { label: '进项', color: '#1677FF', backgroundColor: '#DEECFF' };
const issued = { label: '销项', color: '#00BC1B', backgroundColor: '#DBFCE0' };

export function InvoiceNatureTag({ status = 1 }: { status?: number }) {
  const { label, color, backgroundColor } = status === 2 ? issued : received;
  return (
    <View style={[styles.nature, { backgroundColor }]}>
      <Text style={[styles.text, { color }]}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  status: { height: 24, justifyContent: 'center', paddingHorizontal: spaces.s, borderWidth: 1, borderRadius: 2 },
  nature: { height: 16, justifyContent: 'center', paddingHorizontal: spaces.xs, borderRadius: 2 },
  text: { fontSize: fontSizes.small, lineHeight: 16 },
});
