import type { FormValues } from '~/components/form/types';
import type {
  ApprovalAssignment,
  ApprovalComment,
  ApprovalFlowNode,
  ApprovalInstance,
  ApprovalListItem,
  FlowApprover,
  TemplateField,
} from '~/services/Approval/approval';
import { approvalStates } from '~/utils/labels';
import { formatNumber } from '~/utils/number';
import { collection } from './collection';
import { now, timeAgo } from './data/dates';
import { me, type Person, people } from './data/people';
import { projects } from './data/projects';
import { Refusal } from './types';

// A small workflow engine. Nobody else has a phone here, so colleagues agree as soon as `me` has, or when urged.

/** 1 approved, 2 rejected, 3 revoked. */
export type Decision = 1 | 2 | 3;

export interface NewApproval {
  /** A value of `ApprovalSuitType`; none for an approval from a template. */
  businessType?: string;
  /** Without the applicant, whose name the screen puts before it. */
  title: string;
  /** The record under its business key. `project`, `projectId` and `projectName` are added. */
  inputData: FormValues;
  /** The type of the template's one field, which picks the view; the first key of `inputData` unless given. */
  businessKey?: string;
  /** In place of that one field. */
  template?: readonly TemplateField[];
  flowId?: string;
  /** 'p1' unless given. */
  projectId?: string;
  /** The lines on its card in the lists, by their labels. */
  summary?: Record<string, string | number | null | undefined>;
  /** As the form sent them. Without any, `me` approves. */
  approver?: readonly ApprovalFlowNode[] | null;
  copySendMan?: readonly ApprovalFlowNode[] | null;
  /** Brings the decision to the record. Not called for the `state` that a sample starts in. */
  onDecided?: (status: Decision, approval: SampleApproval) => void;

  // For approvals that are there from the start:
  processId?: string;
  /** `me` unless given. What others started is copied to `me`, so that a list leads to it. */
  applicant?: Person;
  /** 'waiting' (for `me`) unless given; 'running' waits for a colleague. */
  state?: 'waiting' | 'running' | 'approved' | 'rejected' | 'revoked';
  daysAgo?: number;
  needSign?: boolean;
}

type Node = ApprovalFlowNode & { approvals: FlowApprover[] };

export interface SampleApproval extends NewApproval {
  processId: string;
  projectId: string;
  projectName?: string;
  applicant: Person;
  /** 0 while it runs, then the decision. */
  status: 0 | Decision;
  time: string;
  nodes: Node[];
  copied: FlowApprover[];
  isRead: boolean;
  comments: ApprovalComment[];
  assignments: ApprovalAssignment[];
}

export const approvals = collection<SampleApproval, 'processId'>([], { name: '审批', key: 'processId', prefix: 'wf' });

export const asApprover = ({ userId, userName, avatar }: Person): FlowApprover => ({
  userId,
  orgName: userName,
  avatar,
});

export const flowNode = (nodeId: string, members: readonly Person[], fields?: Partial<ApprovalFlowNode>): Node => ({
  nodeId,
  type: 'target',
  taskType: 'APPROVER',
  ...fields,
  approvals: members.map((member) => ({ ...asApprover(member), editable: fields?.edit })),
});

const boss = people[11];

/** The flow of business records. `me` comes first, so that whatever is submitted can be decided at once. */
export const businessFlow = (first = me) => [
  flowNode('manager', [first], { edit: true, multi: true }),
  flowNode('boss', [boss]),
];

/** Turns a submission into an approval; its `processId` belongs on the record. */
export function startApproval(given: NewApproval): SampleApproval {
  const { applicant = me, state = 'waiting', projectId = 'p1', daysAgo } = given;
  const projectName = projects.find(({ id }) => id === projectId)?.name;
  const flow = given.approver?.length ? given.approver : businessFlow(state === 'running' ? people[9] : me);
  const time = daysAgo === undefined ? now() : timeAgo(daysAgo);
  const businessKey = given.businessKey ?? Object.keys(given.inputData)[0];
  const copied = (given.copySendMan ?? []).flatMap((node) => node.approvals ?? []);

  const approval = approvals.add({
    ...given,
    onDecided: undefined,
    applicant,
    projectId,
    projectName,
    time,
    status: 0,
    template: given.template ?? [{ id: businessKey, dataKey: businessKey, type: businessKey }],
    inputData: { project: { projectId, projectName }, projectId, projectName, ...given.inputData },
    nodes: flow.map((node) => ({ ...node, approvals: (node.approvals ?? []).map((one) => ({ ...one })) })),
    copied: applicant === me ? copied : [asApprover(me), ...copied],
    isRead: state !== 'waiting' && state !== 'running',
    comments: [],
    assignments: [],
  });
  moveOn(approval);
  if (state === 'approved') decideApproval(approval.processId, 1, { time });
  if (state === 'rejected') decideApproval(approval.processId, 2, { time, comment: '请核对数量和金额后重新提交' });
  if (state === 'revoked') decideApproval(approval.processId, 3, { time });
  approval.onDecided = given.onDecided;
  // A flow without anybody in it passes at once; the caller hears of it when its record has the id.
  if (approval.status === 1 && state !== 'approved') queueMicrotask(() => given.onDecided?.(1, approval));
  return approval;
}

const currentNode = ({ status, nodes }: SampleApproval) =>
  status === 0 ? nodes.find((node) => node.status === 0) : undefined;

/** Those who may act now. */
export function pending(approval: SampleApproval) {
  const node = currentNode(approval);
  const open = node?.approvals.filter(({ status }) => !status) ?? [];
  return node?.sequential ? open.slice(0, 1) : open;
}

const myTurn = (approval: SampleApproval) => pending(approval).find(({ userId }) => userId === me.userId);

/** Newest first. */
export const approvalsWaitingFor = (userId: string) =>
  newestFirst(approvals.filter((approval) => pending(approval).some((one) => one.userId === userId)));
export const approvalsWaitingForMe = () => approvalsWaitingFor(me.userId);

export const newestFirst = (rows: SampleApproval[]) => rows.sort((a, b) => b.time.localeCompare(a.time));

function finish(approval: SampleApproval, status: Decision) {
  for (const person of approval.nodes.flatMap((node) => node.approvals)) {
    if (!person.status) person.statusText = undefined;
  }
  approval.status = status;
  approval.onDecided?.(status, approval);
}

/** Opens the next node that has somebody to ask; after the last one the approval has passed. */
function moveOn(approval: SampleApproval) {
  const node = approval.nodes.find(({ status }) => status !== 1);
  if (!node) return finish(approval, 1);
  if (node.taskType === 'NOTIFIER' || !node.approvals.length) {
    node.status = 1;
    return moveOn(approval);
  }
  node.status = 0;
  for (const person of pending(approval)) Object.assign(person, { status: 0, statusText: '审批中' });
}

interface Opinion {
  comment?: string;
  signPic?: string;
  time?: string;
}

const note = (person: FlowApprover, status: number, statusText: string, { time = now(), ...opinion }: Opinion) =>
  Object.assign(person, opinion, { status, statusText, formatTime: time.slice(5, 16) });

function agree(approval: SampleApproval, person: FlowApprover, opinion: Opinion) {
  const node = currentNode(approval) as Node;
  note(person, 1, '已同意', opinion);
  const others = node.approvals.filter(({ status }) => !status);
  if (!others.length || !(node.sequential || node.agreeAll)) {
    node.status = 1;
    for (const other of others) Object.assign(other, { status: 6, statusText: undefined });
  }
  moveOn(approval);
}

/** Colleagues agree until the approval has passed or it is the turn of `me`. */
export function letColleaguesAgree(approval: SampleApproval, time?: string) {
  while (approval.status === 0 && !myTurn(approval)) agree(approval, pending(approval)[0], { time });
}

export function runningApproval(processId: string) {
  const approval = approvals.find(processId);
  if (approval.status !== 0) throw new Refusal('该审批已结束');
  return approval;
}

export function requireMyTurn(approval: SampleApproval) {
  const turn = myTurn(approval);
  if (!turn) throw new Refusal('当前不需要您审批');
  return turn;
}

/** Decides as whoever's turn it is, or revokes as the applicant. For areas whose own endpoints end an approval, too. */
export function decideApproval(processId: string, status: Decision, opinion: Opinion = {}) {
  const approval = runningApproval(processId);
  const node = currentNode(approval) as Node;
  const person = myTurn(approval) ?? pending(approval)[0];
  if (status === 1) {
    agree(approval, person, opinion);
    return letColleaguesAgree(approval, opinion.time);
  }
  if (status === 2) {
    note(person, 2, '已驳回', opinion);
    node.status = 2;
  } else {
    const revoked = flowNode('cancel', [approval.applicant], { status: 3, statusE: 'CANCEL', statusText: '撤销申请' });
    note(revoked.approvals[0], 3, '已撤销', opinion);
    approval.nodes.splice(approval.nodes.indexOf(node), approval.nodes.length, revoked);
  }
  finish(approval, status);
}

export function transferApproval(processId: string, target: Person, comment: string) {
  const approval = runningApproval(processId);
  const turn = requireMyTurn(approval);
  if (target === me) throw new Refusal('不能转交给自己');
  const { approvals: members } = currentNode(approval) as Node;
  note(turn, 5, '已转审', { comment });
  members.splice(members.indexOf(turn) + 1, 0, asApprover(target));
  moveOn(approval);
}

export const whatOf = ({ applicant, title }: SampleApproval) => `${applicant.userName}的${title}`;

const isMoney = (key: string) => /金额|总价|价税|支付/.test(key);

/** The amount, which decides, comes right after the project. */
export const linesOf = ({ summary, projectName }: SampleApproval) =>
  Object.entries({ 所属项目: projectName, ...summary })
    .filter(([, value]) => value != null && value !== '')
    .map(([key, value]) => ({ key, value: isMoney(key) ? `${formatNumber(value)}元` : value, isMoney: isMoney(key) }))
    .sort(
      (a, b) => Number(b.key === '所属项目') - Number(a.key === '所属项目') || Number(b.isMoney) - Number(a.isMoney),
    )
    .map(({ key, value }) => ({ key, value }));

export const listItemOf = (approval: SampleApproval): ApprovalListItem => ({
  processId: approval.processId,
  title: approval.title,
  status: approval.status,
  itemContent: linesOf(approval),
  avatar: approval.applicant.avatar,
  applyUserName: approval.applicant.userName,
  time: approval.time.slice(0, 16),
  isNew: !approval.isRead,
  read: approval.isRead,
});

export function instanceOf(approval: SampleApproval): ApprovalInstance {
  const { processId, title, businessType, applicant, status, inputData, template, time } = approval;
  const start = flowNode('start', [applicant], { status: 1, statusE: 'INIT', statusText: '发起申请' });
  start.approvals[0].formatTime = time.slice(5, 16);
  return {
    processId,
    flowId: approval.flowId ?? `flow-${businessType ?? processId}`,
    title,
    businessType,
    applyDate: time.slice(0, 16),
    header: {
      avatar: applicant.avatar,
      name: applicant.userName,
      status,
      statusText: approvalStates[status].label,
      inputData,
      template,
    },
    approveUser: [start, ...approval.nodes.filter((node) => node.approvals.length)],
    copySend: approval.copied,
    needSign: Boolean(approval.needSign),
    nextApprover: Boolean(myTurn(approval)),
    self: applicant === me,
    canTransform: true,
    itemContent: linesOf(approval),
  };
}
