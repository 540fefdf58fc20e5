import dayjs from 'dayjs';
import { SwipedMonth } from '~/components/pickers/SwipedMonth';
import { percentOf } from '~/screens/WorkingHours/shared/percent';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test.each([
  [0.285, '29%'],
  [0.856, '86%'],
  [1, '100%'],
  [0, '0%'],
  [null, '0%'],
])('a rate of %s reads %s', (rate, text) => {
  expect(percentOf(rate)).toBe(text);
});

test("a team's members are read by day and by month, each with its own period", async () => {
  const sent = watchRequests();
  await openModule('TeamAttendance', { projectId: 'p1' });
  await tap('钢筋班组');
  await fireEventAsync.press(await screen.findByLabelText('前一天'));
  const yesterday = dayjs().subtract(1, 'day');
  await screen.findByText(yesterday.format('YYYY-MM-DD'));
  await tap('切换按月显示');
  await fireEventAsync.press(screen.getByLabelText('上个月'));
  await waitFor(() =>
    expect(sent('team/worker/list/v2').map(({ date }) => date)).toEqual([
      dayjs().format('YYYYMMDD'),
      yesterday.format('YYYYMMDD'),
      dayjs().format('YYYYMM'),
      dayjs().subtract(1, 'month').format('YYYYMM'),
    ]),
  );
  await tap('李国庆');
  await screen.findByText('当月工数');
  expect(sent('worker/calender')).toMatchObject([{ yearMonth: dayjs().subtract(1, 'month').format('YYYY-MM') }]);
});

test('the month of a pressed day is the one whose figures are shown, and a failed one can be asked for again', async () => {
  await openModule('WorkerAttendanceDetail', { baseId: 'b2', teamId: 'team1' });
  await screen.findByText('当月工数');
  const before = dayjs().subtract(1, 'month');
  const sent = watchRequests({ 'worker/calender': new Error('网络不稳定') });
  await fireEventAsync.press(screen.getByLabelText('上个月'));
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('当月工数')).toBeNull();
  await screen.findByText(before.startOf('month').format('YYYY年MM月DD日'));
  jest.restoreAllMocks();
  await tap('加载失败，点击重试');
  await screen.findByText('当月工数');
  expect(sent('worker/calender')).toMatchObject([
    { yearMonth: before.format('YYYY-MM'), baseId: 'b2', teamId: 'team1' },
  ]);
});

test('a month that was swiped to has its own marks and figures, and the arrows go on from it', async () => {
  const day = dayjs().subtract(1, 'month').format('YYYY-MM-05');
  const answers: Record<string, unknown> = { 'worker/calender': { list: [], statisticalData: { workload: 21.5 } } };
  const sent = watchRequests(answers);
  await openModule('WorkerAttendanceDetail', { baseId: 'b2', teamId: 'team1' });
  await screen.findByText('21.5');
  answers['worker/calender'] = { list: [{ date: day }], statisticalData: { workload: 18.5 } };
  const swipeBack = () => act(async () => screen.UNSAFE_getByType(SwipedMonth).props.onSwipe(-1));
  await swipeBack();
  await screen.findByText('18.5');
  screen.getByLabelText(`${day}无异常`);
  expect(screen.queryByText('21.5')).toBeNull();

  await fireEventAsync.press(screen.getByLabelText('上个月'));
  await screen.findByText(dayjs().subtract(2, 'month').format('YYYY-MM'));
  await swipeBack();
  await fireEventAsync.press(screen.getByLabelText('下个月'));
  await screen.findByText(dayjs().subtract(2, 'month').format('YYYY-MM'));
  await waitFor(() =>
    expect(sent('worker/calender').map(({ yearMonth }) => yearMonth)).toEqual(
      [0, 1, 2, 3, 2].map((back) => dayjs().subtract(back, 'month').format('YYYY-MM')),
    ),
  );
});

test('who is on site can be folded away by team', async () => {
  await openModule('ScenePersons', { projectId: 'p1' });
  await screen.findByText('王大勇');
  await tap(/^钢筋班组（/);
  await waitFor(() => expect(screen.queryByText('王大勇')).toBeNull());
});
