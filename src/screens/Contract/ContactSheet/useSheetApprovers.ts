import equal from 'fast-deep-equal';
import { useState } from 'react';
import type { FormValues } from '~/components/form/types';
import { type Approvers, useApprovers } from '~/screens/Approval/shared/useApprovers';
import { type ApprovalFlowNode, ApprovalSuitType } from '~/services/workflow';
import { plainCopy } from '~/utils/plainCopy';

const suitType = ApprovalSuitType.CONTACT_APPLY;

type Nodes = readonly ApprovalFlowNode[];

/** Looked up anew with every change of the sheet. The people chosen for a node stay while the flow has that node. */
export function useSheetApprovers(project: { projectId?: string }, values: FormValues | undefined): Approvers {
  const inputData = values
    ? { contact: { ...values, ...project, suitType }, suitType }
    : { materialApprove: { projectId: project.projectId } };
  const found = useApprovers({ suitType, inputData });
  const [chosen, setChosen] = useState<Record<string, ApprovalFlowNode['approvals']>>({});

  const keyOf = ({ nodeId }: ApprovalFlowNode, index: number) => nodeId ?? index;
  const withChosen = (nodes: Nodes) =>
    nodes.map((node, index) => ({ ...node, approvals: chosen[keyOf(node, index)] ?? node.approvals }));
  const approverList = withChosen(found.approverList);

  return {
    ...found,
    approverList,
    setApproverList(nodes) {
      const edits = nodes.flatMap((node, index) =>
        equal(node.approvals, approverList[index]?.approvals) ? [] : [[keyOf(node, index), node.approvals]],
      );
      setChosen((before) => ({ ...before, ...Object.fromEntries(edits) }));
    },
    async forSubmit() {
      const flow = await found.forSubmit();
      return { ...flow, approver: plainCopy(withChosen(flow.approver)) };
    },
  };
}
