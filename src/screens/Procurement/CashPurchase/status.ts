import type { CashPurchaseOrder } from '~/services/Procurement/cashPurchase';
import { brightBlueColor } from '~/theme/colors';

const RED = '#FF3B30';
export const GREEN = '#00CD1D';
export const ORANGE = '#FF7D00';

/** By code: the text for an order paid from the company's account, for one paid in cash, and the colour. */
export const CashPurchaseStatusEnum: Readonly<Record<number, readonly [string, string, string]>> = {
  1: ['审批中', '审批中', brightBlueColor],
  2: ['已通过', '已通过', GREEN],
  3: ['已拒绝', '已拒绝', RED],
  4: ['待发起', '待发起', ORANGE],
  5: ['付款审批中', '报销审批中', brightBlueColor],
  6: ['付款已通过', '报销已通过', GREEN],
  7: ['付款已拒绝', '报销已拒绝', RED],
  8: ['待付款', '待报销', ORANGE],
  9: ['已付款', '已付款', GREEN],
};

const ownCodes: Readonly<Record<string, number>> = { '-1': 4, 0: 1, 1: 2, 2: 2, 3: 3 };

/** The one state of an order: that of its payment or reimbursement once there is one, else its own. */
export function stateOf({ status, approvalStatus }: Pick<CashPurchaseOrder, 'status' | 'approvalStatus'>) {
  return Number(approvalStatus) ? Number(approvalStatus) + 4 : (ownCodes[String(status)] ?? Number(status));
}

export const isCompanyPaid = (order: CashPurchaseOrder) => Number(order.settlementMethod) === 1;

export const titleOf = (order: CashPurchaseOrder) => `${order.callOrderName ?? ''}采购单`;

export type CashAction = 'edit' | 'approve' | 'followUp' | 'showFollowUp';

/** The footer's buttons from left to right. */
export function actionsOf(order: CashPurchaseOrder): [text: string, action: CashAction][] {
  const kind = isCompanyPaid(order) ? '付款申请' : '报销';
  const hasOwnApproval = String(order.cashApprovalOpen) !== 'false';
  const edit: [string, CashAction] = ['修改', 'edit'];
  const lateEdit = !hasOwnApproval && order.canEdit ? [edit] : [];
  switch (stateOf(order)) {
    case 3:
      return hasOwnApproval ? [['重新发起审批', 'approve'], edit] : [];
    case 4:
      return hasOwnApproval ? [edit, ['发起审批', 'approve']] : [];
    case 5:
    case 6:
    case 9:
      return [[`${kind}审批详情`, 'showFollowUp']];
    case 7:
      return [[`重新发起${kind}`, 'followUp'], ...lateEdit];
    case 8:
      return [...lateEdit, [`发起${kind}`, 'followUp']];
    default:
      return [];
  }
}
