import { closeScreen, push } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const isAt = (name: string) => waitFor(() => expect(routeNames()?.at(-1)).toBe(name));
const alerts = () => screen.queryAllByLabelText('说明');

const sand = { id: 'mt6', materialName: '黄砂', unit: '吨' };
const owed = [
  { ...sand, receiptType: 2, residueCount: 5 },
  { ...sand, receiptType: 3, residueCount: 7 },
  { id: 'mt5', materialName: '水泥', unit: '吨', receiptType: 2, residueCount: 30 },
];

test('a delivery is chosen, counted, photographed and submitted into the current project', async () => {
  const sent = watchRequests();
  await openAbove('SupplierMaterialMain', { supplierId: 's1', supplierName: '恒固' });
  await screen.findByText('14');
  await fireEventAsync.press(screen.getAllByText('螺纹钢')[0]);
  await tap('选好了');
  await write('螺纹钢收料数量', '14.5');
  expect(routeNames()).toEqual(['UpdatePage', 'CreateReceivingOrder']);
  await fireEventAsync.press(alerts()[0]);
  expect(screen.getByText('14吨')).toBeTruthy();
  expect(screen.getByText('14.5吨')).toBeTruthy();
  await fireEventAsync.press(screen.getByLabelText('关闭提示'));

  await tap('结束收料');
  await tap('是');
  await screen.findByText('请上传送货单照片');
  await fireEventAsync.press(screen.getByLabelText('拍摄上传送货单照片'));
  await fireEventAsync.press(screen.getByLabelText('拍摄材料照片'));
  await screen.findByText('1张');
  await tap('有');
  await tap('继续添加');
  await fireEventAsync.press(screen.getByLabelText('删除1.材料额外费用'));
  await write('费用名称', '卸车费');
  await write('具体费用(元)', '300');
  await tap('结束收料');
  await tap('是');

  await isAt('UpdatePage');
  expect(sent('waiting/receipt/items')).toEqual([{ projectId: 'p1', supplierId: 's1' }]);
  expect(sent('receipt/commit')).toMatchObject([
    {
      projectId: 'p1',
      projectName: expect.any(String),
      supplierId: 's1',
      supplierName: '恒固',
      status: 1,
      receiptType: 2,
      imageList: [expect.any(String)],
      approvalImageList: [expect.any(String)],
      itemInfoList: [{ id: 'mt1', receiptCount: '14.5', residueCount: 14, imageList: [expect.any(String)] }],
      receiptRemark: { isHaveCost: true, receiptCostRemarkList: [{ remarkName: '卸车费', remarkCost: '300' }] },
    },
  ]);
});

test('tabs, search, cart and library work on one selection', async () => {
  const helmet = { id: 'mt7', materialName: '安全帽', receiptType: 1 };
  watchRequests({ 'waiting/receipt/items': owed, 'history/supplier': [helmet] });
  const onConfirm = jest.fn();
  await openAbove('SupplierMaterialList', { supplierId: 's3', initialSelectItems: [owed[0]], onConfirm });
  await tap('零星采购');
  await tap('历史材料');
  await tap('安全帽');
  await screen.findByText('3');

  await tap('请输入材料名称');
  const search = await screen.findByPlaceholderText('请输入材料名称');
  await fireEventAsync.changeText(search, '钢');
  await screen.findByText('抱歉！没有搜索到您想要的材料');
  await fireEventAsync.changeText(search, '水');
  await tap('水泥');
  await tap('选好了');
  await waitFor(() => expect(screen.queryByPlaceholderText('请输入材料名称')).toBeNull());
  expect(onConfirm).not.toHaveBeenCalled();

  await tap('从材料库添加');
  await tap('PVC 排水管');
  await tap('安全帽');
  await tap('选好了');
  await isAt('SupplierMaterialList');

  await tap('点击查看购物车详情');
  await fireEventAsync.press((await screen.findAllByText('删除'))[0]);
  await tap('选好了');
  await isAt('UpdatePage');
  expect(onConfirm.mock.calls[0][0].map(({ onlyId }: { onlyId: string }) => onlyId)).toEqual([
    'mt63',
    'mt71',
    'mt52',
    'mt81',
  ]);
});

test('another supplier above leaves choice and search of the one below alone', async () => {
  const answers: Record<string, unknown> = { 'waiting/receipt/items': owed };
  watchRequests(answers);
  await openAbove('SupplierMaterialList', { supplierId: 's3', initialSelectItems: [owed[0]], onConfirm: jest.fn() });
  await screen.findByText('水泥');
  answers['waiting/receipt/items'] = [{ id: 'mt1', materialName: '螺纹钢', receiptType: 2, residueCount: 14 }];
  await act(async () => push('SupplierMaterialMain', { supplierId: 's1' }));
  await tap('螺纹钢');
  await act(async () => closeScreen(null));
  await screen.findByText('1');
  await tap('请输入材料名称');
  await screen.findByPlaceholderText('请输入材料名称');
  expect(screen.queryByText('螺纹钢')).toBeNull();
  expect(screen.getAllByText('水泥').length).toBeGreaterThan(0);
});

test('a new material goes straight on to the receipt', async () => {
  await openAbove('SupplierMaterialMain', { supplierId: 's3' });
  await fireEventAsync.press((await screen.findAllByText('新增材料'))[0]);
  await write('材料名称', '止水钢板');
  await write('单位', '米');
  await tap('确认新增');
  await screen.findByLabelText('止水钢板收料数量');
  expect(routeNames()).toEqual(['UpdatePage', 'CreateReceivingOrder']);
});

const stored = {
  id: 'r1',
  projectId: 'p2',
  supplierId: 's3',
  imageList: ['note'],
  receiptItemInfoList: [
    { ...owed[0], receiptCount: 3 },
    { ...owed[1], receiptCount: 1 },
  ],
  receiptRemark: { remark: '已核对', qualityImages: [{ url: 'rust' }] },
};

test('a submitted receipt may take again what it recorded, whatever is typed or added meanwhile', async () => {
  const answers: Record<string, unknown> = {
    'v4/detail': stored,
    'waiting/receipt/items': owed,
    'receipt/commit': new Error('网络不给力'),
  };
  const sent = watchRequests(answers);
  await openAbove('CreateReceivingOrder', { draftId: 'r1', status: 2 });
  const count = async (text: string) =>
    fireEventAsync.changeText((await screen.findAllByLabelText('黄砂收料数量'))[0], text);
  await count('8');
  expect(alerts()).toHaveLength(0);
  await count('9');
  await tap('添加材料');
  expect(await screen.findAllByText('8')).toHaveLength(2);
  await tap('零星采购');
  await screen.findByText('7');
  await tap('零星采购');
  await tap('选好了');
  await isAt('CreateReceivingOrder');
  expect(alerts()).toHaveLength(1);

  await fireEventAsync.changeText(screen.getAllByLabelText('黄砂收料数量')[1], '2');
  await tap('取消');
  await screen.findByText('是否退出收料？退出后数据将清除');
  await tap('否');
  await tap('保存');
  await screen.findByText('网络不给力');
  answers['receipt/commit'] = null;
  await tap('保存');
  await isAt('UpdatePage');
  const [first, second] = sent('receipt/commit');
  expect(second).toEqual(first);
  expect(second).toMatchObject({
    id: 'r1',
    status: 2,
    projectId: 'p2',
    itemInfoList: [
      { receiptType: 2, receiptCount: '9', residueCount: 8, originalReceiptCount: 3 },
      { receiptType: 3, receiptCount: '2', residueCount: 8, originalReceiptCount: 1 },
    ],
    receiptRemark: stored.receiptRemark,
  });
  expect(second).not.toHaveProperty('projectName');
});

test('a draft has recorded nothing, is saved unchecked, and as the first screen leaves the module', async () => {
  const sent = watchRequests({ 'v4/detail': { ...stored, imageList: null }, 'v2/create': null });
  await openModule('CreateReceivingOrder', { draftId: 'r1', status: 1 });
  await fireEventAsync.changeText((await screen.findAllByLabelText('黄砂收料数量'))[0], '6');
  expect(alerts()).toHaveLength(1);
  await tap('存草稿');
  await tap('确认');
  await screen.findByText('保存草稿成功');
  expect(sent('v2/create')).toMatchObject([{ id: 'r1', status: 1, itemInfoList: [{ residueCount: 5 }, {}] }]);
  await waitFor(() => expect(phone.asked.map(({ method }) => method)).toContain('exit'));
});

test('a draft is left only after a question, and deleting it tells the drafts box', async () => {
  const sent = watchRequests();
  const onRefresh = jest.fn();
  await openAbove('CreateReceivingOrder', { draftId: 'draft1', status: 1, onRefresh });
  await screen.findByText('删除草稿');
  await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
  await screen.findByText('是否退出收料？退出后数据将清除');
  await tap('否');
  await tap('删除草稿');
  await tap('是');
  await isAt('UpdatePage');
  expect(sent('v2/delete/order?id=draft1&status=1')).toHaveLength(1);
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('typing a count in a receipt of 100 draws no other material', async () => {
  const selectedMaterial = Array.from({ length: 100 }, (_, i) => ({
    ...owed[0],
    id: `m${i}`,
    materialName: `材料${i}号`,
  }));
  await openAbove('CreateReceivingOrder', { supplierId: 's3', status: 1, selectedMaterial });
  await write('材料7号收料数量', '2');
  const drawn = () => screen.getAllByLabelText(/号收料数量$/).map(({ props }) => props);
  const before = drawn();
  await write('材料7号收料数量', '25');
  expect(before).toHaveLength(100);
  expect(drawn().flatMap((props, i) => (props === before[i] ? [] : i))).toEqual([7]);
}, 120_000);

test("a receipt lowers the supplier's remainder, shows on the material board and waits to be stocked", async () => {
  const supplier = { supplierId: 's3', supplierName: '顺达' };
  await openAbove('SupplierMaterialMain', supplier);
  await tap('560');
  await tap('选好了');
  await write('脚手架钢管收料数量', '60.5');
  await fireEventAsync.press(screen.getByLabelText('拍摄上传送货单照片'));
  await tap('结束收料');
  await tap('是');
  await isAt('UpdatePage');

  await openAbove('SupplierMaterialMain', supplier);
  await screen.findByText('499.5');
  await openAbove('MaterialBoardDetail', { supplierMaterial: 'sm4' });
  await tap('收货');
  await screen.findByText('60.5 米');
  await openAbove('StockInChooser');
  await tap('收料单入库');
  await screen.findByText(/^60\.5/);
});
