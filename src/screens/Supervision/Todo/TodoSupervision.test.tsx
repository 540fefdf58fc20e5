import { openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

const data = { userId: 'u2', orgName: '林晓燕', count: 2 };

test('somebody is urged once about a to-do, however often one taps, and not again for a while', async () => {
  const sent = watchRequests();
  await openModule('UnfinishedTodoDetail', { data });
  await screen.findByText('三家钢材报价待比价');
  await tapTwice('催一下');
  await screen.findByText('催促成功');
  expect(sent('todo/urge')).toHaveLength(1);
  await screen.findByText('催办');
  await tap('催一下');
  await screen.findByText('5分钟内不允许再催');
  expect(sent('todo/urge')).toEqual([{ todoId: expect.any(String) }]);
});

test('a reminder to all needs somebody to remind', async () => {
  const answers: Record<string, unknown> = { 'todo/getConfig': { users: [] } };
  const sent = watchRequests(answers);
  await openModule('UnFinishedTodoList');
  await screen.findByText('当前无数据');
  await tap('发送消息批量提醒');
  expect(sent('todo/takePush')).toHaveLength(0);
});

test('people with open to-dos are reminded together', async () => {
  const sent = watchRequests({ 'todo/getConfig': { users: [data, { userId: 'u3', orgName: '王建军', count: 5 }] } });
  await openModule('UnFinishedTodoList');
  await screen.findByText(/共计/);
  await tapTwice('发送消息批量提醒');
  await screen.findByText('操作成功');
  await waitFor(() => expect(sent('todo/takePush')).toHaveLength(1));
});
