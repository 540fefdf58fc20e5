import { Linking } from 'react-native';
import { currentNavigator } from '~/navigation/navigate';
import { routeNames } from '~/test/flows';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test('a worker is called from the roster, and read down to his calendar', async () => {
  const call = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openModule('WorkerDirectory', { projectId: 'p1' });
  await fireEventAsync.press(await screen.findByLabelText('拨打曹石头的电话'));
  expect(call).toHaveBeenCalledWith('tel:13957121036');
  await tap('曹石头');
  await screen.findByText('资质信息');
  await fireEventAsync.press(screen.getByLabelText('查看更多务工足迹'));
  await screen.findByText('离场时间:2023-12-30');
  await act(async () => currentNavigator()?.goBack());
  await fireEventAsync.press(screen.getByLabelText('查看更多考勤记录'));
  await screen.findByText('当月工数');
});

test('managers are narrowed to a kind of unit, and the bar stays while they load', async () => {
  const sent = watchRequests();
  const release = holdAnswers('usersByType');
  await openModule('ManagerRoster', { projectId: 'p1' });
  await screen.findByText('管理人员名册');
  release();
  await screen.findByText('王建军');
  await tap('筛选');
  await tap('监理单位');
  await tap('确定');
  await screen.findByText('暂无数据');
  expect(sent('usersByType').map(({ unitsType }) => unitsType)).toEqual(['-1', '3']);
  await tap('筛选');
  await tap('重置');
  await tap('确定');
  await waitFor(() => expect(sent('usersByType').at(-1)?.unitsType).toBe('-1'));
  expect(routeNames()).toEqual(['ManagerRoster']);
});
