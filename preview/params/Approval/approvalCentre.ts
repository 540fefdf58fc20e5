import type { ApprovalCentreRouteParams } from '~/screens/Approval/Centre/routes';
import type { Samples } from '../types';

export const approvalCentre: Samples<ApprovalCentreRouteParams> = {
  NewLaunchApproval: undefined,
  NewMyCopyToMe: undefined,
};
