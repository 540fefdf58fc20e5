import { NewPageTypeEnum } from '~/stores/Approval/NewApprovalStore';
import { ApprovalCentre } from './ApprovalCentre';

/** The approvals that the person started. */
export default function NewLaunchApproval() {
  return <ApprovalCentre pageType={NewPageTypeEnum.Sponsor} />;
}
