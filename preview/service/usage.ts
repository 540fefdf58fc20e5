import dayjs from 'dayjs';
import type { UsageException } from '~/services/authority';
import { uriPrefix } from '~/utils/links';
import { holdersOf, postsOf } from './data/posts';

const day = (offset: number, pattern = 'YYYY-MM-DD HH:mm') => dayjs().add(offset, 'day').format(pattern);

const rectifications = ['林晓燕', '周大海', '买买提·阿不都热合曼', '周大海'].map((proposerName, index) => ({
  id: `rectify-${index + 1}`,
  proposerName,
  expiryDate: day(-2 - index),
  status: index,
  statusText: ['未整改', '已整改', '已关闭', '已关闭'][index],
}));

const todos = [
  { title: '3号楼地下室防水施工方案待审批', endTime: day(-1), scheme: `${uriPrefix}update/index` },
  { title: '二期螺纹钢第三批到货款付款节点确认', endTime: day(-4), scheme: '' },
  { title: '塔吊月度检查记录待签字', endTime: '', scheme: `${uriPrefix}update/index` },
  { title: '班组周例会纪要待确认', endTime: day(-6), scheme: '' },
];

const daysWithoutLog = Array.from({ length: 9 }, (_, index) => day(-1 - index * 3, 'MM月DD日'));

/** What is overdue, by person; with the others nothing is. */
const exceptions: Record<string, UsageException> = {
  u3: { rectificationList: rectifications, todoList: todos, unsubmitDayList: daysWithoutLog },
  u5: { rectificationList: rectifications.slice(0, 1) },
  u8: { todoList: todos.slice(0, 2), unsubmitDayList: daysWithoutLog.slice(0, 2) },
};

const withCounts = (exception: UsageException) => ({
  ...exception,
  rectificationOverdueCount: exception.rectificationList?.length ?? 0,
  todoTimeOutCount: exception.todoList?.length ?? 0,
  diaryUnsubmitDays: exception.unsubmitDayList?.length ?? 0,
});

/** The members of a project post by post, with what they left undone. */
export const usageOf = (projectId: string) =>
  postsOf(projectId).map((post) => ({
    positionName: post.positionName,
    userLastLoginExceptionList: holdersOf(post).map(({ userId, userName, phone, avatar }, index) => ({
      id: `${post.id}-${userId}`,
      userId,
      userName,
      phone,
      avatar,
      lastTime: day(-index * 2),
      isException: exceptions[userId] ? 1 : 0,
      exception: exceptions[userId] && withCounts(exceptions[userId]),
    })),
  }));
