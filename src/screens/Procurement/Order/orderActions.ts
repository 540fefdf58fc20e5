import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { isStatus } from './shared/statuses';

export type OrderAction = 'share' | 'compare' | 'more' | 'edit' | 'approve' | 'reimburse' | 'pay' | 'view';

type Offer = readonly [isOffered: boolean, text: string, action: OrderAction];
type State = Pick<PurchaseOrder, 'status' | 'type' | 'inquiryId'>;

const offered = (offers: readonly Offer[]) =>
  offers.filter(([isOffered]) => isOffered).map(([, text, action]) => ({ text, action }));

/** The buttons at the foot of an order, from left to right. */
export function footerActions({ status, type, inquiryId }: State) {
  const is = (...statuses: number[]) => isStatus(status, ...statuses);
  const fromEnquiry = Boolean(inquiryId);
  const isPiecemeal = Number(type) === 1;
  const showsComparison = fromEnquiry && (is(1) || (Number(type) === 2 && is(3)));
  return offered([
    [fromEnquiry ? showsComparison : !is(7, 10, 11), '分享', 'share'],
    [showsComparison, '查看比价', 'compare'],
    [fromEnquiry && !is(1), '更多', 'more'],
    [is(0), '修改', 'edit'],
    [is(0), '发起审批', 'approve'],
    [is(2), '重新发起审批', 'approve'],
    [is(2), '修改', 'edit'],
    [!fromEnquiry && is(7, 10, 11), '更多', 'more'],
    [isPiecemeal && is(3, 11), '去报销', 'reimburse'],
    [isPiecemeal && is(3, 11), '发起付款申请', 'pay'],
    [isPiecemeal && Number(status) >= 5 && !is(11), is(5, 6, 7) ? '查看报销单' : '查看付款申请单', 'view'],
  ]);
}

/** What "更多" holds. */
export function moreActions({ status, inquiryId }: State) {
  const is = (...statuses: number[]) => isStatus(status, ...statuses);
  const fromEnquiry = Boolean(inquiryId);
  return offered([
    [is(7), '去报销', 'reimburse'],
    [is(10), '发起付款申请', 'pay'],
    [fromEnquiry && is(11), '修改', 'edit'],
    [true, '分享', 'share'],
    [fromEnquiry, '查看比价', 'compare'],
    [!fromEnquiry && !is(7, 10), '修改', 'edit'],
  ]);
}

export const mayDelete = ({ status }: State) => isStatus(status, 0, 2, 11);
