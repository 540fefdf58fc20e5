import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import type { CashPurchaseOrder } from '~/services/Procurement/cashPurchase';
import { fontSizes } from '~/theme/sizes';
import { CashPurchaseStatusEnum, GREEN, ORANGE, stateOf } from './status';

type StatusTagProps = Pick<CashPurchaseOrder, 'status' | 'approvalStatus'> & {
  /** 1 for an order paid from the company's account. */
  type?: number;
};

export function CashPurchaseStatusTag({ type, ...order }: StatusTagProps) {
  const state = CashPurchaseStatusEnum[stateOf(order)];
  if (!state) return null;
  const [company, personal, color] = state;
  return (
    <Text style={[styles.tag, { color, borderWidth: 1, borderColor: color }]}>{type === 1 ? company : personal}</Text>
  );
}

/** Whether the goods of an approved order have come. */
export function ReceiveStatusTag({ status = 1 }: Pick<CashPurchaseOrder, 'status'>) {
  if (status !== 1 && status !== 2) return null;
  const [text, color] = status === 1 ? ['待收料', ORANGE] : ['已收料', GREEN];
  return <Text style={[styles.tag, { color, backgroundColor: `${color}14` }]}>{text}</Text>;
}

const styles = StyleSheet.create({
  tag: { flexShrink: 0, paddingHorizontal: 6, paddingVertical: 2, fontSize: fontSizes.small },
});
