import { type ApprovalInstance, ApprovalStatusEnum } from '~/services/Approval/approval';

export const buttons = {
  CommentButton: { text: '评论', isDark: false },
  RejectButton: { text: '拒绝', isDark: false },
  AcceptButton: { text: '通过', isDark: true },
  CancelButton: { text: '撤销', isDark: false },
  ResetButton: { text: '重新发起', isDark: true },
  AssignTaskButton: { text: '指派', isDark: true },
  MoreButton: { text: '更多操作', isDark: false },
  UrgeButton: { text: '催办', isDark: true },
};

export type ButtonKey = keyof typeof buttons;

interface Viewer {
  orgName?: string;
  mayAssign?: boolean;
  canReinitiate?: boolean;
}

/** What the viewer can do with an approval, from left to right. */
export function buttonsOf(instance: ApprovalInstance, { orgName, mayAssign, canReinitiate }: Viewer): ButtonKey[] {
  const status = instance.header?.status;
  if (status === ApprovalStatusEnum.PROCESSING) {
    if (instance.nextApprover)
      return [instance.canTransform ? 'MoreButton' : 'CommentButton', 'RejectButton', 'AcceptButton'];
    return instance.self ? ['CancelButton', 'CommentButton', 'UrgeButton'] : [];
  }
  if (canReinitiate) return ['CommentButton', 'ResetButton'];
  const isApprover =
    orgName && instance.approveUser?.some((node) => node.approvals?.some((one) => one.orgName === orgName));
  return status === ApprovalStatusEnum.SUCCESS && isApprover && mayAssign
    ? ['CommentButton', 'AssignTaskButton']
    : ['CommentButton'];
}
