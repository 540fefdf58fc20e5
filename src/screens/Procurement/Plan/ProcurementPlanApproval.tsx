import { observer } from 'mobx-react-lite';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SendForApproval } from '~/screens/Approval/shared/SendForApproval';
import { useDocumentProject } from '~/screens/Procurement/Order/shared/useDocumentProject';
import { PurchasePlanDetailBlock } from '~/screens/Procurement/shared/PurchasePlanDetailBlock';
import { ApprovalSuitType } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';

const suitType = ApprovalSuitType.MATERIAL_SHARE_PROCURE_APPLY;

/** Starts the approval of a saved plan, with the approvers that the person confirms. */
export default observer(function ProcurementPlanApproval({ route }: ScreenProps<'ProcurementPlanApproval'>) {
  const { initData, onRefresh } = route.params;
  const { procurementPlanStore } = useStores();
  const { project } = useDocumentProject(false, initData);
  const plan = { ...initData, ...project };
  return (
    <SendForApproval
      query={{ suitType, inputData: { suitType, shareProcureApply: { ...plan, suitType } } }}
      project={project}
      send={(approver) => procurementPlanStore.fetchPlanOrderApproval({ ...plan, approver })}
      onSent={onRefresh}
    >
      <PurchasePlanDetailBlock data={initData} projectId={project.projectId} />
    </SendForApproval>
  );
});
