import { Linking } from 'react-native';
import { openRoute } from '~/navigation/navigate';
import { tailings } from '~/preview/service/data/tailings';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

const [ORDERS, MATERIALS] = ['tailing/order/page', 'tailing/inout/page'];
const chooseStatus = async (label: string) => {
  await fireEventAsync.press(await screen.findByLabelText(/^状态/));
  await tap(label);
};

test('one status narrows both tabs, and a search covers every status', async () => {
  const sent = watchRequests();
  await openAbove('TailingRecord');
  await chooseStatus('已撤销');
  await screen.findByText(/^撤销时间/);
  expect(sent(ORDERS).map(({ type, recordTab }) => [type, recordTab])).toEqual([
    [0, 1],
    [3, 1],
  ]);
  await tap('调拨材料');
  await waitFor(() => expect(sent(MATERIALS).at(-1)).toMatchObject({ type: 3, recordTab: 2, projectId: 'p1' }));

  await tap('请输入尾料名称');
  const input = await screen.findByPlaceholderText('请输入尾料名称');
  await fireEventAsync.changeText(input, '螺纹钢');
  await fireEventAsync(input, 'submitEditing', { nativeEvent: { text: '螺纹钢' } });
  await screen.findByText('HRB400E螺纹钢');
  expect(sent(MATERIALS).at(-1)).toMatchObject({ type: 0, tailingsName: '螺纹钢' });
  expect(sent(MATERIALS).at(-1)).not.toHaveProperty('recordTab');
});

test('an order is taken in once, and both tabs and the start page know', async () => {
  await openModule('TailingHome');
  await screen.findByText('您有2张待入库单需处理');
  const sent = watchRequests();
  await act(async () => openRoute('TailingRecord'));
  await fireEventAsync.press((await screen.findAllByText('待入库'))[0]);
  await tapTwice('确认入库');
  await screen.findByText('请确认调拨种类和数量无误');
  await tapTwice('确认');
  await screen.findByText('入库成功');
  expect(sent('order/edit')).toEqual([{ id: 'to1' }]);
  expect(tailings.filter({ projectId: 'p1', tailingsName: '碗扣架立杆' })).toMatchObject([{ number: 60 }]);

  const [orders, materials] = [sent(ORDERS).length, sent(MATERIALS).length];
  await tap('完成');
  await waitFor(() => expect(screen.getAllByText('已调入')).toHaveLength(2));
  await waitFor(() => expect([sent(ORDERS).length, sent(MATERIALS).length]).toEqual([orders, materials + 1]));
  expect(routeNames()).toEqual(['TailingHome', 'TailingRecord']);
  await fireEventAsync.press(screen.getByLabelText(/返回/));
  await screen.findByText('您有1张待入库单需处理');
});

test('a revoked order gives the stock back and can go out again', async () => {
  const before = Number(tailings.find('tl1').number);
  await openAbove('TailingRecord');
  await tap('调出中');
  await tap('撤销出库');
  await screen.findByText('撤销后可更改种类和数量重新出库');
  await tap('确认');
  await screen.findByText('撤销成功');
  expect(tailings.find('tl1').number).toBe(before + 30);
  await tap('返回');
  await fireEventAsync.press((await screen.findAllByText('已撤销'))[0]);
  await tap('重新出库');
  await screen.findByText('已选2种');
  await screen.findByText('城西实验小学');
  const { cart } = getRootStore().tailingStore;
  expect(cart.selectedList.map(({ id, changeNumber }) => [id, changeNumber])).toEqual([
    ['tl1', '30'],
    ['tl3', '2.5'],
  ]);
  expect(routeNames()).toEqual(['UpdatePage', 'TailingRecord', 'TailingSellRegisterCreate']);
  await act(async () => cart.clearSelected());
});

test('an empty answer is told, and the order stays to be taken in', async () => {
  const onRefresh = jest.fn();
  watchRequests({ 'order/edit': '' });
  await openAbove('TailingRecordDetail', { id: 'to2', onRefresh });
  await tap('确认入库');
  await screen.findByText('请确认调拨种类和数量无误');
  await tap('确认');
  await screen.findByText('提交失败，请稍后再试');
  expect(onRefresh).not.toHaveBeenCalled();
  expect(routeNames()?.at(-1)).toBe('TailingRecordDetail');
});

test('what the service refuses stays to be read and tried again, also without a connection', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('TailingRecordDetail', { id: 'to2' });
  await tap('确认入库');
  await screen.findByText('请确认调拨种类和数量无误');
  answers['order/edit'] = new Error('网络连接失败');
  answers['order/getByProjectId'] = new Error('网络连接失败');
  await tap('确认');
  await waitFor(() => expect(screen.getAllByText('网络连接失败').length).toBeGreaterThan(0));
  await screen.findByText('调拨状态：待入库');
  await screen.findByText('确认入库');
});

test('an order that fails to load shows and offers nothing of the last one, and can be loaded again', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('TailingRecordDetail', { id: 'to2' });
  await screen.findByText('确认入库');
  answers['order/getByProjectId'] = new Error('服务繁忙');
  await act(async () => openRoute('TailingRecordDetail', { id: 'to6' }));
  await screen.findByText('立即刷新');
  expect(screen.queryByText('确认入库')).toBeNull();
  delete answers['order/getByProjectId'];
  await tap('立即刷新');
  await screen.findByText('重新出库');
});

test('the sender of a wrong order can be called', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openAbove('TailingRecordDetail', { id: 'to2' });
  await tap('调拨单有误？');
  await screen.findByText('请联系出库方修改');
  await tap('拨打电话');
  await waitFor(() => expect(open).toHaveBeenCalledWith('tel:13800010012'));
});
