import { observer } from 'mobx-react-lite';
import { useLoaded } from '~/components/hooks/useLoaded';
import { NewPageTypeEnum } from '~/stores/NewApprovalStore';
import { useStores } from '~/stores/useStores';
import { ApprovalCentre, useProjectGroup } from './ApprovalCentre';

/** The approvals that the person started. */
export default observer(function NewLaunchApproval() {
  const { newApprovalStore } = useStores();
  useLoaded(() => newApprovalStore.getLaunchApprovalFliterList(0));
  const projects = useProjectGroup();
  return <ApprovalCentre pageType={NewPageTypeEnum.Sponsor} groups={[...newApprovalStore.drawerDetail, projects]} />;
});
