import { currentNavigator } from '~/navigation/navigate';
import { usageOf } from '~/preview/service/Organization/usage';
import type { UsageMember } from '~/services/Organization/authority';
import { act, fireEventAsync, openAlone, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { UsagePositionCard } from './UsagePositionCard';

const press = async (text: string) => fireEventAsync.press(await screen.findByText(text));
const route = () => currentNavigator()?.getCurrentRoute()?.name;

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
afterEach(async () => {
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

test.each([
  ['剩余3人均无异常', ['赵', '钱'], ['孙', '李', '周', '赵', '钱']],
  ['全部成员3人均无异常', [], ['孙', '李', '周']],
])('%s stay folded until they are asked for', async (summary, wrong, everybody) => {
  const members = everybody.map((userName): UsageMember => {
    const isException = wrong.includes(userName) ? 1 : 0;
    return { id: userName, userId: userName, userName, isException };
  });
  await openAlone(<UsagePositionCard label="施工员" userList={members.toReversed()} />);
  const names = () => screen.queryAllByText(/^[赵钱孙李周]$/).map((text) => text.props.children);
  await screen.findByText(summary);
  expect(names().sort()).toEqual([...wrong].sort());
  await press(summary);
  expect(names()).toEqual([...everybody.slice(0, 3).reverse(), ...everybody.slice(3).reverse()]);
  expect(screen.getAllByText('无异常')).toHaveLength(3);
});

test("a member's overdue things open, where the person may see them", async () => {
  await openModule('UsageOverview');
  expect(await screen.findByText('施工日志未提交9天')).toBeTruthy();
  await press('王建军');
  await press('还剩1张');
  expect(screen.getAllByText(/^检查人:/)).toHaveLength(4);
  await press('二期螺纹钢第三批到货款付款节点确认');
  expect(await screen.findByText('请在Vorrim电脑端进行处理')).toBeTruthy();
  await press('检查人:林晓燕');
  expect(route()).toBe('RectifyDetails');
});

test('without the right an overdue rectification stays closed', async () => {
  const member = usageOf('p1')
    .flatMap(({ userLastLoginExceptionList }) => userLastLoginExceptionList)
    .find(({ userId }) => userId === 'u5');
  watchRequests({ 'hasPermission?code=rectify': { hasPermission: false } });
  await openModule('UsageDetail', { data: { ...member, userName: '欧阳周大海' } });
  expect(await screen.findByText(/^欧阳周\.\.\. /)).toBeTruthy();
  await waitFor(async () => {
    await press('检查人:林晓燕');
    expect(screen.getByText('无整改单权限')).toBeTruthy();
  });
  expect(route()).toBe('UsageDetail');
});
