import { observer } from 'mobx-react-lite';
import { NewPageTypeEnum } from '~/stores/NewApprovalStore';
import { ApprovalCentre, useProjectGroup } from './ApprovalCentre';

/** The approvals that were copied to the person. */
export default observer(function NewMyCopyToMe() {
  const projects = useProjectGroup();
  return <ApprovalCentre pageType={NewPageTypeEnum.Copy} groups={[projects, { title: '时间', type: 'time' }]} />;
});
