import { failureOf } from '~/framework/loading';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import type { ApproverRequest } from '~/services/Approval/approval';

/** Approvers that are sent only when the person has changed what the service proposes. */
export function useEditedFlow(query: ApproverRequest) {
  const approvers = useApprovers(query);
  /** Nothing while the service's own flow stands, or is unknown. */
  const editedNodes = async () => {
    const isEdited = Boolean(approvers.edited({ approver: approvers.approverList, copySendMan: [] }).approver);
    if (failureOf(approvers.loading) && !isEdited) return undefined;
    return approvers.edited(await approvers.forSubmit()).approver;
  };
  return { approvers, editedNodes };
}
