import { uriPrefix } from '~/utils/links';
import { collection, containing } from './collection';
import { company } from './data/company';
import { daysAgo, timeAgo } from './data/dates';
import { me, people } from './data/people';
import { projects } from './data/projects';
import { ordersForMe } from './data/rectifications';
import { type Endpoints, page } from './types';
import { approvals, approvalsWaitingForMe } from './workflow';

const dotted = (time: string) => time.slice(0, 16).replace(/-/g, '.');
const lines = (summary: object = {}) => Object.entries(summary).map(([key, value]) => ({ key, value }));

const reminders = [
  {
    id: 'todo-reply',
    bId: 'receive-1',
    type: 'security_check',
    name: '安全检查',
    title: '回复冬季施工安全专项检查的通知',
    itemContent: lines({ 发文方: '杭州市建设工程质量安全监督总站' }),
    gmtCreate: dotted(timeAgo(1, '09:20')),
    timer: true,
    endTime: daysAgo(-3),
    scheme: `${uriPrefix}document/detail?id=receive-1&isReceiveRoute=true`,
  },
  {
    id: 'todo-certificate',
    bId: 'certificate-1',
    type: 'certificate',
    name: '证件',
    title: '安全生产许可证延期材料待提交',
    itemContent: lines({ 持证单位: company.name }),
    gmtCreate: dotted(timeAgo(12, '10:00')),
    timer: true,
    endTime: daysAgo(2),
  },
];

/** An approval is a to-do for as long as it waits for `me`. */
const approvalTodos = () =>
  approvalsWaitingForMe().map(({ processId, title, summary, projectName, time }, index) => ({
    id: `todo-${processId}`,
    bId: processId,
    type: 'Approval',
    name: '审批',
    title,
    itemContent: lines({ 项目: projectName, ...summary }).slice(0, 3),
    gmtCreate: dotted(time),
    urge: index === 1,
    timer: false,
    scheme: `${uriPrefix}ApprovalDetail?processId=${processId}`,
  }));

const openTodos = () => [...approvalTodos(), ...reminders].map((todo) => ({ ...todo, todoId: todo.id }));

const risks = (index: number, ...type: string[]) => ({
  projectId: projects[index].id,
  projectName: projects[index].name,
  type,
});

export const todos: Endpoints = {
  'GET /auth/home/summary': (_, { companyId }) =>
    companyId === company.id
      ? {
          rectificationCount: ordersForMe().length,
          partake: approvals.filter(
            ({ copied, isRead }) => !isRead && copied.some(({ userId }) => userId === me.userId),
          ).length,
        }
      : { rectificationCount: 0, partake: 0 },
  'POST /message/push/todo/list/v1': ({ complete, timer, types, title, ...query }, { companyId }) =>
    collection(complete || companyId !== company.id ? [] : openTodos()).page(query, {
      timer,
      type: types,
      title: containing(title),
    }),
  'POST /message/push/todo/forUser': (query) => page(openTodos(), query),
  'POST /message/push/todo/urge': () => ({ success: true }),
  'GET /message/todo/getConfig': (_, { companyId }) => ({
    users:
      companyId === company.id
        ? people
            .slice(1, 4)
            .map(({ userId, userName, avatar }, i) => ({ userId, avatar, orgName: userName, count: 5 - i }))
        : [],
  }),
  'GET /contract/supervise/company/home': (_, { companyId }) =>
    companyId === company.id
      ? [
          {
            code: 'risk',
            slices: [{ data: { riskProjectList: [risks(1, '进度滞后', '材料超量'), risks(2, '资金紧张')] } }],
          },
        ]
      : [],
};
