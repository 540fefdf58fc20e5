import equal from 'fast-deep-equal';
import { useRef } from 'react';
import { failureOf } from '~/framework/loading';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import type { ApprovalFlowNode, ApproverRequest } from '~/services/Approval/approval';
import { plainCopy } from '~/utils/plainCopy';

type Nodes = readonly ApprovalFlowNode[];

/** Approvers that are sent only when the person has changed them. Changes lapse when a lookup brings another flow. */
export function useEditedFlow(query: ApproverRequest) {
  const found = useApprovers(query);
  const edited = useRef<Nodes>(undefined);

  const setApproverList = (nodes: Nodes) => {
    edited.current = plainCopy(nodes);
    found.setApproverList(nodes);
  };
  /** Nothing while the service's own flow stands, or is unknown. */
  const editedNodes = async () => {
    if (failureOf(found.loading)) return undefined;
    const { approver } = await found.forSubmit();
    return equal(approver, edited.current) ? approver : undefined;
  };

  return { approvers: { ...found, setApproverList }, editedNodes };
}
