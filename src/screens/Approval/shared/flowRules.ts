import equal from 'fast-deep-equal';
import type {
  ApprovalFlowNode,
  DepartmentLeaderEntry,
  DepartmentLeaderGroup,
  FlowApprover,
} from '~/services/Approval/approval';

type Nodes = readonly ApprovalFlowNode[];

export const NO_LEADER = '此审批流程未找到对应的审批人，发起后将会自动审批通过';

export const peopleOf = (node: ApprovalFlowNode) => node.approvals ?? [];

export const nameOf = (person: FlowApprover) => person.orgName || person.leaderUserName || '';

export const isLeaderNode = ({ type }: ApprovalFlowNode) => type === 'direct_manager' || type === 'serial_manager';

/** Whether the person should still choose who approves. */
export const isLeftEmpty = (node: ApprovalFlowNode) =>
  Boolean(node.edit) && node.taskType !== 'NOTIFIER' && !peopleOf(node).length;

export const hasLeader = (entry: DepartmentLeaderEntry): entry is DepartmentLeaderEntry & { userId: string } =>
  Boolean(entry.userId);

/** A step for which no department has a leader passes by itself. */
export const hasAnyLeader = (departments: readonly DepartmentLeaderGroup[] | null | undefined) =>
  Boolean(departments?.some((group) => group.departmentLeaderVOList?.some(hasLeader)));

/** What a node is called while the flow is being filled in. */
export function editorTitle(node: ApprovalFlowNode): { title: string; rule?: string } {
  if (node.edit ? !node.multi : peopleOf(node).length === 1) return { title: '审批人' };
  if (node.taskType === 'NOTIFIER') return { title: '抄送人' };
  if (node.sequential) return { title: '顺序签', rule: '所有审批人需依次通过' };
  if (node.agreeAll) return { title: '会签', rule: '所有审批人需全部通过' };
  return { title: '或签', rule: '审批人一人通过即可' };
}

/** The people of a node after a choice: those the template fixed stay, except where leaders are chosen. */
export function mergePeople(node: ApprovalFlowNode, chosen: readonly FlowApprover[]) {
  const isAmong = (people: readonly FlowApprover[], { userId }: FlowApprover) =>
    people.some((one) => one.userId === userId);
  const merged = isLeaderNode(node) ? [] : peopleOf(node).filter((one) => !one.editable || isAmong(chosen, one));
  for (const person of chosen) {
    if (!isAmong(merged, person)) merged.push({ ...person, editable: true });
  }
  return merged;
}

/**
 * What a lookup proposes now, after `before`: steps that are the same stay as the person has them, the others keep those
 * who were added to them.
 */
export const withAdded = (proposed: Nodes, shown: Nodes, before: Nodes) =>
  proposed.map((node) => {
    const find = (nodes: Nodes) => nodes.find(({ nodeId }) => nodeId === node.nodeId) ?? node;
    if (equal(find(before), node)) return find(shown);
    const known = new Set(peopleOf(find(before)).map(({ userId }) => userId));
    const added = peopleOf(find(shown)).filter(({ editable, userId }) => editable && !known.has(userId));
    if (!node.edit || !added.length) return node;
    const chosen = node.multi && !isLeaderNode(node) ? [...peopleOf(node), ...added] : added;
    return { ...node, approvals: mergePeople(node, chosen) };
  });

/** What a node is called once the flow runs. */
export function progressTitle(node: ApprovalFlowNode) {
  const people = peopleOf(node);
  if (node.statusE === 'INIT' || node.statusE === 'CANCEL') return node.statusText ?? '';
  if (node.taskType === 'NOTIFIER') return '抄送人';
  if (people.length === 1) return '审批人';
  if (!node.sequential && !node.agreeAll) return '或签';
  const title = node.sequential ? '顺序签' : '并签';
  const agreed = people.filter(({ status }) => status === 1 || status === 7);
  return node.status === 0 ? `${title}(审批中，已同意${agreed.length}/${people.length})` : title;
}

/** Whether the flow has got as far as this node. A copy goes out once the approvers before it have passed. */
export function isReached(nodes: readonly ApprovalFlowNode[], index: number) {
  if (index === 0) return true;
  const node = nodes[index];
  if (node.taskType === 'NOTIFIER') {
    const before = nodes.slice(0, index).findLast(({ taskType }) => taskType !== 'NOTIFIER') ?? nodes[0];
    return Boolean(before.status) && before.status !== 2;
  }
  return (node.status != null && node.status <= 2) || peopleOf(node).some(({ status }) => status === 5);
}
