import { NativeModules } from 'react-native';
import { phone } from '~/preview/host';
import { callOrders } from '~/preview/service/data/callOrders';
import { daysAgo } from '~/preview/service/data/dates';
import { receipts } from '~/preview/service/data/receipts';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { takeWatermarkPhoto } from '~/test/photo';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { faultOfReceipt } from './receiptForm';

const amount = () => screen.getByLabelText('送货单金额').props.value;

async function photographNote() {
  await fireEventAsync.press(screen.getAllByLabelText('添加图片').at(-3) as never);
  await takeWatermarkPhoto();
  await screen.findByLabelText('删除图片');
}

/** What was typed there stays. */
async function tapBesideSheet() {
  await fireEventAsync.press(screen.getAllByLabelText('关闭')[0]);
  await screen.findByText('填写的内容尚未保存，确定放弃吗？');
  await tap('取消');
}

async function send() {
  await tap('确认');
  await tap('确定');
}

const named = { name: '水泥', supplierInfo: { supplierId: 's1' } };
const counted = { ...named, itemInfoList: [{ materialName: '水泥', receiptCount: '2' }, { tempId: 1 }] };

test.each([
  [{}, '请先完善单据名称'],
  [{ name: '水泥', supplierInfo: {} }, '请先完善供应商信息'],
  [{ ...named, itemInfoList: [{ tempId: 1 }] }, '请选择材料'],
  [{ ...named, itemInfoList: [{ materialName: '水泥', receiptCount: '' }] }, '请填写完整数量'],
  [{ ...counted, deliverImagesInfo: { deliverWatermarkImages: [] } }, '请上传送货单照片'],
  [{ ...counted, deliverImagesInfo: { deliverWatermarkImages: [{ url: 'note' }] } }, undefined],
])('%j is refused with %s', (values, fault) => expect(faultOfReceipt(values)?.[1]).toBe(fault));

test('an order is received, also after a failure, and waits no longer', async () => {
  const answers: Record<string, unknown> = { 'v5/create': new Error('网络不稳') };
  const sent = watchRequests(answers);
  await openAbove('ReceiveByOrderList');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('搜索单据名称'), '水泥');
  await waitFor(() => expect(screen.getAllByText('去收料')).toHaveLength(4));
  await fireEventAsync.press(screen.getAllByText('去收料')[2]);
  await screen.findByLabelText('黄砂数量');
  expect(amount()).toBe('7750');

  await write('黄砂数量', '30.1');
  expect(amount()).toBe('7762');
  await write('送货单金额', '7700');
  await write('黄砂品牌', '富阳');
  expect(amount()).toBe('7700');
  await tap('额外费用');
  await write('计费事项', '卸车费');
  await write('金额', '30.5');
  await tapBesideSheet();
  await tap('保存');
  expect(amount()).toBe('7792.5');
  await tap('第三方其他费用(元)');
  await tap('请选择供应商');
  await tap('杭州恒固钢材有限公司');
  await write('费用说明', '吊车');
  await write('总金额', '800');
  await tapBesideSheet();
  await tap('保存');
  await screen.findByText('总价: 800');
  await write('质量问题', '含泥偏多');
  await photographNote();

  await send();
  await screen.findAllByText('网络不稳');
  delete answers['v5/create'];
  await send();
  await screen.findByText('分享');
  expect(routeNames()).toEqual(['UpdatePage', 'ReceiveByOrderList', 'MaterialReceiveDetail']);
  const [failed, again] = sent('v5/create');
  expect(again).toEqual(failed);
  expect(again).not.toHaveProperty('receiptOrderId');
  expect(again).not.toHaveProperty('itemsList');
  expect(again).toMatchObject({
    calledOrderId: 'called3',
    projectId: 'p1',
    projectName: '滨江花园三期',
    supplierId: 's3',
    signTime: daysAgo(0),
    signer: '陈国强',
    signerId: 'u1',
    deliverOrderAmount: 7792.5,
    thirdAmount: { supplierId: 's1', totalPrice: '800' },
    deliverWatermarkImages: [{ url: expect.stringContaining(encodeURIComponent('水印照片')) }],
    deliverImages: [{ url: expect.stringContaining(encodeURIComponent('原始照片')) }],
    itemInfoList: [{ receiptCount: 10 }, { receiptCount: '30.1', brand: '富阳' }],
    receiptRemark: { qualityRemark: '含泥偏多', receiptCostRemarkList: [{ remarkName: '卸车费', remarkCost: '30.5' }] },
  });

  await fireEventAsync.press(screen.getByLabelText('返回'));
  await waitFor(() => expect(screen.getAllByText('去收料')).toHaveLength(3));
  expect(sent('waitReceiptPage').at(-1)).toEqual({ projectId: 'p1', name: '水泥', current: 1, size: 20 });
});

test('what a colleague has received meanwhile no longer waits in the list behind the form', async () => {
  await openAbove('ReceiveByOrderList');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('搜索单据名称'), '商品混凝土');
  await waitFor(() => expect(screen.getAllByText('去收料')).toHaveLength(1));
  await tap('去收料');
  await screen.findByText('确认');
  callOrders.change('called2', { status: 2 });
  await fireEventAsync.press(screen.getByLabelText('返回'));
  await waitFor(() => expect(screen.queryAllByText('去收料')).toEqual([]));
});

test('by hand, the first material names the receipt, and another supplier takes the materials away', async () => {
  await openAbove('MaterialReceiveCreate');
  await tap('供应商');
  await tap('杭州恒固钢材有限公司');
  await fireEventAsync.press(await screen.findByLabelText('选择材料'));
  await tap('螺纹钢');
  await tap('确定');
  await write('螺纹钢数量', '2');
  await write('螺纹钢单价(元)', '3000');
  expect(amount()).toBe('6000');
  expect(screen.getByLabelText('单据名称').props.value).toBe('螺纹钢');

  await tap('供应商');
  await tap('清空');
  await tap('杭州恒固钢材有限公司');
  await screen.findByLabelText('螺纹钢数量');
  await tap('供应商');
  await tap('清空');
  await tap('宁波东方线缆销售有限公司');
  await screen.findByText('手动收料');
  expect(screen.queryByLabelText('螺纹钢数量')).toBeNull();
  expect(amount()).toBe('');

  await tap('供应商');
  await tap('杭州恒固钢材有限公司');
  await fireEventAsync.press(await screen.findByLabelText('选择材料'));
  await tap('螺纹钢');
  await tap('确定');
  await write('送货单金额', '5800');
  await tap('供应商');
  await tap('清空');
  await tap('宁波东方线缆销售有限公司');
  await screen.findByText('手动收料');
  expect(screen.queryByLabelText('螺纹钢数量')).toBeNull();
  expect(amount()).toBe('5800');
});

test('an edit keeps the stored amount, and shows in detail and records', async () => {
  receipts.change('ro3', { deliverOrderAmount: 114000 });
  const sent = watchRequests();
  await openAbove('RecevieMaterialRecord');
  await tap('杭州恒固钢材有限公司');
  await screen.findByText('114,000.00元');
  await tap('修改');
  await screen.findByLabelText('螺纹钢数量');
  await write('单据名称', '补料');
  await tap('收料员*');
  await tap('王建军');
  await send();
  await screen.findByText('补料收料单');
  await screen.findByText('王建军');
  expect(routeNames()).toEqual(['UpdatePage', 'RecevieMaterialRecord', 'MaterialReceiveDetail']);
  expect(sent('v5/update')).toMatchObject([
    {
      receiptOrderId: 'ro3',
      deliverOrderAmount: 114000,
      signTime: daysAgo(3),
      signerId: 'u3',
      thirdAmount: { costName: '吊车' },
      receiptRemark: { remark: '已与磅单核对', qualityImages: [{ name: '浮锈.jpg' }] },
    },
  ]);

  await tap('分享');
  expect(phone.asked).toMatchObject([{ args: [{ title: '来自陈国强的分享', description: '收料单' }] }]);
  await tap('删除');
  await tap('确定');
  await screen.findByText('材料单名称');
  await waitFor(() => expect(screen.queryByText('补料')).toBeNull());
});

test('a settled receipt can only be shared; deleting another on a first screen leaves the module', async () => {
  await openModule('MaterialReceiveDetail', { receiptOrderId: 'ro1' });
  await screen.findByText('分享');
  expect(['修改', '删除'].flatMap((text) => screen.queryAllByText(text))).toEqual([]);
  await openModule('MaterialReceiveDetail', { receiptOrderId: 'ro5' });
  await tap('删除');
  await tap('确定');
  await waitFor(() => expect(phone.asked).toMatchObject([{ method: 'exit' }]));
});

test("a receipt that hasn't loaded can't be saved; once it has, it is saved into its own project", async () => {
  receipts.change('ro4', { projectId: 'p2', projectName: '城西实验小学' });
  const answers: Record<string, unknown> = { 'v5/detail': new Error('网络不稳') };
  const sent = watchRequests(answers);
  await openAbove('MaterialReceiveCreate', { receiptOrderId: 'ro4' });
  await screen.findByText('网络不稳');
  expect(screen.queryByText('确认')).toBeNull();
  delete answers['v5/detail'];
  await tap(/刷新|重试/);
  await send();
  await screen.findByText('分享');
  expect(sent('v5/update')).toMatchObject([{ projectId: 'p2', projectName: '城西实验小学' }]);
});

test('orders of one day share a heading, whenever they were made', async () => {
  const order = (orderId: string) => ({ orderId, date: daysAgo(0), gmtCreate: daysAgo(4) });
  watchRequests({
    waitReceiptPage: { records: [order('a'), order('b')], groupDate: [{ date: daysAgo(0), count: 2 }] },
  });
  await openAbove('ReceiveByOrderList');
  expect(await screen.findAllByText('共2份')).toHaveLength(1);
});

test('typing a count redraws that row and the amount, not the other hundred', async () => {
  const itemsList = Array.from({ length: 100 }, (_, i) => ({
    id: `m${i}`,
    materialName: `材料${i}号`,
    calledCount: 1,
    price: 2,
  }));
  watchRequests({ getCalledOrder: { callOrderName: '五金', supplierId: 's3', itemsList } });
  await openAbove('MaterialReceiveCreate', { orderId: 'large' });
  const drawn = async () => (await screen.findAllByLabelText(/号数量$/)).map(({ props }) => props);
  const before = await drawn();
  expect(before.length).toBeGreaterThan(5);
  await write('材料3号数量', '7');
  expect((await drawn()).filter((props) => !before.includes(props))).toMatchObject([{ value: '7' }]);
  expect(amount()).toBe('212');
});

test('as the first screen the form is signed by who is signed in', async () => {
  const { getAppInfo } = NativeModules.StorageModule;
  const slowly = () => new Promise((resolve) => setTimeout(resolve, 300)).then(getAppInfo);
  jest.spyOn(NativeModules.StorageModule, 'getAppInfo').mockImplementation(slowly);
  await openModule('MaterialReceiveCreate');
  await screen.findByText('陈国强');
});

test('a receipt that is gone opens no empty form in its place', async () => {
  watchRequests({ 'v5/detail': {} });
  await openAbove('MaterialReceiveCreate', { receiptOrderId: 'ro4' });
  await screen.findByText(/不存在|已删除/);
  expect(screen.queryByText('确认')).toBeNull();
});

test('an order is received into its own project', async () => {
  const itemsList = [{ materialName: '水泥', calledCount: 1 }];
  const order = { callOrderName: '水泥', supplierId: 's3', itemsList, projectId: 'p2', projectName: '城西实验小学' };
  const sent = watchRequests({ getCalledOrder: order });
  await openAbove('MaterialReceiveCreate', { orderId: 'elsewhere' });
  await screen.findByLabelText('水泥数量');
  await photographNote();
  await send();
  await screen.findByText('分享');
  expect(sent('v5/create')).toMatchObject([{ projectId: 'p2', projectName: '城西实验小学' }]);
});

test('the records are filtered by supplier, receiver and day together', async () => {
  const sent = watchRequests();
  const days = (count: number) =>
    waitFor(() => expect(screen.queryAllByText(/^\d{4}\/\d\d\/\d\d$/)).toHaveLength(count));
  const tapFirst = async (text: string) => fireEventAsync.press((await screen.findAllByText(text))[0]);
  await openAbove('RecevieMaterialRecord');
  await tap('供应商');
  await screen.findByText('宁波东方线缆销售有限公司');
  await tapFirst('浙江海盛商品混凝土有限公司');
  await days(2);
  await tap('收料人员');
  await screen.findByText('林晓燕');
  await tapFirst('陈国强');
  await days(1);
  await tapFirst('收料日期');
  await tap('截止时间');
  await tap('确认');
  await days(0);
  const today = { signTimeStart: daysAgo(0), signTimeEnd: daysAgo(0) };
  const filters = { projectId: 'p1', supplierId: 's2', signerId: 'u1', ...today };
  expect(sent('v5/page').at(-1)).toEqual({ ...filters, current: 1, size: 20 });
});
