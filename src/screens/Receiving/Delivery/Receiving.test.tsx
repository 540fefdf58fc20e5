import { Platform } from 'react-native';
import { closeScreen, navigate, openRoute } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { media } from '~/preview/host/media';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { takeWatermarkPhoto } from '~/test/photo';
import { watchRequests } from '~/test/requests';
import { showSystemDialogs } from '~/test/systemDialog';
import { pressBack, tap } from '~/test/tap';
import { uriPrefix } from '~/utils/links';

const link = `${uriPrefix}procurement/takeReceivingPhotos?supplierName=甲%26乙%23100%25&supplierId=s1&projectId=p1&projectName=滨江花园三期`;

test.each([
  ['ios', { method: 'performActionWithUrl', args: [link] }],
  ['android', { method: 'takePreReceivingOrderPhotos', args: ['甲&乙#100%', 's1', 'p1', '滨江花园三期'] }],
] as const)("on %s guide and samples start the host's camera for the current project", async (os, request) => {
  await openAbove('PrepareShoot', { supplierId: 's1', supplierName: '甲&乙#100%' });
  jest.replaceProperty(Platform, 'OS', os);
  await tap('开始拍摄');
  await tap('点击查看示例图');
  await screen.findByText(/^如果一次收料/);
  await tap('开始拍摄');
  expect(phone.asked).toEqual([request, request]);
});

test('quick receiving keeps its photos through a failed upload and a failed request, and then leaves', async () => {
  const answers: Record<string, unknown> = { 'v4/register': new Error('网络不稳') };
  const sent = watchRequests(answers);
  const shoot = async () => {
    await fireEventAsync.press(await screen.findByLabelText('拍照'));
    await takeWatermarkPhoto();
  };
  await openModule('FastFeeding');
  await shoot();
  await waitFor(() => expect(screen.queryByText(/^暂无送货单照片/)).toBeNull());
  await tap('确定收料');
  expect(sent('v4/register')).toEqual([]);

  media.failing = 1;
  await shoot();
  await tap('放弃');
  await screen.findByText('上传失败, 请重新选择图片');
  await tap('请选择');
  await tap('杭州恒固钢材有限公司');
  await tap('确定收料');
  await screen.findAllByText('网络不稳');
  delete answers['v4/register'];
  await tap('确定收料');
  await waitFor(() => expect(phone.asked).toMatchObject([{ method: 'exit' }]));

  const photo = (name: string) => [{ name: '图片1.png', url: expect.stringContaining(encodeURIComponent(name)) }];
  const [failed, again] = sent('v4/register');
  expect(again).toEqual(failed);
  expect(again).toMatchObject({
    projectId: 'p1',
    supplierId: 's1',
    deliverImages: photo('原始照片'),
    deliverWatermarkImages: photo('水印照片'),
  });
});

test('the full sheet takes the place of quick receiving', async () => {
  await openAbove('FastFeeding');
  await tap('切换完整版');
  await screen.findByText('送货单编号');
  expect(routeNames()).toEqual(['UpdatePage', 'ReceiveMaterial']);
});

test('a draft that was submitted is gone from the box', async () => {
  await openAbove('SelectMaterialCategory');
  await tap('草稿箱');
  await tap('普通硅酸盐水泥、黄砂');
  await tap('结束收料');
  await tap('是');
  await screen.findByText('草稿箱');
  await waitFor(() => expect(screen.queryByText('普通硅酸盐水泥、黄砂')).toBeNull());
  await screen.findByText('杭州恒固钢材有限公司');
});

test('a voided order moves to the other tab, and offers no voiding again', async () => {
  showSystemDialogs();
  const sent = watchRequests();
  const openTab = (name: string) => fireEventAsync.press(screen.getByRole('tab', { name }));
  const row = '2种材料（吴思远）';
  await openAbove('MaterialReceipt', { projectId: 'p1' });
  await screen.findByText('昨天');
  await openTab('已作废');
  await screen.findByText('宁波东方线缆销售有限公司');
  await openTab('已提交');
  await tap(row);
  await tap('作废');
  await tap('确定');
  await screen.findByText('作废成功');
  expect(sent('v4/invalid')).toEqual([{ id: 'receipt5' }]);
  await waitFor(() => expect(screen.queryByText(row)).toBeNull());
  await openTab('已作废');
  await tap(row);
  await screen.findByText('签收数量：40顶');
  expect(screen.queryByText('作废')).toBeNull();
});

test("an order that hasn't loaded can't be voided, whichever was seen before", async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('MaterialReceiptDetail', { id: 'receipt8' });
  await screen.findByText('作废');
  await act(async () => closeScreen(null));
  answers['v4/detail'] = new Error('网络不稳');
  await act(async () => navigate('MaterialReceiptDetail', { id: 'receipt9' }));
  await screen.findByText('网络不稳');
  expect(screen.queryByText('作废')).toBeNull();
});

test('the orders of a period are grouped by day as they come', async () => {
  const records = ['03-02', '03-02', '03-01', '03-02'].map((signTime) => ({ signTime }));
  const sent = watchRequests({ 'receipt/list': { records } });
  await openModule('UpdatePage');
  const store = getRootStore().receivingMaterialStore;
  await store.getSupplierReceiveTotalDetailList({ supplierId: 's1' });
  expect(sent('receipt/list')).toEqual([{ projectId: 'p1', supplierId: 's1', size: 100000 }]);
  expect(store.receiveTotalDetail.map(({ date, data }) => `${date} ${data.length}`)).toEqual([
    '03-02 2',
    '03-01 1',
    '03-02 1',
  ]);
});

const QUESTION = '填写的内容尚未提交，确定离开吗？';

test.each([
  ['ReceiveMaterial', { fromType: 'waitingReceive', detailId: 'doc2-3' }, '黄砂数量'],
  ['MaterialReceiveCreate', { orderId: 'called3' }, '黄砂数量'],
  ['MaterialReceiveCreate', { receiptOrderId: 'ro3' }, '螺纹钢数量'],
  ['ReceivingOrder', { id: 'receipt7', receiptStatus: 1 }, '螺纹钢收料数量'],
] as const)('%s %j asks before a typed count is left behind, and only then', async (name, params, count) => {
  await openAbove(name, params);
  await screen.findByLabelText(count);
  await pressBack();
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));

  await act(async () => openRoute(name, params));
  await fireEventAsync.changeText(await screen.findByLabelText(count), '3');
  await pressBack();
  await screen.findByText(QUESTION);
  await tap('取消');
  expect(screen.getByLabelText(count).props.value).toBe('3');
});

test('switching between the full sheet and quick receiving asks before entries are dropped', async () => {
  await openAbove('ReceiveMaterial');
  await fireEventAsync.changeText(await screen.findByLabelText('送货单编号'), 'SH-1');
  await tap('切换到快速版');
  await screen.findByText(QUESTION);
  await tap('确定');
  await fireEventAsync.press(await screen.findByLabelText('拍照'));
  await takeWatermarkPhoto();
  await waitFor(() => expect(screen.queryByText(/^暂无送货单照片/)).toBeNull());
  await tap('切换完整版');
  await screen.findByText(QUESTION);
  await tap('取消');
  expect(routeNames()).toEqual(['UpdatePage', 'FastFeeding']);
});
