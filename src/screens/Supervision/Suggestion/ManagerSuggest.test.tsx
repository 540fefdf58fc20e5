import { closeScreen } from '~/navigation/navigate';
import { act, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { suggestionUrge } from './suggestionUrge';

const row = { bId: 'b1', type: 'payment', projectId: 'p1', message: '缺少申请单', typeDesc: '付款' };
const person = { userId: 'u4', userName: '赵敏', userMobile: '138' };
const earlier = { ...person, outId: 'out1', gmtCreated: '2026-12-26' };
const common = { targetUserId: 'u4', type: 'payment' };

test.each([
  ['a first call', undefined, { whetherCall: 1 }, { ...common, bId: 'b1', whetherCall: 1 }],
  ['a first urge', undefined, { whetherUrge: 1 }, { ...common, bId: 'b1', projectId: 'p1', whetherUrge: 1 }],
  ['another call', earlier, { whetherCall: 1 }, { ...common, bId: 'out1', projectId: 'p1', whetherCall: 1 }],
  ['another urge', earlier, { whetherUrge: 1 }, { ...common, bId: 'out1', projectId: 'p1', whetherUrge: 1 }],
] as const)('%s', (_, before, flag, urge) => {
  expect(suggestionUrge({ row, earlier: before, person, flag })).toEqual(urge);
});

test('somebody is chosen for what nobody was urged about; the next time the sheet names them', async () => {
  await openModule('ManagerSuggest');
  await tap('催一下');
  await tap('赵敏');
  await tap('催促处理');
  await screen.findByText('催促成功');
  await tap('催一下');
  await screen.findByText('催一下 赵敏');
  expect(screen.getByText('已催过')).toBeTruthy();
  expect(screen.queryByText('已拨打')).toBeNull();
});

test('what is ignored is gone; a refused one stays and is not called ignored', async () => {
  const answers: Record<string, unknown> = {
    'management/list': [row],
    'management/setIgnore': new Error('请稍后再试'),
  };
  const sent = watchRequests(answers);
  await openModule('ManagerSuggest');
  await screen.findByText(row.message);
  await tap('忽略');
  await screen.findByText('请稍后再试');
  expect(screen.queryByText('忽略成功')).toBeNull();
  expect(screen.getByText(row.message)).toBeTruthy();

  answers['management/setIgnore'] = true;
  answers['management/list'] = [];
  await tap('忽略');
  await screen.findByText('忽略成功');
  await waitFor(() => expect(screen.queryByText(row.message)).toBeNull());
  expect(sent('setIgnore?whetherUrge=1&bId=b1&type=payment&projectId=p1')).toHaveLength(2);
});

test('the card that leads here counts anew once something was ignored', async () => {
  const sent = watchRequests();
  await openModule('MainTab');
  for (const title of ['数据中心', '公司数据', '延期项目需要处理', '忽略']) await tap(title);
  await screen.findByText('忽略成功');
  expect(sent('dashboard/cards')).toHaveLength(1);
  await act(async () => closeScreen(null));
  await waitFor(() => expect(sent('dashboard/cards')).toHaveLength(2));
});
