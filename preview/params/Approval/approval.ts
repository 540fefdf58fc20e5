import type { ApprovalRouteParams } from '~/screens/Approval/Process/routes';
import { businessApprovalIds } from '../../service/data/businessApprovals';
import { handBack, type Samples } from '../types';

const chain = [{ name: '工程管理部', leaderUserName: '陈国强', userId: 'u1' }, { name: '生产中心' }];

// One for each view whose approvals are started by another sample area.
const paymentApprovalIds = ['wf-plan', 'wf-pr1', 'wf-pr2', 'wf-pay2'];
const procurementApprovalIds = ['wf-apply2', 'wf-plan2', 'wf-order2', 'wf-cash2'];

export const approval: Samples<ApprovalRouteParams> = {
  ApprovalApply: [{ flowId: 'flow-fee' }, { flowId: 'flow-seal' }, { suiteType: 'EXPENSE' }],
  ApprovalDetail: [
    'wf-waiting',
    'wf-sign',
    'wf-countersign',
    'wf-running',
    'wf-approved',
    'wf-rejected',
    ...businessApprovalIds,
    ...paymentApprovalIds,
    ...procurementApprovalIds,
  ].map((processId) => ({ processId, onDetailChanged: handBack })),
  Comment: { processId: 'wf-approved', onRefresh: handBack },
  SelectDepartment: [
    {
      data: [{ name: '工程管理部', departmentLeaderVOList: chain }, { name: '滨江花园三期项目部' }],
      confirm: handBack,
    },
    {},
  ],
};
