/*
 * Walks from the report to the operation records and back, then checks what the report says when
 * there is no plan to show. The steps of the first test build on each other, as it counts the
 * requests sent so far.
 */
import { currentNavigator } from '~/navigation/navigate';
import { openAbove, routeNames } from '~/test/flows';
import { act, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const open = () => openAbove('ScheduleReport', { projectId: 'p1', projectName: '滨江花园三期' });

test('the report leads to what is overdue and to what was set back to normal, and loads anew on return', async () => {
  const sent = watchRequests();
  await open();
  await screen.findByText(/还未开始。$/);
  const links = screen.getAllByText('查看详情');
  // One link for each kind of notice.
  expect(links).toHaveLength(2);
  await tap('查看详情');
  await waitFor(() =>
    expect(sent('logs/page')).toEqual([
      { projectId: 'p1', typeList: [6], creatorList: [], abnormalStatus: -1, current: 1, size: 20 },
    ]),
  );
  // Several choices apply together, once the panel closes.
  await tap('操作类型');
  await tap('打卡');
  // Still the single request from opening: the tap on an option has sent nothing.
  expect(sent('logs/page')).toHaveLength(1);
  await tap('确认 (已选2)');
  await waitFor(() => expect(sent('logs/page').at(-1).typeList).toEqual([6, 5]));
  await tap('只看异常');
  await waitFor(() => expect(sent('logs/page').at(-1).abnormalStatus).toBe(0));

  // Taken before going back, so that exactly one further load can be expected.
  const loads = sent('matters/report').length;
  await act(async () => currentNavigator()?.goBack());
  await waitFor(() => expect(sent('matters/report').length).toBe(loads + 1));
  expect(routeNames()?.at(-1)).toBe('ScheduleReport');
});

// A null answer counts as a plan that was not read, not as a missing one, and a failed request
// shows its own message.
test.each([
  [{ hasSchedule: 0 }, '暂无项目进度计划'],
  [null, '没有读到进度计划，请稍后重试'],
  [new Error('服务繁忙'), '服务繁忙'],
])('for %j the report says "%s"', async (answer, text) => {
  watchRequests({ 'projectSchedule/get': answer });
  await open();
  await screen.findByText(text);
});
