/*
 * Opens the labour screens with their requests watched, and checks both what stands on the screen
 * and what was asked of the service. Each test calls watchRequests before it opens a screen, so
 * that the first load is already recorded or answered with the test's own data. The tests share no
 * data of their own beyond the current month.
 */
import dayjs from 'dayjs';
import { openRoute } from '~/navigation/navigate';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import * as monthDays from './monthDays';

/**
 * LabourRecords starts with the current month too, so this is the month its first request carries.
 */
const month = dayjs().format('YYYY-MM');

describe('records', () => {
  test('of a month are narrowed to a team, and a page more draws no row again', async () => {
    const sent = watchRequests();
    await openModule('WorkerWorkLoad');
    await screen.findByText('王大勇');
    // The attendance kind sends the month without its dash, 2024-05 as 202405.
    expect(sent('monthAttendance')).toEqual([{ projectId: 'p1', month: month.replace('-', ''), current: 1, size: 20 }]);

    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    await tap('木工班组');
    await screen.findByText('罗木生');
    expect(sent('monthAttendance').at(-1)).toMatchObject({ teamId: 'team2' });
    const asked = sent('monthAttendance').length;
    // Every day cell calls workloadOn when it is drawn, so a spy without calls shows that no row
    // was drawn again.
    const read = jest.spyOn(monthDays, 'workloadOn');
    // The first press opens the filter and the second closes it; neither may draw a cell or send a
    // request.
    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    expect(screen.queryByText('混凝土班组')).toBeNull();
    expect(read).not.toHaveBeenCalled();
    expect(sent('monthAttendance')).toHaveLength(asked);

    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    await fireEventAsync.press(screen.getAllByText('全部').at(-1) as never);
    await screen.findByText('王大勇');
    const { workerWorkLoadStore } = getRootStore().labourServiceStore;
    // The set holds the row objects themselves, so the last check asks whether these very rows
    // were read again, not rows with equal content.
    const standing = new Set(workerWorkLoadStore.list);
    expect(standing.size).toBe(20);
    // Drops the calls made while the first page was drawn, so that only those of the next page
    // count.
    read.mockClear();
    await act(async () => void (await workerWorkLoadStore.getPageList()));
    expect(workerWorkLoadStore.list.length).toBeGreaterThan(20);
    expect(read.mock.calls.filter(([row]) => standing.has(row))).toEqual([]);
  });

  test('are searched once the person pauses, in the month and team of the table', async () => {
    const sent = watchRequests();
    await openAbove('MonthlySalarySearch', { month, teamId: 'team1' });
    await screen.findByText('王大勇');
    const field = screen.getByPlaceholderText('请输入工人名字');
    await fireEventAsync.changeText(field, '王');
    await fireEventAsync.changeText(field, '王伟');
    await waitFor(() => expect(screen.queryByText('王大勇')).toBeNull());
    // The undefined name is the first load. The single 王 was replaced before the pause was over,
    // so it never went out.
    expect(sent('app/wages/page').map(({ workerName }) => workerName)).toEqual([undefined, '王伟']);
    expect(sent('app/wages/page').at(-1)).toMatchObject({ month, teamId: 'team1' });
  });

  test('teams that failed to load come when the filter opens', async () => {
    watchRequests({ 'worker/team/worker/list': new Error('网络不稳定') });
    await openModule('PayrollSettlement');
    await screen.findByText('网络不稳定');
    // Takes the failing answer away, so that the load started by opening the filter can succeed.
    jest.restoreAllMocks();
    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    await screen.findByText('架子班组');
  });
});

test('who is in two teams stands in the roster and the search with both', async () => {
  // The same id comes under two teams. Rows keyed by id alone would clash, and React would report
  // that through console.error, which the last check watches.
  const person = { id: 'b2', name: '王伟' };
  const other = { id: 'b1', name: '王大勇', teamId: 'team1', teamName: '钢筋班组' };
  watchRequests({
    'worker/base/list': [
      { ...person, teamId: 'team1', teamName: '钢筋班组' },
      { ...person, teamId: 'team2', teamName: '木工班组' },
      other,
    ],
  });
  const complaints = jest.spyOn(console, 'error');
  await openModule('RosterWorkers', { projectId: 'p1' });
  await screen.findByText('木工班组');
  await tap('搜索词');
  const field = await screen.findByPlaceholderText('搜索词');
  await fireEventAsync.changeText(field, '王');
  expect(screen.getAllByText('王伟')).toHaveLength(2);
  // 王大 is part of 王大勇 but not of 王伟, so both rows of 王伟 must go.
  await fireEventAsync.changeText(field, '王大');
  expect(screen.queryByText('王伟')).toBeNull();
  expect(complaints).not.toHaveBeenCalled();
});

test('the search among all workers leaves the roster its team', async () => {
  const sent = watchRequests();
  await openModule('RosterWorkers', { projectId: 'p1', teamId: 'team2' });
  await screen.findByText('罗木生');
  await tap('搜索词');
  // A lone bracket is no valid regular expression; the search has to take it as plain text and
  // find nobody.
  await fireEventAsync.changeText(await screen.findByPlaceholderText('搜索词'), '(');
  await screen.findByText('暂无工人数据');
  await fireEventAsync.changeText(screen.getByPlaceholderText('搜索词'), '李国');
  await screen.findByText('李国庆');
  await tap('取消');
  await waitFor(() => expect(routeNames()).toEqual(['RosterWorkers']));
  expect(screen.queryByText('李国庆')).toBeNull();
  // One request for the roster and one for the search: typing sends none, and closing the search
  // does not load the roster again.
  expect(sent('worker/base/list')).toEqual([{ projectId: 'p1', teamId: 'team2' }, { projectId: 'p1' }]);
  // The page of a team that is opened from elsewhere comes back with that team.
  await act(async () => openRoute('RosterWorkers', { projectId: 'p1', teamId: 'team3' }));
  await screen.findByText('曹石头');
  expect(screen.queryByText('罗木生')).toBeNull();
});
