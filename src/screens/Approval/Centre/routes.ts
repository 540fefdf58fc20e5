import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface ApprovalCentreRouteParams {
  NewLaunchApproval: undefined;
  NewMyCopyToMe: undefined;
}

export const approvalCentreRoutes: Routes<ApprovalCentreRouteParams> = {
  NewLaunchApproval: route(() => import('./NewLaunchApproval'), {
    path: 'approval/index',
    options: lightOptions('我发起的审批'),
  }),
  NewMyCopyToMe: route(() => import('./NewMyCopyToMe'), {
    path: 'approval/copyToMe',
    options: lightOptions('抄送我的'),
  }),
};
