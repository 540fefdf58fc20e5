import type { FormValues } from '~/components/form/types';
import { approvalStates } from '~/utils/labels';
import { between } from '../collection';
import { now, timeAgo } from '../data/dates';
import { me, type Person, people } from '../data/people';
import { picture } from '../data/pictures';
import { projects } from '../data/projects';
import { type Endpoints, page, Refusal } from '../types';
import {
  approvals,
  approvalsWaitingForMe,
  businessFlow,
  decideApproval,
  instanceOf,
  letColleaguesAgree,
  listItemOf,
  type NewApproval,
  newestFirst,
  requireMyTurn,
  runningApproval,
  type SampleApproval,
  startApproval,
  transferApproval,
} from '../workflow';
import { approvalTemplates, approversFor } from './approvalTemplates';
import '../data/businessApprovals';

function startFromTemplate(flowId: string, inputData: FormValues, fields: Partial<NewApproval>) {
  const { name, suiteType, form, summary, onApproved } = approvalTemplates.find(flowId);
  const projectId = inputData.project?.projectId ?? inputData.expense?.projectId;
  const template = { flowId, title: name, businessType: suiteType, template: form };
  const onDecided = (decision: number) => decision === 1 && onApproved?.(inputData);
  return startApproval({ ...template, inputData, projectId, summary: summary?.(inputData), onDecided, ...fields });
}

/** An approval without a template, such as of changed hours, still brings its decision to their record. */
function startAgain(flowId: string, inputData: FormValues, fields: Partial<NewApproval>) {
  const { title, template, projectId, summary, onDecided } = approvals.find(flowId.replace('flow-', ''));
  return startApproval({ title, template, projectId, summary, onDecided, inputData, ...fields });
}

function fee(processId: string, amount: number, reason: string, fields: Partial<NewApproval>, at = projects[0]) {
  const inputData = { project: { projectId: at.id, projectName: at.name }, amount, reason };
  const { approverList } = approversFor({ flowId: 'flow-fee', inputData });
  return startFromTemplate('flow-fee', inputData, { processId, approver: approverList, ...fields });
}

const [, buyer, builder, accountant, safety] = people;
const forMe = (applicant: Person, daysAgo: number) => ({ applicant, daysAgo, approver: businessFlow() });

fee('wf-waiting', 3600, '地下室顶板浇筑夜间加班餐费及照明设备租用', forMe(builder, 1));
fee('wf-sign', 48_000, '塔吊基础加固专项方案专家论证费', { ...forMe(safety, 2), needSign: true }, projects[2]);
letColleaguesAgree(fee('wf-countersign', 12_800, '雨季施工排水泵及沙袋', { applicant: buyer, daysAgo: 3 }));
fee('wf-running', 860, '项目部办公耗材', { daysAgo: 1 });
fee('wf-rejected', 2400, '安全月宣传展板制作', { state: 'rejected', daysAgo: 4 });
fee('wf-revoked', 1500, '临时道路洒水降尘', { state: 'revoked', daysAgo: 6 }, projects[1]);
const approved = fee('wf-approved', 9800, '主体结构验收检测费', { ...forMe(builder, 8), state: 'approved' });

const sitePhoto = picture('检测现场', '#5B7FA6', 600, 600);
approved.comments.push({
  orgName: accountant.userName,
  gmtCreate: timeAgo(7, '10:12'),
  comment: '发票请在月底前交到财务部。',
  files: [{ name: '检测现场.jpg', url: sitePhoto }],
});
const assigned = { userName: me.userName, userAvatar: me.avatar, gmtCreated: timeAgo(7, '14:05:00') };
approved.assignments.push(
  {
    ...assigned,
    id: 'task1',
    detailName: '联系检测单位进场',
    urgeUserName: builder.userName,
    status: 2,
    gmtModified: timeAgo(6, '16:40:00'),
    reply: '已进场，检测完成。',
    url: [sitePhoto],
  },
  {
    ...assigned,
    id: 'task2',
    detailName: '取回检测报告并归档',
    urgeUserName: safety.userName,
    status: 1,
    waitingDay: 7,
  },
);

const kindOf = ({ businessType, flowId }: SampleApproval) => businessType ?? flowId;
const startedByMe = () => approvals.filter(({ applicant }) => applicant === me);
export const approvalsCopiedToMe = () =>
  approvals.filter(({ copied }) => copied.some((one) => one.userId === me.userId));

const list =
  (rows: () => SampleApproval[]) =>
  ({ type = '-1', status = '-1', projectId, startTime, endTime, ...paging }: FormValues) => {
    const passes = (row: SampleApproval) =>
      (type === '-1' || type === kindOf(row)) &&
      (status === '-1' || status === String(row.status)) &&
      (!projectId || projectId === row.projectId) &&
      between(startTime, endTime)(row.time);
    return page(newestFirst(rows().filter(passes)).map(listItemOf), paging);
  };

const all = { key: '-1', title: '全部' };
const kindsOf = (rows: SampleApproval[]) =>
  [...new Map(rows.map((row) => [kindOf(row), row.title]))].map(([key, title]) => ({ key, title }));

const leader = (name: string, person?: Person) => ({ name, leaderUserName: person?.userName, userId: person?.userId });
const departments = [
  {
    name: '工程管理部',
    departmentLeaderVOList: [leader('工程管理部', me), leader('生产中心'), leader('总经办', people[11])],
  },
  { name: '滨江花园三期项目部', departmentLeaderVOList: [leader('滨江花园三期项目部', builder)] },
];

export const approval: Endpoints = {
  'GET /workflow/mobile/template/getFlow': ({ flowId }) => {
    const { name, form } = approvalTemplates.find(flowId);
    return { name, form };
  },
  'GET /workflow/mobile/template/getBySuitType': ({ suiteType }) =>
    approvalTemplates.find(approvalTemplates.rows.find((one) => one.suiteType === suiteType)?.id).form,
  'POST /workflow/mobile/template/getApprovalUser': approversFor,
  'GET /organization/department/user/getDepartmentLeader/v1': () =>
    departments.map((one) => ({ ...one, departmentLeaderVOList: one.departmentLeaderVOList.slice(0, 1) })),
  'GET /organization/department/user/listDepartmentLeader/v1': () => departments,
  'POST /workflow/mobile/instance/dynamic/start': ({ flowId, inputData, approver }) => {
    const named = approver.map((node: FormValues) => ({
      ...node,
      approvals: node.approvals?.map((one: FormValues) => ({ orgName: one.leaderUserName, ...one })),
    }));
    const started = approvalTemplates.get(flowId)
      ? startFromTemplate(flowId, inputData, { approver: named })
      : startAgain(flowId, inputData, { approver: named });
    return { processId: started.processId };
  },

  'POST /workflow/mobile/instance/dynamic/self': list(approvalsWaitingForMe),
  'POST /workflow/mobile/instance/dynamic/commitRecord': list(startedByMe),
  'POST /workflow/mobile/instance/dynamic/listByCopySend': list(approvalsCopiedToMe),
  'GET /workflow/mobile/instance/dynamic/self/label': () => kindsOf(approvalsWaitingForMe()),
  'GET /workflow/mobile/template/filterMetadata': () => [
    {
      title: '状态',
      type: 'status',
      data: [all, ...approvalStates.map(({ label }, status) => ({ key: String(status), title: label }))],
    },
    { title: '类型', type: 'type', data: [all, ...kindsOf(startedByMe())] },
  ],

  'GET /workflow/mobile/instance/dynamic/detail': ({ processId }) =>
    instanceOf(approvals.change(processId, { isRead: true })),
  'POST /workflow/mobile/instance/dynamic/complete': ({ processId, comment, signPic }) => {
    const running = runningApproval(processId);
    requireMyTurn(running);
    if (running.needSign && !signPic) throw new Refusal('该审批需要手写签名');
    decideApproval(processId, 1, { comment, signPic });
  },
  'POST /workflow/mobile/instance/dynamic/dismiss': ({ processId, comment }) => {
    requireMyTurn(runningApproval(processId));
    decideApproval(processId, 2, { comment });
  },
  'POST /workflow/mobile/instance/dynamic/cancel': ({ processId, comment }) => {
    if (runningApproval(processId).applicant !== me) throw new Refusal('只有发起人可以撤销');
    decideApproval(processId, 3, { comment });
  },
  'POST /workflow/mobile/instance/transform': ({ processId, targetUserId, comment }) => {
    const target = people.find(({ userId }) => userId === targetUserId);
    if (!target) throw new Refusal('该人员已不在公司');
    transferApproval(processId, target, comment);
  },
  'POST /workflow/mobile/instance/urge': ({ processId }) => letColleaguesAgree(runningApproval(processId)),

  'GET /workflow/approval/instance/comment/list': ({ processId }) => approvals.find(processId).comments,
  'POST /workflow/approval/instance/comment/add': ({ processId, comment, files }) => {
    const written = { orgName: me.userName, userAvatar: me.avatar, gmtCreate: now().slice(0, 16), comment, files };
    approvals.find(processId).comments.push(written);
  },
  'GET /office/urge/approve/list': ({ outId }) => approvals.find(outId).assignments,

  'POST /contract/settlementSetting/get/v1': () => ({ approvalWarning: 1 }),
};
