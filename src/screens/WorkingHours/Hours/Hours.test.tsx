import dayjs from 'dayjs';
import * as marked from '~/components/text/Text';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const month = dayjs().format('YYYY-MM');
const SHEET = 'app/team/worker/list/v1';
const day = (date: number) => `${month}-${String(date).padStart(2, '0')}`;

test('the team shown is the selected one, and none of a former project is asked for', async () => {
  const sent = watchRequests();
  const shown = await openModule('WorkingHours');
  await screen.findByText('王大勇');
  expect(sent(SHEET)).toEqual([{ month, projectId: 'p1' }]);
  await tap('切换班组');
  await tap('木工班组');
  await screen.findByText('罗木生');
  expect(getRootStore().team.selectedTeam).toEqual({
    teamId: 'team2',
    teamName: '木工班组',
    projectId: 'p1',
    projectName: '滨江花园三期',
  });
  await shown.unmountAsync();
  getRootStore().setProjectId('p2');
  expect((await getRootStore().workinghours.getTeamAttendanceList({ month })).teamId).toBe('team5');
  expect(sent(SHEET).at(-1)).toEqual({ month, projectId: 'p2' });
});

test('a team whose hours come late is not taken for one of the next project', async () => {
  const release = holdAnswers(SHEET);
  await openModule('WorkingHours');
  await act(async () => getRootStore().setProjectId('p2'));
  await act(async () => release());
  await screen.findByText('王大勇');
  expect(await getRootStore().team.getSelectedTeam()).toEqual({});
});

test('another month is one of the team on screen, whichever team was shown elsewhere meanwhile', async () => {
  await openModule('WorkingHours');
  await screen.findByText('王大勇');
  await getRootStore().workinghours.getTeamAttendanceList({ month, teamId: 'team2' });
  const sent = watchRequests({ [SHEET]: new Error('网络不稳定') });
  await fireEventAsync.press(screen.getByText(/年\d+月$/));
  await tap(dayjs().month() === 0 ? '2月' : '1月');
  await tap('确定');
  await screen.findAllByText('网络不稳定');
  await screen.findByText('钢筋班组');
  expect(sent(SHEET)).toMatchObject([{ teamId: 'team1' }]);
});

test('a worker of an earlier month is opened with that month', async () => {
  const workerList = [{ baseId: 'b3', teamId: 'team1', name: '李国庆', totalWorkingHours: 176 }];
  const sent = watchRequests({ [SHEET]: { teamId: 'team1', workerList } });
  const other = dayjs().month() === 0 ? 2 : 1;
  await openModule('WorkingHours');
  await fireEventAsync.press(await screen.findByText(/年\d+月$/));
  await tap(`${other}月`);
  await tap('确定');
  await tap('李国庆');
  await waitFor(() => expect(sent('worker/view')).toHaveLength(1));
  const chosen = `${dayjs().year()}-0${other}`;
  expect(sent('worker/calender')).toMatchObject([{ yearMonth: chosen }]);
  expect(sent('worker/view')).toMatchObject([{ attendanceDate: `${chosen}-01` }]);
});

test("a pressed day redraws two days, and shows its own records though the former's come late", async () => {
  await openModule('WorkingHoursDetail', { baseId: 'b3', teamId: 'team1', name: '李国庆' });
  await screen.findAllByText(/入场时间/).catch(() => []);
  const release = holdAnswers(`worker/view`);
  const [first, second] = [day(1), day(2)];
  await fireEventAsync.press(screen.getByLabelText(new RegExp(first)));
  const sent = watchRequests({ 'worker/view': { list: [], statisticalData: { totalAttendanceHours: 77 } } });
  const drawn = jest.spyOn(marked.Text as never as { render: (props: { children: unknown }) => unknown }, 'render');
  await fireEventAsync.press(screen.getByLabelText(new RegExp(second)));
  const days = drawn.mock.calls.map(([{ children }]) => children).filter((one) => typeof one === 'number');
  expect([...new Set(days)].sort()).toEqual([1, 2]);
  await screen.findByText('今日共77工时');
  release();
  await waitFor(() => expect(sent('worker/view')).toHaveLength(1));
  await screen.findByText('今日共77工时');
});
