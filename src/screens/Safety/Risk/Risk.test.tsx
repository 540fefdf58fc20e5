import { Linking } from 'react-native';
import { openAbove } from '~/test/flows';
import { screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

test('who is late with a rectification is called, and urged under the urge before', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const sent = watchRequests();
  await openAbove('SafetyRiskProjects');
  await tap('滨江花园三期');
  await screen.findByText('共2条');
  await tap('三层连墙件缺失两处');
  await screen.findByText('王建军');
  await tap('催办');
  await screen.findByText('催一下 王建军');
  expect(screen.queryByText('已拨打')).toBeNull();
  await tapTwice('打电话');
  expect(opened.mock.calls).toEqual([['tel:13800010003']]);
  await tap('催办');
  await screen.findByText('已拨打');
  await tap('催促处理');
  await screen.findByText('催促成功');

  const [call, urge] = sent('urgeRectify');
  expect(sent('urge/detail')[0]).toEqual({ outId: call.id, projectId: 'p1', exceptionType: '11' });
  expect(call).toMatchObject({ whetherCall: 1, name: '三层连墙件缺失两处', checkUserId: 'u5', rectifyUserId: 'u3' });
  expect(urge).toMatchObject({ whetherUrge: 1, id: call.id });
  expect(urge).not.toHaveProperty('whetherCall');
});

test('a check without a number to call sends nothing; a failed lookup opens no sheet', async () => {
  const answers: Record<string, unknown> = {
    'checkItem/get': { id: 'c1', projectId: 'p1', name: '临边防护', examiner: '周大海' },
    'urge/detail': new Error('没有网络'),
  };
  const sent = watchRequests(answers);
  await openAbove('SafetyRiskCheckDetail', { id: 'c1' });
  await tap('催办');
  await screen.findAllByText('没有网络');
  expect(screen.queryByText('打电话')).toBeNull();
  answers['urge/detail'] = { outId: 'earlier', userName: '周大海', gmtCreated: 1, whetherUrge: 1 };
  await tap('催办');
  await screen.findByText('已催过');
  await tap('打电话');
  await screen.findByText('没有预留号码,请找相关负责人');
  expect(sent('urgeCheck')).toEqual([]);
  await tap('催促处理');
  expect(sent('urgeCheck')).toMatchObject([{ id: 'earlier', name: '临边防护', whetherUrge: 1 }]);
});

test('a project without risks shows its counts and says that there is nothing', async () => {
  watchRequests({
    listByProject: { rectifyRiskNum: 0, recordVOS: null, checkItemVOS: [{ id: 'c1', name: '消防通道' }] },
  });
  await openAbove('SafetyRiskList', { projectId: 'p1' });
  await screen.findByText('共1条');
  expect(screen.getAllByText('待整改')).toHaveLength(1);
});
