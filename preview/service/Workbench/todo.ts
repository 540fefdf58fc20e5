import dayjs from 'dayjs';
import { uriPrefix } from '~/utils/links';
import { collection, containing } from '../collection';
import { company } from '../data/company';
import { daysAgo, timeAgo } from '../data/dates';
import { me, people } from '../data/people';
import { projects } from '../data/projects';
import { ordersForMe } from '../data/rectifications';
import { noteUrge } from '../data/urges';
import { type Endpoints, page } from '../types';
import { approvals, approvalsWaitingFor, linesOf, whatOf } from '../workflow';

const dotted = (time: string) => time.slice(0, 16).replace(/-/g, '.');
const lines = (summary: object = {}) => Object.entries(summary).map(([key, value]) => ({ key, value }));

/** Reminders that aren't approvals, by whose they are. */
const reminders = [
  {
    userId: me.userId,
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
    userId: me.userId,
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
  ...[
    ['u2', 'quote', '三家钢材报价待比价', 3],
    ['u2', 'invoice', '商品混凝土发票待登记', 5],
    ['u3', 'diary', '昨日施工日志待补写', 1],
    ['u5', 'check', '塔吊月度检查待完成', 2],
  ].map(([userId, key, title, days]) => ({
    userId: String(userId),
    id: `todo-${key}`,
    bId: `${key}-1`,
    type: 'other',
    name: '其他',
    title: String(title),
    itemContent: lines({ 项目: projects[0].name }),
    gmtCreate: dotted(timeAgo(Number(days), '08:40')),
    timer: false,
  })),
];

/** From when on a to-do may be urged again. */
const urgedUntil = new Map<string, string>();

/** An approval is a to-do for as long as it waits for the person. */
const approvalTodos = (userId: string) =>
  approvalsWaitingFor(userId).map((approval, index) => ({
    id: `todo-${approval.processId}`,
    bId: approval.processId,
    type: 'Approval',
    name: '审批',
    title: whatOf(approval),
    itemContent: linesOf(approval).slice(0, 3),
    gmtCreate: dotted(approval.time),
    urge: userId === me.userId && index === 1,
    timer: false,
    scheme: `${uriPrefix}ApprovalDetail?processId=${approval.processId}`,
  }));

const openTodos = (userId = me.userId) =>
  [...approvalTodos(userId), ...reminders.filter((one) => one.userId === userId)].map((todo) => {
    const urgeTime = urgedUntil.get(todo.id);
    return { ...todo, todoId: todo.id, urgeTime, ...(urgeTime && { urge: true }) };
  });

/** Colleagues with open to-dos, most first. */
const busyColleagues = () =>
  people
    .filter((one) => one !== me)
    .map(({ userId, userName, avatar }) => ({ userId, avatar, orgName: userName, count: openTodos(userId).length }))
    .filter(({ count }) => count)
    .sort((a, b) => b.count - a.count);

let timingPush = false;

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
  'POST /message/push/todo/forUser': ({ userId, ...query }) => page(openTodos(userId), query),
  'POST /message/push/todo/urge': ({ todoId }) => {
    urgedUntil.set(todoId, dayjs().add(5, 'minute').format('YYYY-MM-DD HH:mm:ss'));
    for (const { userId, userName, phone: userMobile } of people) {
      const todo = openTodos(userId).find(({ id }) => id === todoId);
      if (!todo) continue;
      const about = { exceptionName: '待办未处理', detailName: todo.title, userId, userName, userMobile };
      noteUrge(todoId, { whetherUrge: 1 }, about);
    }
    return { success: true };
  },
  'GET /message/todo/getConfig': ({ size }, { companyId }) => ({
    users: companyId === company.id ? busyColleagues().slice(0, Number(size) || undefined) : [],
    timingPush,
  }),
  'GET /message/todo/takePush': () => true,
  'GET /message/todo/setTimerPush': (query) => {
    timingPush = String(query.timingPush) === 'true';
    return true;
  },
};
