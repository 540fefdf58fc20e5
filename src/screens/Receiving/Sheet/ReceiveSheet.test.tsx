import { ActivityIndicator } from 'react-native';
import { navigate } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { ordersDue } from '~/preview/service/data/ordersDue';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { takeWatermarkPhoto } from '~/test/photo';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const amount = () => screen.getByLabelText('送货单金额').props.value;
const isAt = (name: string) => waitFor(() => expect(routeNames()?.at(-1)).toBe(name));

async function photographNote() {
  await act(async () => fireEvent.press(screen.getAllByLabelText('添加图片')[0]));
  await takeWatermarkPhoto();
  await screen.findByLabelText('查看图片');
}

test('an order is received in full unless the receiver says otherwise, and then waits no more', async () => {
  const sent = watchRequests();
  await openAbove('WaitingReceiveList');
  await screen.findAllByText('来源：零星');
  const waiting = () => getRootStore().receivingMaterialStore.receiveReceiptsStore.list.map(({ id }) => id);
  expect(waiting()).toContain('doc2-3');
  await fireEventAsync.press(
    screen.getAllByRole('button', { name: '收料' })[ordersDue().findIndex(({ id }) => id === 'doc2-3')],
  );
  await screen.findByText('应收量:6');
  expect(amount()).toBe('3260');
  expect(screen.queryByText('切换到快速版')).toBeNull();
  await fireEventAsync.press(screen.getByLabelText('供应商'));
  expect(routeNames()?.at(-1)).toBe('ReceiveMaterial');

  await write('黄砂数量', '4.5');
  expect(amount()).toBe('3192.00');
  await write('送货单金额', '3200');
  await write('黄砂数量', '4');
  expect(amount()).toBe('3200');
  await tap('完成并确认通过');
  await screen.findByText('请选择送货单照片');
  await photographNote();
  await tap('完成并确认通过');

  await isAt('WaitingReceiveList');
  const [sheet] = sent('v4/confirm');
  expect(sheet).not.toHaveProperty('id');
  expect(sheet).toMatchObject({
    status: 2,
    receiptType: 2,
    projectId: 'p1',
    calledOrderId: 'doc2-3',
    calledOrderSource: 1,
    signer: '陈国强',
    deliverOrderAmount: '3200',
    itemInfoList: [{ receiptCount: 6 }, { receiptCount: '4' }],
    deliverWatermarkImages: [{ url: expect.stringContaining(encodeURI('水印照片')) }],
    deliverImages: [{ url: expect.stringContaining(encodeURI('原始照片')) }],
  });
  await waitFor(() => expect(waiting()).not.toContain('doc2-3'));
});

test('a sheet by hand is registered without materials; a refused one is sent again as it was', async () => {
  const answers: Record<string, unknown> = { 'v4/confirm': new Error('网络不给力') };
  const sent = watchRequests(answers);
  const onRefresh = jest.fn();
  await openAbove('ReceiveMaterial', { onRefresh });
  await tap('完成收料登记');
  await screen.findByText('请选择供应商');
  await fireEventAsync.press(screen.getByLabelText('供应商'));
  await tap('杭州恒固钢材有限公司');
  await screen.findByText('沈立新-杭州恒固钢材有限公司');
  await photographNote();

  await tap('+增加');
  await tap(/^供应商名称/);
  await tap('浙江海盛商品混凝土有限公司');
  await write('数量', '3');
  await write('单价', '0.1');
  await tap('保存');
  await screen.findByText('请完善输入信息');
  await write('费用说明', '泵车');
  await tap('保存');
  await screen.findByText(/总价: 0\.3$/);

  await tap('完成并确认通过');
  await screen.findByText('请至少添加一种材料');
  await tap('完成收料登记');
  await screen.findByText('网络不给力');
  expect(onRefresh).not.toHaveBeenCalled();
  delete answers['v4/confirm'];
  await tap('完成收料登记');
  await isAt('UpdatePage');
  const [first, second] = sent('v4/confirm');
  expect(second).toEqual(first);
  expect(second).toMatchObject({
    status: 1,
    receiptType: 1,
    supplierId: 's1',
    itemInfoList: [],
    thirdAmount: { supplierId: 's2', costName: '泵车', totalPrice: 0.3 },
  });
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('as the first screen a sheet is signed by who is signed in, and takes materials from the picker', async () => {
  const sent = watchRequests();
  await openModule('ReceiveMaterial', { projectId: 'p1' });
  await fireEventAsync.press(await screen.findByLabelText('供应商'));
  await tap('杭州恒固钢材有限公司');
  await isAt('ReceiveMaterial');
  expect(screen.getByText('陈国强')).toBeTruthy();
  await fireEventAsync.press(screen.getByLabelText('收料员'));
  await tap('林晓燕');
  await isAt('ReceiveMaterial');
  await tap('选择材料');
  await tap('黄砂');
  await tap('选好了');
  await write('黄砂数量', '2');
  await write('黄砂单价(元)', '2.5');
  await photographNote();
  await tap('完成并确认通过');
  await screen.findByText('提交成功');
  expect(sent('v4/confirm')).toMatchObject([
    { signer: '林晓燕', signerId: 'u2', deliverOrderAmount: '5.00', itemInfoList: [{ supplierMaterial: 'sm6' }] },
  ]);
  await waitFor(() => expect(phone.asked.map(({ method }) => method)).toContain('exit'));
});

test('the quick version takes the place of the sheet, and gives it back', async () => {
  await openAbove('ReceiveMaterial');
  await tap('切换到快速版');
  await tap('切换完整版');
  await screen.findByText('送货单编号');
  expect(routeNames()).toEqual(['UpdatePage', 'ReceiveMaterial']);
});

test('another supplier empties the materials and their amount; the same one keeps them', async () => {
  await openAbove('ReceiveMaterial', { fromType: 'alreadyReceive', detailId: 'receipt3' });
  await fireEventAsync.press(await screen.findByLabelText('供应商'));
  await screen.findByText('杭州恒固钢材有限公司');
  await tap(/顺达建筑材料经营部/);
  await isAt('ReceiveMaterial');
  expect(amount()).toBe('1908');
  await fireEventAsync.press(screen.getByLabelText('供应商'));
  await tap('杭州恒固钢材有限公司');
  await screen.findByText('沈立新-杭州恒固钢材有限公司');
  expect(screen.queryByText('PVC 排水管')).toBeNull();
  expect(amount()).toBe('0.00');
});

test('confirming, changing and cancelling a sheet show in both tabs of the records', async () => {
  const sent = watchRequests();
  await openAbove('ReceiptRecordList');
  await screen.findByText('待确认');
  await tap('PVC 排水管');
  await tap('确认收料');
  await isAt('ReceiptRecordList');
  await tap('已确认');
  await tap('PVC 排水管');
  await tap('修改收料单');
  await write('PVC 排水管数量', '100');
  await tap('修改收料单');
  await isAt('ReceiptRecordList');
  expect(sent('v4/confirm')[1]).toMatchObject({
    id: 'receipt3',
    status: 2,
    deliverOrderAmount: '1590.00',
    itemInfoList: [{ receiptCount: '100', oldReceiptCount: 120 }],
  });

  await tap('PVC 排水管');
  await tap('取消收料');
  await tap('我再想想');
  expect(sent('v4/invalid')).toEqual([]);
  await tap('取消收料');
  await tap('确定取消');
  await isAt('ReceiptRecordList');
  expect(sent('v4/invalid')).toEqual([{ id: 'receipt3' }]);
  await waitFor(() => expect(screen.queryByText('PVC 排水管', { includeHiddenElements: true })).toBeNull());
});

test('a filter narrows its own tab only', async () => {
  const sent = watchRequests();
  await openAbove('ReceiptRecordList');
  await screen.findByText('待确认');
  await tap('收料人员');
  await tap('林晓燕');
  await screen.findByText('无结果');
  expect(sent('v4/list').filter((query) => query?.signerId)).toEqual([
    { status: '1', projectId: 'p1', signerId: 'u2', current: 1, size: 20 },
  ]);
});

test('without the right to save, the records are the confirmed ones alone', async () => {
  const sent = watchRequests({ 'resource/tree': [] });
  await openAbove('ReceiptRecordList', { projectId: 'p2' });
  await screen.findByText('暂无数据');
  expect(screen.queryByText('待确认')).toBeNull();
  expect(sent('v4/list')).toEqual([{ status: '2', projectId: 'p2', current: 1, size: 20 }]);
});

test('the waiting list and its sheet keep to the project they were opened for, and to its setting', async () => {
  const sent = watchRequests();
  await openAbove('WaitingReceiveList', { projectId: 'p2' });
  await tap('手动收料');
  expect(sent('called/list')).toEqual([expect.objectContaining({ projectId: 'p2', status: 1 })]);
  await fireEventAsync.press(await screen.findByLabelText('供应商'));
  await tap('杭州恒固钢材有限公司');
  await isAt('ReceiveMaterial');
  await photographNote();
  await tap('完成并确认通过');
  await screen.findByText('请选择车辆进场照');
});

test('a sheet that has not loaded can only be loaded again; a settled one offers nothing', async () => {
  const answers: Record<string, unknown> = { 'v4/detail': new Error('网络不给力') };
  const sent = watchRequests(answers);
  await openAbove('ReceiveMaterial', { fromType: 'alreadyReceive', detailId: 'receipt2' });
  await screen.findAllByText('网络不给力');
  expect(screen.queryByText('送货单编号')).toBeNull();
  delete answers['v4/detail'];
  await tap(/刷新|重试/);
  await screen.findByText('螺纹钢');
  await waitFor(() => expect(sent('isSettlement')).toHaveLength(1));
  await act(async () => {});
  expect(screen.queryByText('取消收料')).toBeNull();
});

test('typing a count in a sheet of 100 draws that material and the amount, and no other material', async () => {
  const itemsList = Array.from({ length: 100 }, (_, i) => ({
    supplierMaterial: `sm${i}`,
    materialName: `材料${i}号`,
    calledCount: 1,
    price: 2,
  }));
  watchRequests({ 'called/detail': { id: 'large', supplierName: '恒固', itemsList } });
  await openAbove('ReceiveMaterial', { fromType: 'waitingReceive', detailId: 'large' });
  await write('材料7号数量', '2');
  // Whatever is drawn again gets new properties.
  const drawn = () => screen.getAllByLabelText(/^材料\d+号数量$/).map(({ props }) => props);
  const before = drawn();
  await write('材料7号数量', '25');
  expect(before).toHaveLength(100);
  expect(drawn().flatMap((props, i) => (props === before[i] ? [] : props.accessibilityLabel))).toEqual(['材料7号数量']);
  expect(amount()).toBe('248.00');
}, 120_000);

test('who may not save a sheet finds nothing to fill in', async () => {
  await openAbove('UpdatePage');
  jest.spyOn(getRootStore().permissionStore, 'checkPermission').mockReturnValue(false);
  await act(async () => navigate('ReceiveMaterial'));
  await screen.findByText('您没有登记收料的权限，请联系项目管理员');
  expect(screen.queryByLabelText('送货单编号')).toBeNull();
});

test('while the rights are not known nobody is told that he lacks them, and the form opens once they are', async () => {
  const answers: Record<string, unknown> = { 'resource/tree': new Error('网络不给力') };
  watchRequests(answers);
  await openAbove('ReceiveMaterial');
  await screen.findByText('送货单照片');
  const { permissionStore } = getRootStore();
  expect(permissionStore.areRightsKnown).toBe(false);
  expect(screen.UNSAFE_getAllByType(ActivityIndicator).length).toBeGreaterThan(0);
  expect(screen.queryByText(/没有登记收料的权限/)).toBeNull();
  delete answers['resource/tree'];
  await act(async () => permissionStore.followProject('p1'));
  await screen.findByText('完成收料登记');
});
