import { NewPageTypeEnum } from '~/stores/Approval/NewApprovalStore';
import { ApprovalCentre } from './ApprovalCentre';

/** The approvals that were copied to the person. */
export default function NewMyCopyToMe() {
  return <ApprovalCentre pageType={NewPageTypeEnum.Copy} />;
}
