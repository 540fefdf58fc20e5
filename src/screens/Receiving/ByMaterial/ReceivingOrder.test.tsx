import { closeScreen, currentNavigator, push } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { media } from '~/preview/host/media';
import { materials } from '~/preview/service/data/materials';
import { receipts, receivable } from '~/preview/service/data/receipts';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { showSystemDialogs } from '~/test/systemDialog';
import { tap } from '~/test/tap';

const press = async (label: string) => fireEventAsync.press(await screen.findByLabelText(label));
const steel = { ...receivable(materials[0]), residueCount: 10 };
const started = { receiptStatus: 0, supplierId: 's1', supplierName: '恒固', selectedMaterial: [steel] };

async function search(text: string) {
  await tap('搜索');
  const field = await screen.findByPlaceholderText('搜索');
  await fireEventAsync.changeText(field, text);
  await fireEventAsync(field, 'submitEditing', { nativeEvent: { text } });
}

beforeEach(showSystemDialogs);
afterEach(() => {
  jest.restoreAllMocks();
  phone.isCompany = false;
});

test('materials from the category tree, also from its search, are received without a document', async () => {
  const answers: Record<string, unknown> = {};
  const sent = watchRequests(answers);
  await openAbove('SelectMaterialCategory');
  await tap('土建材料');
  await tap('钢材');
  await tap('螺纹钢');
  await write('螺纹钢收料数量', '12.5');
  expect(routeNames()).toEqual(['UpdatePage', 'SelectMaterialCategory', 'ReceivingOrder']);

  await tap('添加材料');
  expect(screen.queryByText('供应商收料')).toBeNull();
  await tap('五金劳保');
  await search('安全帽');
  await waitFor(() => expect(sent('online/page').at(-1)).toMatchObject({ materialName: '安全帽' }));
  await tap('安全帽');
  await write('安全帽收料数量', '20.');
  expect(routeNames()).toEqual(['UpdatePage', 'SelectMaterialCategory', 'ReceivingOrder']);

  await tap('添加材料');
  await tap('五金劳保');
  await tap('安全帽');
  await screen.findByText('该材料已经选择');
  await tap('知道了');

  await tap('请选择供应商');
  await tap('杭州恒固钢材有限公司');
  media.failing = 1;
  await press('拍摄单据照片');
  await tap('放弃');
  await screen.findByText('图片上传失败，请重新上传');
  await tap('提交');
  await screen.findByText('请先上传单据照片');
  await press('拍摄单据照片');
  await screen.findByLabelText('删除图片');

  answers['receipt/commit'] = new Error('网络不稳');
  await tap('提交');
  await tap('确定');
  await screen.findByText('网络不稳');
  delete answers['receipt/commit'];
  await tap('提交');
  await tap('确定');
  await screen.findByText('提交成功');

  const [failed, again] = sent('receipt/commit');
  expect(again).toEqual(failed);
  expect(again).toMatchObject({
    id: '',
    receiptType: 2,
    projectId: 'p1',
    projectName: '滨江花园三期',
    supplierId: 's1',
    signer: '陈国强',
    imageList: [expect.any(String)],
    itemInfoList: [
      { id: 'mt1', receiptCount: '12.5', imageList: [{ receiptImageType: 5, imageUrls: [] }] },
      { id: 'mt7', receiptCount: '20' },
    ],
  });
  expect(routeNames()).toEqual(['UpdatePage', 'SelectMaterialCategory']);
});

test('a material joins the order that asked for it, whatever a link has opened between', async () => {
  await openAbove('ReceivingOrder', { receiptStatus: 0, projectId: 'p2' });
  await act(async () => push('ReceivingOrder', { receiptStatus: 0, projectId: 'p1' }));
  await tap('添加材料');
  await tap('土建材料');
  await tap('钢材');
  await tap('螺纹钢');
  expect(routeNames()).toEqual(['UpdatePage', 'ReceivingOrder', 'ReceivingOrder']);
  await screen.findByLabelText('螺纹钢收料数量');
  await act(async () => closeScreen(null));
  expect(screen.queryByText('螺纹钢')).toBeNull();
});

test.each([null, '2'])(
  'an order that was submitted stays closed when the service answers %j as its status',
  async (receiptStatus) => {
    const order = { id: 'o1', receiptStatus, receiptType: 2, receiptItemInfoList: [steel], projectId: 'p2' };
    watchRequests({ 'receipt/detail': order });
    await openAbove('ReceivingOrder', { id: 'o1', receiptStatus: 2 });
    await screen.findByText('螺纹钢');
    expect(screen.queryByText('提交')).toBeNull();
  },
);

test('a material is received in the project whose categories were shown, though another was chosen meanwhile', async () => {
  const sent = watchRequests();
  await openAbove('SelectMaterialCategory');
  await tap('土建材料');
  await act(async () => getRootStore().setProjectInfo({ id: 'p3', name: '枢纽' }));
  try {
    await tap('钢材');
    await tap('螺纹钢');
    await write('螺纹钢收料数量', '3');
    await tap('保存');
    await screen.findByText('保存成功');
    expect(sent('online/page')).toMatchObject([{ projectId: 'p1' }]);
    expect(sent('receipt/save')).toMatchObject([{ projectId: 'p1', projectName: '滨江花园三期' }]);
  } finally {
    await act(async () => getRootStore().setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
  }
});

test('a material picked in the search starts a new order above the first level', async () => {
  await openAbove('SelectMaterialCategory');
  await tap('周转材料');
  await search('脚手架钢管');
  await tap('脚手架钢管');
  await screen.findByLabelText('脚手架钢管收料数量');
  expect(routeNames()).toEqual(['UpdatePage', 'SelectMaterialCategory', 'ReceivingOrder']);
});

test('asking for approval needs the photos, saves a new order first, and locks the material', async () => {
  const sent = watchRequests();
  await openAbove('ReceivingOrder', { ...started, projectId: 'p2' });
  await write('螺纹钢收料数量', '11');
  expect(screen.queryByText('提交审批')).toBeNull();
  await write('螺纹钢收料数量', '12');
  await tap('提交审批');
  await screen.findByText('请先上传照片再提交审批');
  await press('拍摄材料正面照');
  await press('拍摄材料称重照');
  await tap('提交审批');
  await screen.findByText('审批中');
  expect(screen.queryByLabelText('螺纹钢收料数量')).toBeNull();
  await tap('保存');
  await screen.findByText('保存成功');

  const { id } = receipts.rows[0];
  const imageList = [{ receiptImageType: 1 }, { receiptImageType: 4 }, { receiptImageType: 5 }];
  expect(sent('receipt/save')).toMatchObject([{ projectId: 'p2', itemInfoList: [{ imageList }] }]);
  expect(sent('approval/item')).toEqual([{ receiptId: id, materialId: 'mt1', receiptCount: '12' }]);
  expect(sent('supplement/update')).toMatchObject([{ id, itemInfoList: [{ approvalStatus: 1 }] }]);

  // Nothing is left to save, so nothing is asked.
  await press('返回');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
});

test('deleting a material saves a new order first; on a first screen submitting leaves the module', async () => {
  const sent = watchRequests({ 'setting/detail': {} });
  const sand = { ...receivable(materials[5]), receiptCount: '3' };
  await openModule('ReceivingOrder', { ...started, selectedMaterial: [steel, sand] });
  await press('删除螺纹钢');
  await tap('确定');
  await screen.findByText('删除成功');
  await tap('提交');
  await tap('确定');
  await screen.findByText('提交成功');
  const { id } = receipts.rows[0];
  expect(sent('receipt/save')).toMatchObject([{ itemInfoList: [{ id: 'mt1' }, { id: 'mt6' }] }]);
  expect(sent('delete/item')).toEqual([{ receiptId: id, materialId: 'mt1' }]);
  expect(sent('receipt/commit')).toMatchObject([{ id, itemInfoList: [{ id: 'mt6' }] }]);
  await waitFor(() => expect(phone.asked).toMatchObject([{ method: 'exit' }]));
});

test('a photo that comes while the order is being saved is still to be saved', async () => {
  const release = holdAnswers('receipt/save');
  await openAbove('ReceivingOrder', started);
  await screen.findByText('螺纹钢');
  await tap('保存');
  await press('拍摄单据照片');
  await screen.findByLabelText('删除图片');
  await act(async () => release());
  await screen.findByText('保存成功');
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('填写的内容尚未提交，确定离开吗？');
});

test('an order that names no project belongs to the one in which it was opened, however late it comes', async () => {
  const sent = watchRequests({
    'receipt/detail': { id: 'o1', receiptStatus: 1, receiptType: 2, receiptItemInfoList: [steel] },
    'supplement/update': 'o1',
  });
  const release = holdAnswers('receipt/detail');
  await openAbove('ReceivingOrder', { id: 'o1', receiptStatus: 1 });
  await act(async () => getRootStore().setProjectId('p2'));
  await act(async () => release());
  await tap('保存');
  await screen.findByText('保存成功');
  expect(sent('supplement/update')).toMatchObject([{ id: 'o1', projectId: 'p1' }]);
});

test("an order that hasn't loaded offers a retry and no saving; the supplier's materials then join it", async () => {
  const answers: Record<string, unknown> = { 'receipt/detail': new Error('网络不稳') };
  watchRequests(answers);
  await openAbove('ReceivingOrder', { id: 'draft1', receiptStatus: 1 });
  await screen.findByText('网络不稳');
  expect(screen.queryByText('保存')).toBeNull();
  delete answers['receipt/detail'];
  await tap(/刷新|重试/);
  await write('黄砂收料数量', '25');
  await tap('添加材料');
  await tap(/^蒸压加气/);
  await tap('选好了');
  await screen.findByText('材料3');
  expect(screen.getByLabelText('黄砂收料数量').props.value).toBe('25');
});

test('a submitted order is only shown, and its voiding shows under every tab at once', async () => {
  const showTab = async (name: string) => fireEventAsync.press(await screen.findByRole('tab', { name }));
  await openAbove('ReceivingOrderList');
  const line = `单据编号：${receipts.find('receipt5').receiptCode}`;
  await screen.findByText(line);
  await showTab('已废弃');
  await waitFor(() => expect(screen.queryByText(line)).toBeNull());
  await showTab('全部');
  await tap(line);
  await screen.findByText('安全帽');
  expect(screen.queryByText('保存')).toBeNull();
  expect(screen.queryByLabelText('安全帽收料数量')).toBeNull();
  await tap('作废收料单');
  await screen.findByText('作废后将无法撤销');
  await tap('确定');
  await screen.findByText('作废成功');
  await showTab('已废弃');
  expect(await screen.findByText(line)).toBeTruthy();
});

test("a project's first order makes its tabs appear, and the next one stands in them", async () => {
  const writeOrder = async (button: string) => {
    await tap(button);
    await tap('保存');
    await screen.findByText('保存成功');
    await act(async () => closeScreen(null));
  };
  await openAbove('ReceivingOrderList', { projectId: 'p4' });
  await writeOrder('新建收料单');
  await screen.findByText('收料种类：0种');
  await writeOrder('新建');
  await waitFor(() => expect(screen.getAllByText('收料种类：0种')).toHaveLength(2));
});

test('the company sees submitted and voided orders only, and writes none', async () => {
  phone.isCompany = true;
  await openAbove('ReceivingOrderList', { projectId: 'p1' });
  await screen.findAllByText(/^单据编号/);
  expect(['全部', '未提交', '新建'].flatMap((text) => screen.queryAllByText(text))).toEqual([]);
});

test('typing a count redraws that card alone, among a hundred', async () => {
  const selectedMaterial = Array.from({ length: 100 }, (_, i) => ({ id: `m${i}`, materialName: `材料${i}号` }));
  await openAbove('ReceivingOrder', { receiptStatus: 0, selectedMaterial });
  const drawn = async () => (await screen.findAllByLabelText(/号收料数量$/)).map(({ props }) => props);
  const before = await drawn();
  await write('材料50号收料数量', '7');
  expect((await drawn()).filter((props) => !before.includes(props))).toMatchObject([{ value: '7' }]);
});
