import type { ApprovalCentreRouteParams } from '../../src/screens/ApprovalCentre/routes';
import type { Samples } from './types';

export const approvalCentre: Samples<ApprovalCentreRouteParams> = {
  NewLaunchApproval: undefined,
  NewMyCopyToMe: undefined,
};
