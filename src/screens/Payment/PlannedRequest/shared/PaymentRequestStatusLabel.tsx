import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Wallet from 'lucide-react-native/icons/wallet';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { fontSizes, spaces } from '~/theme/sizes';

export const auditStatuses = [
  { value: 1, label: '审批中', color: '#FF6F18', Icon: Clock },
  { value: 2, label: '已拒绝', color: '#E80000', Icon: CircleX },
  { value: 3, label: '已通过', color: '#09A857', Icon: CircleCheck },
  { value: 4, label: '支付中', color: '#0289DC', Icon: Wallet },
  { value: 5, label: '已支付', color: '#09A857', Icon: Wallet },
  { value: 6, label: '批复中', color: '#FF6F18', Icon: Clock },
];
const unknown = { ...auditStatuses[4], label: '未知状态' };

export function PaymentRequestStatusLabel({ status }: { status?: number | null }) {
  const { label, color, Icon } = auditStatuses.find(({ value }) => value === status) ?? unknown;
  return (
    <Row style={styles.row}>
      <Icon size={12} color={color} />
      <Text style={[styles.text, { color }]}>{label}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: spaces.xs },
  text: { fontSize: fontSizes.note, fontWeight: '500' },
});
