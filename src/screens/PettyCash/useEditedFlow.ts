import equal from 'fast-deep-equal';
import { useState } from 'react';
import { failureOf } from '../../framework/loading';
import type { ApprovalFlowNode, ApproverRequest } from '../../services/workflow';
import { useApprovers } from '../Approval/shared/useApprovers';

type Nodes = readonly ApprovalFlowNode[];

/** Approvers that are looked up at every key: the person's edits last as long as the lookups bring the same flow. */
export function useEditedFlow(query: ApproverRequest) {
  const found = useApprovers(query);
  const [edit, setEdit] = useState<{ of: Nodes; nodes: Nodes }>();
  if (edit && !equal(edit.of, found.approverList)) setEdit(undefined);

  return {
    approvers: {
      ...found,
      approverList: edit?.nodes ?? found.approverList,
      setApproverList: (nodes: Nodes) => setEdit({ of: found.approverList, nodes }),
    },
    /** Nothing while the service's own flow stands, or is unknown. */
    async editedNodes() {
      if (failureOf(found.loading)) return undefined;
      const { approver } = await found.forSubmit();
      return edit && equal(edit.of, approver) ? edit.nodes : undefined;
    },
  };
}
