import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { ApprovalInstance, DepartmentLeaderEntry, DepartmentLeaderGroup } from '~/services/Approval/approval';
import type { PiecemealOrder } from '~/services/Expense/reimbursement';
import { darkOptions, lightOptions } from '~/theme/headers';

export interface ApprovalDetailParams {
  processId?: string;
  /** Wins over `processId`. */
  initProcessId?: string;
  /** Whose setting says whether an approved small purchase can be reimbursed; else the current project's. */
  projectId?: string;
  /** After a decision, a revocation, a comment or an assigned task. */
  onDetailChanged?: () => unknown;
  // Callers and links bring these; the approval itself says what it is and who sees it.
  title?: string;
  type?: number;
}

export interface ApprovalApplyParams {
  /** An approval to start again; the other parameters then don't count. */
  data?: ApprovalInstance;
  flowId?: string;
  /** A kind of record, whose template is taken in place of `flowId`. */
  suiteType?: string;
  defaultValue?: object;
  /** The approved small purchase that a reimbursement pays back. */
  initPiecemealData?: PiecemealOrder;
  /** Once the approval has started. */
  onSubmitted?: () => void;
  title?: string;
  /** The day that a missed punch is made up for. */
  dateText?: string;
}

export interface ApprovalRouteParams {
  ApprovalApply: ApprovalApplyParams;
  ApprovalDetail: ApprovalDetailParams;
  Comment: { processId: string; onRefresh?: () => unknown };
  SelectDepartment: {
    data?: readonly DepartmentLeaderGroup[] | null;
    /** Gets the leaders above the chosen department. */
    confirm?: (leaders: (DepartmentLeaderEntry & { userId: string })[]) => void;
  };
}

export const approvalRoutes: Routes<ApprovalRouteParams> = {
  ApprovalApply: route(() => import('./ApprovalApply'), {
    path: 'approval/apply',
    options: (props) => lightOptions(props.route.params.data?.title || props.route.params.title || '审批')(props),
  }),
  ApprovalDetail: route(() => import('./ApprovalDetail'), {
    path: 'approval/detail',
    options: lightOptions('审批详情'),
  }),
  Comment: route(() => import('./Comment'), { options: lightOptions('评论') }),
  SelectDepartment: route(() => import('./SelectDepartment'), { options: darkOptions('请选择所属部门') }),
};
