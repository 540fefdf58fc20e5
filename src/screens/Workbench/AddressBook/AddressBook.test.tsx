import { Linking } from 'react-native';
import { navigate } from '~/navigation/navigate';
import { mergeAddressBook } from '~/stores/Workbench/AddressBookStore';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const department = (departmentName: string, users: string, more?: object) => ({
  departmentName,
  sum: 9,
  userList: [...users].map((userId) => ({ userId })),
  ...more,
});

test.each([
  ['the company itself is no entry', [department('公司', 'a', { parentDepartmentId: 'top' })], []],
  ['a department without people is none either', [department('空', '')], []],
  ['nor one of an unknown project', [department('外', 'a', { projectId: 'p9' })], []],
  [
    'departments come first with their own sum, and a project counts a person once',
    [
      department('甲', 'ab', { projectId: 'p1' }),
      department('乙', 'bc', { projectId: 'p1' }),
      department('财务部', 'a'),
    ],
    ['财务部9', '一期3'],
  ],
])('%s', (_, structure, expected) => {
  const merged = mergeAddressBook(structure, [
    { id: 'p1', name: '一期' },
    { id: 'p2', name: '二期' },
  ]);
  expect(merged.map(({ departmentName, sum }) => `${departmentName}${sum}`)).toEqual(expected);
});

test('a colleague is found through the company and called', async () => {
  const dialled = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openModule('MainTab');
  for (const text of ['通讯录', /^城西实验小学 \(5\)/, /^财务部/, /^赵敏/]) await tap(text);
  expect(dialled).toHaveBeenCalledWith('tel:13800010004');
});

test("a post of 5,000 draws only the first rows, and a failed one shows nobody else's", async () => {
  const answers: Record<string, unknown> = {
    PositionIdPure: Array.from({ length: 5000 }, (_, i) => ({ id: `u${i}`, orgName: `同事${i}` })),
  };
  watchRequests(answers);
  await openModule('AddressBookPeople', { positionId: 'a' });
  expect((await screen.findAllByText(/^同事\d/)).length).toBeLessThan(50);
  answers.PositionIdPure = new Error('服务不可用');
  await act(async () => navigate('AddressBookPeople', { positionId: 'b' }));
  await screen.findAllByText('服务不可用');
  expect(screen.queryByText('同事0')).toBeNull();
});

test.each([
  ['AddressBookSearch', '搜索同事', 'pageProjectMailList', { projectId: 'p1', namePhone: '周大海' }],
  ['CompanyAddressBookSearch', '搜索姓名', 'addressBook/page', { name: '周大海' }],
] as const)('%s asks once typing pauses', async (route, placeholder, path, query) => {
  const sent = watchRequests();
  await openModule(route);
  await screen.findByText(/^王建军/);
  for (const text of ['周', '周大海']) await fireEventAsync.changeText(screen.getByPlaceholderText(placeholder), text);
  await waitFor(() => expect(sent(path).slice(1)).toEqual([{ ...query, current: 1, size: 20 }]), { timeout: 3000 });
  await screen.findByText(/^周大海/);
  expect(screen.queryByText(/^王建军/)).toBeNull();
});

test('copying a missing number is no success', async () => {
  await openModule('AddressBookPeopleDetail', { peopleInfo: { id: 'u1' } });
  await tap('复制');
  await screen.findByText('没有预留号码,请找相关负责人');
});

test('an invitation goes out only when every filled row is a number, into the project named', async () => {
  const sent = watchRequests();
  await openModule('PhoneInvite', { projectId: 'p2' });
  await tap('添加手机号码');
  await tap('添加手机号码');
  const type = (row: number, text: string) =>
    fireEventAsync.changeText(screen.getAllByPlaceholderText('请输入你的11位手机号码')[row], text);
  await type(0, '13912345678');
  await type(2, '12912345678');
  await tap('确认邀请');
  await screen.findByText('请输入正确的手机号');
  await type(2, '15912345678');
  await tap('确认邀请');
  await screen.findByText('已发送邀请');
  expect(sent('addListPhone')).toEqual([{ projectId: 'p2', phones: ['13912345678', '15912345678'] }]);
});
