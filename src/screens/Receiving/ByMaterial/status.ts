import { type ReceivingOrderRecord, ReceivingOrderStatus } from '~/services/Receiving/receiving';
import { grayColor, primaryColor } from '~/theme/colors';

type Order = Pick<ReceivingOrderRecord, 'status'>;

export const isVoided = ({ status }: Order) => Number(status) === ReceivingOrderStatus.DISCARD;

export function statusOf(order: Order) {
  if (isVoided(order)) return { text: '已作废', color: grayColor };
  return { text: Number(order.status) === ReceivingOrderStatus.COMMITTED ? '已提交' : '未提交', color: primaryColor };
}
