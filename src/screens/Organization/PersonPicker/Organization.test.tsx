import { Text } from '~/components/text/Text';
import { currentNavigator, push } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import type { PersonPickerParams, PickedPerson } from './routes';

const Page = () => <Text>审批单</Text>;
const routes = { Caller: { screen: Page }, Step: { screen: Page } };

/** Opens the picker two screens above the first one. */
async function openPicker(params: PersonPickerParams = {}) {
  await openModule('Caller' as RouteName, {}, { routes });
  await act(async () => push('Step' as 'UpdatePage'));
  await act(async () => push('Organization', params));
}

const press = async (text: string) => fireEventAsync.press(await screen.findByText(text));
const openRoutes = () => {
  const state = currentNavigator()?.getRootState();
  return { names: state?.routes[0].state?.routes.map(({ name }) => name), isSearching: state?.routes.length === 2 };
};
const caller = ['Caller', 'Step'];
const picker = [...caller, 'Organization'];

test('a tap picks one person and tells all that forms keep', async () => {
  const confirm = jest.fn();
  await openPicker({ projectId: 'p1', checkedList: [{ userId: 'u2' }], confirm });
  expect(await screen.findByRole('radio', { name: '林晓燕', checked: true })).toBeTruthy();
  expect(screen.queryByText('赵敏')).toBeNull();
  const row = screen.getByText('王建军');
  await fireEventAsync.press(row);
  await fireEventAsync.press(row);
  expect(confirm.mock.calls).toEqual([
    [
      [
        {
          id: 'member-u3',
          userId: 'u3',
          userName: '王建军',
          orgName: '王建军',
          avatar: undefined,
          phone: '13800010003',
          positionId: '工程管理部-施工员',
          positionName: '工程管理部 施工员',
        },
      ],
    ],
  ]);
  expect(openRoutes().names).toEqual(caller);
});

test('several people are ticked, in the list and in the search, and confirmed together', async () => {
  const confirm = jest.fn();
  const checkedList = [{ userId: 'u2', userName: '林' }, { userId: '离职' }, { userId: 'u4' }];
  await openPicker({ multi: true, checkedList, confirm, confirmText: '抄送' });
  expect(await screen.findByText('已选 2 人')).toBeTruthy();
  await press('赵敏');
  await press('王建军');

  await press('搜索人员');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('搜索人员'), '物资部');
  await press('吴思远');
  await waitFor(() => expect(openRoutes()).toEqual({ names: picker, isSearching: false }));
  expect(screen.getByText('已选 3 人')).toBeTruthy();

  await press('抄送');
  const [people]: [PickedPerson[]] = confirm.mock.lastCall;
  expect(people.map(({ userId }) => userId)).toEqual(['u2', 'u3', 'u6']);
  // Left alone, this one is still as the caller knows it.
  expect(people[0]).toEqual({ userId: 'u2', userName: '林' });
});

test('who is signed in is ticked, also where the host names them by a text and the service by a number', async () => {
  const userList = [7, 8].map((userId) => ({ userId: userId as unknown as string, orgName: `${userId}号` }));
  const confirm = jest.fn();
  await openPicker({ multi: true, userList, checkedList: [{ userId: '7' }], confirm, confirmText: '确定' });
  expect(await screen.findByText('已选 1 人')).toBeTruthy();
  await press('8号');
  await press('确定');
  expect(confirm.mock.lastCall[0]).toMatchObject([{ userId: 7 }, { userId: 8 }]);
});

describe('the picker closes', () => {
  test.each<[string, PersonPickerParams, string[]]>([
    ['without a callback', {}, caller],
    ['once a promise is kept', { confirm: async () => false }, caller],
    ['not when the answer is false', { confirm: () => false }, picker],
    ['not when a promise fails', { confirm: () => Promise.reject(new Error('没有权限')) }, picker],
    ['below what the callback opened', { confirm: () => push('Caller' as 'UpdatePage') }, [...caller, 'Caller']],
    [
      'but not, with null, below the topmost',
      { goBackKey: null, confirm: () => push('Caller' as 'UpdatePage') },
      picker,
    ],
  ])('%s', async (_, params, names) => {
    await openPicker(params);
    await press('王建军');
    expect(openRoutes().names).toEqual(names);
  });

  test('with the screen whose key it got', async () => {
    await openPicker();
    const [, { key: goBackKey }] = currentNavigator()?.getRootState()?.routes[0].state?.routes ?? [];
    await act(async () => push('Organization', { goBackKey }));
    await press('王建军');
    expect(openRoutes().names).toEqual(['Caller']);
  });

  test.each([undefined, null])('and the search with it, but not the screen below (key %s)', async (goBackKey) => {
    const confirm = jest.fn();
    await openPicker({ confirm, goBackKey });
    await press('搜索人员');
    await fireEventAsync.changeText(await screen.findByPlaceholderText('搜索人员'), '敏');
    await fireEventAsync.press(await screen.findByRole('radio', { name: '赵敏' }));
    expect(confirm).toHaveBeenCalledTimes(1);
    expect(openRoutes()).toEqual({ names: caller, isSearching: false });
  });
});

test('people and ticks are still there after another picker was open above', async () => {
  await openPicker({ multi: true, checkedList: [{ userId: 'u2' }], confirm: () => false });
  await press('赵敏');
  await press('确定');
  await act(async () => push('Organization', { userList: [{ userId: 'x1', orgName: '张工' }] }));
  await press('张工');
  expect(await screen.findByText('已选 2 人')).toBeTruthy();
  expect(screen.getByRole('checkbox', { name: '赵敏', checked: true })).toBeTruthy();
  expect(screen.queryByText('张工')).toBeNull();
});

test.each<[string, PersonPickerParams]>([
  ['暂无此人', { hideNoSelect: false }],
  ['确定', { multi: true, canNull: true }],
])('%s answers with nobody', async (text, params) => {
  const confirm = jest.fn();
  await openPicker({ ...params, confirm });
  await press(text);
  expect(confirm).toHaveBeenCalledWith([]);
});

test('nobody is no answer unless the caller says so', async () => {
  const confirm = jest.fn();
  await openPicker({ multi: true, confirm });
  await press('确定');
  expect(confirm).not.toHaveBeenCalled();
});

test('a failed load can be tried again; people who were given need none', async () => {
  const service = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  await openPicker({ multi: true, checkedList: [{ userId: 'u2' }] });
  await screen.findByText('立即刷新');
  await act(async () => push('Organization', { userList: [{ userId: 'x1', orgName: '张工' }] }));
  await press('张工');

  service.mockRestore();
  await fireEventAsync.press(await screen.findByText('立即刷新'));
  expect(await screen.findByText('已选 1 人')).toBeTruthy();
});
