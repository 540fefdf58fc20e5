import dayjs from 'dayjs';
import type { UsageException } from '~/services/Organization/authority';
import { uriPrefix } from '~/utils/links';
import { holdersOf, postsOf } from '../data/posts';
import { isOverdue, rectifications, rowOf } from '../data/rectifications';

const day = (offset: number, pattern = 'YYYY-MM-DD HH:mm') => dayjs().add(offset, 'day').format(pattern);

/** Late orders that the person has to follow. */
const lateOrders = (projectId: string, rectifierId: string) =>
  rectifications.filter({ projectId, rectifierId }).filter(isOverdue).map(rowOf);

const todos = [
  { title: '3号楼地下室防水施工方案待审批', endTime: day(-1), scheme: `${uriPrefix}update/index` },
  { title: '二期螺纹钢第三批到货款付款节点确认', endTime: day(-4), scheme: '' },
  { title: '塔吊月度检查记录待签字', endTime: '', scheme: `${uriPrefix}update/index` },
  { title: '班组周例会纪要待确认', endTime: day(-6), scheme: '' },
];

const daysWithoutLog = Array.from({ length: 9 }, (_, index) => day(-1 - index * 3, 'MM月DD日'));

/** What else is overdue, by person. */
const exceptions: Record<string, UsageException> = {
  u3: { todoList: todos, unsubmitDayList: daysWithoutLog },
  u8: { todoList: todos.slice(0, 2), unsubmitDayList: daysWithoutLog.slice(0, 2) },
};

/** Nothing with those who are in time with everything. */
function exceptionOf(projectId: string, userId: string) {
  const rectificationList = lateOrders(projectId, userId);
  const { todoList, unsubmitDayList } = exceptions[userId] ?? {};
  if (!rectificationList.length && !exceptions[userId]) return undefined;
  return {
    rectificationList,
    todoList,
    unsubmitDayList,
    rectificationOverdueCount: rectificationList.length,
    todoTimeOutCount: todoList?.length ?? 0,
    diaryUnsubmitDays: unsubmitDayList?.length ?? 0,
  };
}

/** The members of a project post by post, with what they left undone. */
export const usageOf = (projectId: string) =>
  postsOf(projectId).map((post) => ({
    positionName: post.positionName,
    userLastLoginExceptionList: holdersOf(post).map(({ userId, userName, phone, avatar }, index) => {
      const exception = exceptionOf(projectId, userId);
      return {
        id: `${post.id}-${userId}`,
        userId,
        userName,
        phone,
        avatar,
        lastTime: day(-index * 2),
        isException: exception ? 1 : 0,
        exception,
      };
    }),
  }));
