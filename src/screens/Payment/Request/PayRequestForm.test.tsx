import { currentNavigator, push } from '~/navigation/navigate';
import { payRequests } from '~/preview/service/data/payments';
import { purchaseOrders } from '~/preview/service/data/purchaseOrders';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const AMOUNT = '申请支付金额(元)';
const tick = async (row: number) => fireEventAsync.press((await screen.findAllByRole('checkbox'))[row]);
const isOn = (...names: string[]) => waitFor(() => expect(routeNames()).toEqual(['UpdatePage', ...names]));
const save = async () => {
  await tap('提交');
  await tap('确定');
};
const copyOf = (id: string, fields: object = {}) => payRequests.add({ ...payRequests.find(id), id: '', ...fields }).id;

/** Keeps the answers of one endpoint back until they are let go. */
function holdBack(path: string) {
  const release = holdAnswers(path);
  return () => act(async () => release());
}

test('a supplier is paid from a settlement sheet, less an advance', async () => {
  const posted = watchRequests();
  await openAbove('PayRequestTypeSelect');
  await tap('供应商结算款');
  await write('单据名称', '钢材尾款');
  await tap('合同');
  await screen.findByText('请先选择收款单位');
  await tap('收款单位');
  await tap('杭州恒固钢材有限公司');
  await tap('合同');
  await tap('螺纹钢采购合同');
  await tap('关联结算单');
  await tick(0);
  await tap('确定');
  await screen.findByText('可申请金额合计81096元');
  await write(AMOUNT, '81096.01');
  await screen.findByText('不得大于已选结算单的可申请金额合计');
  await write(AMOUNT, '1,000.3');
  await screen.findByText('大写：壹仟元叁角');
  await screen.findByText('可用余额：30000元');
  await tap('是');
  await write('抵扣金额(元)', '1001');
  await screen.findByText('抵扣金额不得大于申请支付金额');
  await write('抵扣金额(元)', '0.1');
  await screen.findByText('1000.2');
  await save();

  await isOn('PayRequestDetail');
  const [sent] = posted('v2/add');
  expect(sent).toMatchObject({ type: 1, projectId: 'p1', supplierId: 's1', contractId: 'ct1', applyUser: 'u1' });
  expect(sent).toMatchObject({ applyAmount: '1000.3', advanceDeductionAmount: '0.1', actualAmount: 1000.2 });
  expect(sent.relateSettlement).toMatchObject([{ id: 'ct1-st2' }, { id: 'ct1-st1' }]);
  await screen.findByText('申请支付1,000.30元');
});

test('a subcontractor is paid for a subcontract project, and a team without a payee', async () => {
  const posted = watchRequests();
  await openAbove('PayRequestCreate', { type: 3 });
  await write('单据名称', '防水');
  await tap('收款单位');
  await tap('杭州蓝盾防水工程有限公司');
  await tap('分包工程');
  await tap('外墙保温工程');
  await tap('合同');
  await tap('无');
  await write(AMOUNT, '5');
  await save();
  await isOn('PayRequestDetail');

  await act(async () => currentNavigator()?.navigate('PayRequestCreate', { type: 2 }));
  await write('单据名称', '木工');
  await tap('班组');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('搜索班组名称'), '木');
  expect(screen.queryByText('钢筋班组')).toBeNull();
  await tap('木工班组');
  await write(AMOUNT, '6');
  await save();
  await waitFor(() =>
    expect(posted('v2/add')).toMatchObject([
      { type: 3, supplierId: 's24', subpackageId: 'sub2', contractId: '无' },
      { type: 2, teamId: 'team2', teamName: '木工班组' },
    ]),
  );
});

test('a purchase order is paid once, however often the button is pressed, and then leads to its request', async () => {
  await openAbove('ProcDetail', { orderId: 'order4' });
  await tap('发起付款申请');
  await screen.findByText('合计1272元');
  await tap('合同');
  await tap('无');
  await tap('单分类');
  await tap('分类明细');
  await tap('税金');
  await write(AMOUNT, '1200');
  const release = holdBack('v2/add');
  const posted = watchRequests();
  await tap('提交');
  await screen.findByText(/^采购单只能使用一次/);
  await tap('确定');
  await tap('提交');
  expect(screen.queryByText(/^采购单只能使用一次/)).toBeNull();
  await release();
  await isOn('ProcDetail', 'PayRequestDetail');
  expect(posted('v2/add')).toMatchObject([{ type: 7, supplierId: 's3', relatePurchase: [{ id: 'order4' }] }]);
  expect(purchaseOrders.find('order4').status).toBe(8);
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('查看付款申请单');
});

test("an invoice's tax is claimed and split; another kind of cost category starts without lines", async () => {
  const posted = watchRequests();
  await openAbove('PayRequestCreate', { type: 6 });
  await write('单据名称', '退税');
  for (const text of ['收款单位', '浙江海盛商品混凝土有限公司', '合同', '无', '关联发票']) await tap(text);
  await tick(1);
  await tap('确定');
  await write(AMOUNT, '100');
  for (const text of ['单分类', '分类明细', '税金', '多分类']) await tap(text);
  expect(screen.queryByText('税金')).toBeNull();
  await tap('分类明细');
  await screen.findByText('未分配金额(100元)');
  for (const text of ['请选择', '税金', '请选择', '间接费', '管理费', '差旅费']) await tap(text);
  await write('第1行金额', '60');
  await write('第2行金额', '40');
  await tap('确认');
  await save();
  await isOn('PayRequestDetail');
  const [sent] = posted('v2/add');
  expect(sent).toMatchObject({ costCategory: 2, costCategoryInfo: [{ amount: '60' }, { amount: '40' }] });
  expect(sent.relateInvoice).toHaveLength(1);

  await tap(`税额合计${sent.relateInvoice[0].taxAmount}元`);
  await screen.findByText('开票日期');
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test('a saved request keeps its project and the cap of its invoices', async () => {
  const id = copyOf('pay3', { type: 6, projectId: 'p2', relateInvoice: [{ id: 'iv2', taxAmount: 6000.5 }] });
  const posted = watchRequests();
  await openAbove('PayRequestDetail', { id });
  await tap('修改');
  await write(AMOUNT, '6001');
  await tap('提交');
  await screen.findByText('请检查申请支付金额');
  await write(AMOUNT, '6000');
  await tap('提交');
  await screen.findByText('请分配完付款金额');
  await write(AMOUNT, '6000.50');
  await save();
  await isOn('PayRequestDetail');
  await screen.findByText('申请支付6,000.50元');
  expect(posted('v2/add')).toMatchObject([{ id, projectId: 'p2' }]);
});

test.each([
  [new Error('服务繁忙'), /服务繁忙/],
  [{}, /不存在/],
])('a request that has not loaded cannot be saved: %s', async (answer, message) => {
  watchRequests({ 'v2/get': answer });
  await openAbove('PayRequestCreate', { type: 1, id: 'pay1' });
  await screen.findAllByText(message);
  expect(screen.queryByText('提交')).toBeNull();
});

test('a contract whose name has not come still shows as chosen, for it is sent', async () => {
  const id = copyOf('pay3', { contractName: undefined });
  const sent = watchRequests({ 'biz/simple/list': new Error('失败') });
  await openAbove('PayRequestCreate', { type: 5, id });
  await screen.findByText('已选合同（名称未能获取）');
  await save();
  await isOn('PayRequestDetail');
  expect(sent('v2/add')).toMatchObject([{ contractId: 'ct14' }]);
});

test('a deduction stored as 0, which its row shows as empty, has to be entered', async () => {
  const id = copyOf('pay1', { relateSettlement: undefined, isAdvanceDeduction: 0, advanceDeductionAmount: 0 });
  await openAbove('PayRequestCreate', { type: 1, id });
  await tap('是');
  await tap('提交');
  await screen.findByText('请输入抵扣金额');
});

test('an advance that failed to come is asked for on submitting, behind a cover, and then shown', async () => {
  watchRequests({ 'v2/advanceAmount': new Error('失败') });
  await openAbove('PayRequestCreate', { type: 1 });
  await write('单据名称', '钢材');
  for (const text of ['收款单位', '杭州恒固钢材有限公司', '合同', '螺纹钢采购合同']) await tap(text);
  await write(AMOUNT, '5');
  await screen.findByText('查看参考信息');
  jest.restoreAllMocks();

  const release = holdBack('v2/advanceAmount');
  await tap('提交');
  expect(getRootStore().loading.fullLoading).toBe(true);
  await release();
  await screen.findByText('请选择是否使用预付款抵扣');
  await screen.findByText(/^可用余额/);
});

test('sheets that were unlinked from a saved request are not sent again', async () => {
  const posted = watchRequests();
  await openAbove('PayRequestCreate', { type: 3, id: copyOf('pay4', { auditStatus: 0, applyAmount: 1 }) });
  await tap('关联结算单');
  await fireEventAsync.press((await screen.findAllByRole('checkbox', { checked: true }))[0]);
  await screen.findByText('可申请0元');
  await tap('确定');
  await save();
  await isOn('PayRequestDetail');
  expect(posted('v2/add')[0]).not.toHaveProperty('relateSettlement');
});

test('paying an order that was looked at from a form leaves that form as it was', async () => {
  await openAbove('PayRequestCreate', { type: 7 });
  await write('单据名称', '写了一半');
  await act(async () => push('ProcDetail', { orderId: 'order6' }));
  await tap('发起付款申请');
  await isOn('PayRequestCreate', 'ProcDetail', 'PayRequestCreate');
  await screen.findByText('合计7600元');
  expect(screen.getByDisplayValue('写了一半', { includeHiddenElements: true })).toBeTruthy();
  for (const text of ['多分类', '分类明细']) await tap(text);
  await screen.findByText('付款金额(7600元)');
});

test('another payee takes along nothing of the first, also when its own figures fail to come', async () => {
  await openAbove('PayRequestCreate', { type: 1, id: 'pay1' });
  await screen.findByText('查看参考信息');
  await screen.findByText(/^可用余额/);
  await screen.findByText('螺纹钢采购合同');
  const pickOther = async (answer: string) => {
    await tap('收款单位');
    await tap('浙江海盛商品混凝土有限公司');
    await screen.findByText('确定更换收款单位吗?');
    await tap(answer);
  };
  await pickOther('取消');
  expect(screen.getByDisplayValue('80000')).toBeTruthy();

  watchRequests({ advanceAmount: new Error('失败'), 'biz/simple/list': new Error('失败') });
  await pickOther('确定');
  await waitFor(() => expect(screen.queryByText('杭州恒固钢材有限公司')).toBeNull());
  expect(screen.queryByText(/螺纹钢采购合同|可申请金额合计|可用余额|查看参考信息/)).toBeNull();
  await tap('是');
  expect(screen.getByLabelText('抵扣金额(元)').props.value).toBe('');
  await tap('合同');
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('螺纹钢采购合同')).toBeNull();
});

test('leaving asks only after a change', async () => {
  await openAbove('PayRequestCreate', { type: 5 });
  await write(AMOUNT, '5');
  await act(async () => currentNavigator()?.goBack());
  await tap('留下');
  await act(async () => currentNavigator()?.goBack());
  await tap('离开');
  await isOn();

  await act(async () => currentNavigator()?.navigate('PayRequestCreate', { type: 1, id: 'pay1' }));
  await screen.findByText('查看参考信息');
  await act(async () => currentNavigator()?.goBack());
  await isOn();
});

test('an order that was paid from its own detail is no longer offered', async () => {
  purchaseOrders.change('order1', { status: 3 });
  await openAbove('ProcPaySelect', { projectId: 'p1', supplierId: 's3', initData: [{ id: 'order1' }] });
  await screen.findByText('可申请1100元');
  await tap(`${purchaseOrders.find('order1').name}采购单`);
  await isOn('ProcPaySelect', 'ProcDetail');
  purchaseOrders.change('order1', { status: 8 });
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('可申请0元');
});

test('documents cannot be confirmed before they have come; then they go back in the order of their list', async () => {
  const callBack = jest.fn();
  const release = holdBack('purchase/applyList');
  purchaseOrders.change('order1', { status: 3 });
  const initData = [{ id: 'order6' }, { id: 'gone' }];
  await openAbove('ProcPaySelect', { projectId: 'p1', supplierId: 's3', initData, callBack });
  expect(screen.queryByText('确定')).toBeNull();
  await release();
  await screen.findByText('可申请7600元');
  await tick(1);
  await screen.findByText('可申请8700元');
  await tap('确定');
  expect(callBack.mock.calls).toMatchObject([[[{ id: 'order1' }, { id: 'order6' }]]]);
});
