import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { currentNavigator, push } from '~/navigation/navigate';
import * as rows from '~/screens/Workforce/shared/WorkerRow';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { delayAnswer, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const back = () => act(async () => currentNavigator()?.goBack());

/** Presses a button behind a row, which takes presses only once the row is swiped: no test can do that. */
async function swipe(text: string, place = 0) {
  let button = (await screen.findAllByText(text))[place];
  while (!button.props.onPress && button.parent) button = button.parent;
  await act(async () => button.props.onPress());
}

test('workers are starred, blacklisted and taken back, and each list knows', async () => {
  const sent = watchRequests();
  await openModule('WorkersList');
  await screen.findByText('董秀兰');
  await swipe('标记星标');
  await screen.findByText(/^已经标记/);
  expect(sent('star/add')).toHaveLength(1);
  await swipe('移除星标');
  await screen.findByText(/^已经移除星标/);
  expect(sent('star/remove')).toHaveLength(1);

  await tap('董秀兰');
  await tap('移入黑名单');
  await screen.findByText('确定要将该用户移入黑名单么');
  await tap('确定');
  await screen.findByText('已在黑名单中');
  expect(screen.queryByText('标记星标')).toBeNull();
  await back();
  await waitFor(() => expect(screen.queryByText('董秀兰')).toBeNull());

  await tap('黑名单');
  await screen.findByText('董秀兰');
  await swipe('移出黑名单');
  await tap('确定');
  await back();
  await waitFor(() => expect(sent('library/list').length).toBeGreaterThan(2));
});

test('a worker who was deleted doesn’t come back with an answer from before, and the letters leave room for the buttons', async () => {
  await openModule('WorkersList');
  await screen.findByText('蔡文华');
  const [row] = screen.UNSAFE_getAllByType(Swipeable);
  screen.getByLabelText('跳到C');
  await act(async () => row.props.onSwipeableWillOpen());
  expect(screen.queryByLabelText('跳到C')).toBeNull();
  await act(async () => row.props.onSwipeableWillClose());
  screen.getByLabelText('跳到C');

  const arrive = delayAnswer('library/list');
  const { workers } = getRootStore();
  const earlier = workers.getWorkerList();
  const worker = workers.workersList.find(({ name }) => name === '蔡文华');
  await act(async () => void workers.deleteWorker(worker));
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('蔡文华')).toBeNull());
  await act(async () => {
    arrive();
    await earlier;
  });
  expect(screen.queryByText('蔡文华')).toBeNull();
});

test('workers are found by name or pinyin without asking the service', async () => {
  const sent = watchRequests();
  await openModule('WorkersList');
  await screen.findByText('董秀兰');
  const asked = sent('').length;
  await tap('请输入');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入'), 'yongjun');
  await tap('张永军');
  expect(sent('').length - asked).toBeLessThanOrEqual(1);
  await waitFor(() => expect(routeNames()).toEqual(['WorkersList', 'WorkersDetail']));
});

test('workers of a team are ticked row by row, and join the library', async () => {
  const sent = watchRequests();
  await openModule('WorkersList');
  await tap('添加');
  await tap('混凝土班组');
  await screen.findByText('彭国栋');
  await tap('确定');
  await screen.findByText('请选择工人后在提交');
  await tap('知道了');

  const asked = sent('').length;
  const drawn = jest.spyOn(rows, 'WorkerRow');
  await tap('彭国栋');
  await screen.findByText('已选择:1人');
  expect(drawn.mock.calls.map(([{ data }]) => data.name)).toEqual(['彭国栋']);
  expect(sent('')).toHaveLength(asked);

  const all = screen.getByText('全选');
  await fireEventAsync.press(all);
  await screen.findByText('已选择:4人');
  await fireEventAsync.press(all);
  await screen.findByText('已选择:0人');
  await tap('彭国栋');
  await tap('曾祥林');

  await fireEventAsync.press(screen.getByLabelText('查看已选择的工人'));
  const ticked = await screen.findAllByText('曾祥林');
  await fireEventAsync.press(ticked[ticked.length - 1]);
  const [, done] = await screen.findAllByText('确定');
  await fireEventAsync.press(done);
  await screen.findByText('已选择:1人');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['WorkersList']));
  expect(sent('library/batchAdd')).toEqual([{ baseIds: ['b30'] }]);
  await waitFor(() => expect(getRootStore().workers.workersList.map(({ name }) => name)).toContain('彭国栋'));
});

test('not all are ticked when as many workers of another team are', async () => {
  const checkedList = ['甲', '乙', '丙', '丁'].map((name) => ({ baseId: name, name }));
  await openAbove('ProjectsSubItemsSelectWorkers', { teamId: 'team3', projectId: 'p1', checkedList });
  await screen.findByText('已选择:4人');
  const all = screen.getByRole('checkbox', { name: '全选' });
  expect(all.props.accessibilityState.checked).toBe('mixed');
  await fireEventAsync.press(all);
  expect(all.props.accessibilityState.checked).toBe(true);
  await screen.findByText('已选择:4人');
});

test('of two pages that are open, each acts on its own worker', async () => {
  const sent = watchRequests();
  await openModule('WorkersDetail', { baseId: 'b1' });
  await screen.findByText('移除星标');
  await act(async () => void push('WorkersDetail', { baseId: 'b2' }));
  await tap('标记星标');
  await screen.findByText('移除星标');
  await back();
  await tap('移入黑名单');
  await tap('确定');
  await screen.findByText('已在黑名单中');
  expect(sent('star/add')).toEqual([{ baseId: 'b2' }]);
  expect(sent('blacklist/add')).toEqual([{ baseId: 'b1' }]);
});
