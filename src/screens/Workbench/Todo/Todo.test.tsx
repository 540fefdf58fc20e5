import { closeScreen } from '~/navigation/navigate';
import { daysAgo, timeAgo } from '~/preview/service/data/dates';
import { approvals, decideApproval, startApproval } from '~/preview/service/workflow';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { deadlineOf } from './shared/todos';

test.each([
  [daysAgo(0), '还剩', 0],
  [`${daysAgo(1)} 23:59`, '已超', 1],
  [`${daysAgo(-10).replace(/-/g, '.')} 00:01`, '还剩', 10],
  ['待定', '还剩', 0],
  [null, '还剩', 0],
])('a deadline of %s reads %s %i', (endTime, word, days) => {
  expect(deadlineOf({ endTime })).toEqual({ word, days, isOvertimeStatus: word === '已超' });
});

test('a right that reads "false" shows no supervision, and two to-dos of one record both show', async () => {
  const todo = (title: string) => ({ bId: 'b1', title, urge: 'false', gmtCreate: '2023.05.24 10:30' });
  watchRequests({
    hasPermission: { hasPermission: 'false' },
    'todo/list': { records: [todo('初审'), todo('复审')], total: 100 },
  });
  await openModule('MainTab');
  expect(await screen.findAllByText('创建时间：2023-05-24 10:30')).toHaveLength(2);
  expect(screen.getAllByText('99+')).toHaveLength(2);
  for (const text of ['待办监管', '项目监管', '催办']) expect(screen.queryByText(text)).toBeNull();
  await tap('复审');
  await screen.findByText('请在Vorrim电脑端进行处理');
});

test('rectifications that could not be counted are asked for again, not taken for none', async () => {
  const answers: Record<string, unknown> = {
    'home/summary': new Error('系统繁忙'),
    'todo/list': { records: [], total: 0 },
  };
  watchRequests(answers);
  await openModule('MainTab');
  const retry = await screen.findByText('加载失败，点击重试');
  await waitFor(() => expect(getRootStore().mainStore.countDayData.records).toEqual([]));
  expect(screen.queryByText('暂无待办')).toBeNull();
  answers['home/summary'] = { rectificationCount: 2 };
  await fireEventAsync.press(retry);
  expect(await screen.findByText('待整改')).toBeTruthy();
  expect(screen.queryByText('加载失败，点击重试')).toBeNull();
});

test('the list is filtered and searched, and what was handled is gone on return', async () => {
  const { processId } = startApproval({ title: '塔吊租赁申请', inputData: { note: '' } });
  const sent = watchRequests();
  await openModule('MyWaitingTasksList');
  await tap('筛选');
  for (const text of ['合同', '审批', '合同', '确认(已选1)']) await tap(text);
  await screen.findByText('陈国强的塔吊租赁申请');
  expect(sent('todo/list').at(-1)).toEqual({
    complete: false,
    types: ['Approval'],
    current: 1,
    size: 20,
  });

  await tap('请输入搜索的待办内容');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入搜索的待办内容'), '没有这样的');
  await screen.findByText('无数据');
  expect(sent('todo/list').at(-1)).toEqual({ complete: false, title: '没有这样的', current: 1, size: 20 });
  decideApproval(processId, 1);
  await tap('取消');
  await screen.findByText('筛选(1)');
  await waitFor(() => expect(screen.queryByText('陈国强的塔吊租赁申请')).toBeNull());
});

test('the tab asks again only after something was handled, which is then gone', async () => {
  const { processId } = startApproval({ title: '围挡采购申请', inputData: { note: '' } });
  approvals.change(processId, { time: timeAgo(-1) });
  const sent = watchRequests();
  await openModule('MainTab');
  await screen.findByText('陈国强的围挡采购申请');
  await tap('我的');
  await tap('待办');
  expect(sent('todo/list')).toHaveLength(2);

  await tap('陈国强的围挡采购申请');
  await tap('通过');
  await tap(/^确[定认]/);
  await screen.findByText('已通过');
  await act(async () => closeScreen(null));
  await screen.findByText('我的待办');
  await waitFor(() => expect(screen.queryByText('陈国强的围挡采购申请')).toBeNull());
});

test('an approval that is decided from the full list is gone from it, and from the tab behind it', async () => {
  const { processId } = startApproval({ title: '洗车池改造申请', inputData: { note: '' } });
  approvals.change(processId, { time: timeAgo(-1) });
  await openModule('MainTab');
  await screen.findByText('陈国强的洗车池改造申请');
  await tap('全部待办');
  await screen.findByText('筛选');
  for (const text of ['陈国强的洗车池改造申请', '通过', /^确[定认]/]) await tap(text);
  await screen.findByText('已通过');
  for (const behind of ['筛选', '我的待办']) {
    await act(async () => closeScreen(null));
    await screen.findByText(behind);
    await waitFor(() => expect(screen.queryByText('陈国强的洗车池改造申请')).toBeNull());
  }
});
