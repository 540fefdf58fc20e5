import { useRef } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { ApprovalSuitType } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import { refuse } from '~/utils/feedback';

/** Whether this project's call orders go through an approval, and who approves. A change of an order never does. */
export function useCallApproval(projectId: string | undefined, isEdit: boolean | undefined) {
  const { callMaterialStore } = useStores();
  const isNeeded = useRef<boolean>(undefined);
  const setting = useLoaded(async () => {
    isNeeded.current = !isEdit && (await callMaterialStore.getSetting(projectId)).callMaterialApproval === 1;
    return isNeeded.current;
  }, projectId);
  const approvers = useApprovers(
    setting.data && { suitType: ApprovalSuitType.CALLED_ORDER_APPLY, inputData: { materialApprove: { projectId } } },
  );

  return {
    setting,
    approvers,
    /** Fails while the setting isn't known: an order sent then would escape its approval. */
    async requireSetting() {
      if (isNeeded.current === undefined) await setting.reload();
      if (isNeeded.current === undefined) refuse('未能获取审批设置，请稍后重新提交');
    },
    /** What the approval adds to the order. */
    forSubmit: async () => (isNeeded.current ? { approver: (await approvers.forSubmit()).approver } : {}),
  };
}
