import { LabelledRow } from '~/components/form/LabelledRow';
import { openRoute } from '~/navigation/navigate';
import { contracts } from '~/preview/service/data/contracts';
import { people } from '~/preview/service/data/people';
import { approvals, decideApproval, flowNode } from '~/preview/service/workflow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { delayAnswer, watchRequests } from '~/test/requests';
import { pressBack, tap } from '~/test/tap';

async function tapAll(...texts: (string | RegExp)[]) {
  for (const text of texts) await tap(text);
}
const choose = (row: string, option: string) => tapAll(row, option, '确定');
const send = (button = '提交合同审批') => tapAll(button, '提交');
const gone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

/** Keeps back the next answer of a path until it is let go. */
function holdNext(path: string) {
  const release = delayAnswer(path);
  return () =>
    act(async () => {
      release();
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
}

async function begin(category: string, supplier: string, params = {}) {
  await openAbove('ContractRequest', params);
  await choose('合同类型', category);
  await choose('合同性质', '主合同');
  await write('合同名称', `新${category}合同`);
  await write('含税金额', '1130');
  await tapAll(/^请选择(供应商|分包商)$/, supplier);
}

test('a material contract is requested with its supplier’s materials, rejected, requested anew, approved and signed', async () => {
  const sent = watchRequests();
  await begin('采购', '杭州恒固钢材有限公司');
  await screen.findByText('螺纹钢');
  expect(screen.queryByText('切换为框架合同')).toBeNull();
  await write('税率', '13');
  await send();
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'ContractResult']));
  expect(sent('budget/add/v1')).toMatchObject([
    {
      type: 2,
      category: 4,
      categoryText: '采购',
      effectiveStatus: 2,
      projectId: 'p1',
      partyBId: 's1',
      contractNumber: expect.stringMatching(/^CL-/),
      amountTaxIncluded: '1130',
      amountTaxFree: 1000,
      materialType: 1,
      budgetMaterialList: [{ materialName: '螺纹钢', specification: 'HRB400E Φ20', supplierMaterialId: 'ct1-1' }],
      costCategoryInfo: [{ subjectId: 'cs-1-2-1' }],
    },
  ]);

  const [first] = approvals.rows;
  expect(first.businessType).toBe('MATERIAL_CONTRACT_APPLY');
  decideApproval(first.processId, 2);
  await act(async () => openRoute('ApprovalDetail', { processId: first.processId }));
  await tap('重新发起');
  await screen.findByDisplayValue('新采购合同');
  await send();
  await waitFor(() => expect(approvals.rows[0]).not.toBe(first));
  expect(sent('budget/add/v1')[1]).not.toHaveProperty('id');
  expect(sent('budget/add/v1')[1]).toMatchObject({
    partyBId: 's1',
    nature: 1,
    budgetMaterialList: [{ materialName: '螺纹钢' }],
  });

  decideApproval(approvals.rows[0].processId, 1);
  const { id } = contracts.rows[0];
  await act(async () => openRoute('ContractSignList'));
  await tap('新采购合同');
  await screen.findByDisplayValue('新采购合同');
  expect(screen.queryByText('审批流程')).toBeNull();
  await send('签署');
  await screen.findByText('签署成功');
  await gone('新采购合同');
  expect(sent('budget/add/v1')[2]).toMatchObject({ id, effectiveStatus: 1 });
  // Nobody has changed the approvers that the service proposed.
  for (const record of sent('budget/add/v1')) expect(record).not.toHaveProperty('approver');
});

test('the approvers follow the amount once typing pauses; the list that the person has changed is sent, and no other', async () => {
  const [, , , accountant, , , clerk, , , estimator, office] = people;
  const flowOf = (person: (typeof people)[0]) => ({
    approverList: [flowNode('n', [person], { edit: true, multi: true })],
    copySendMan: [flowNode('copy', [clerk], { taskType: 'NOTIFIER', edit: true, multi: true })],
  });
  const answers = { getApprovalUser: flowOf(accountant) };
  const sent = watchRequests(answers);
  await begin('采购', '宁波东方线缆销售有限公司');
  await fireEventAsync.press(await screen.findByLabelText('添加审批人'));
  await tapAll('王建军', /^确[定认]/);
  await screen.findByLabelText('移除王建军');
  const asked = () => sent('getApprovalUser').map(({ inputData }) => inputData.contractApply.amountTaxIncluded);
  await waitFor(() => expect(asked().at(-1)).toBe('1130'));

  answers.getApprovalUser = flowOf(estimator);
  const amount = screen.getByLabelText('含税金额');
  await act(async () => {
    for (const text of ['5', '50', '500']) fireEvent.changeText(amount, text);
  });
  await screen.findByText(estimator.userName);
  expect(asked().at(-1)).toBe('500');
  expect(asked()).not.toContain('50');

  answers.getApprovalUser = flowOf(office);
  await write('含税金额', '9000000');
  await send();
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ContractResult'));
  expect(asked().at(-1)).toBe('9000000');
  const [record] = sent('budget/add/v1');
  expect(record).toMatchObject({ approver: [{ approvals: [{ userId: office.userId }, { userId: 'u3' }] }] });
  expect(record).not.toHaveProperty('copySendMan');
});

test('a former supplier’s materials and account go; a refused save loses nothing', async () => {
  const sent = watchRequests({ 'budget/add/v1': new Error('合同编号已存在') });
  await begin('采购', '杭州恒固钢材有限公司', { isSign: true });
  await screen.findByText('螺纹钢');
  await write('银行账号', '6222');
  await tapAll('杭州恒固钢材有限公司', '宁波东方线缆销售有限公司');
  await tapAll('选择材料类目', '周转材料', '确定', '周转材料');
  await write('数量', '2');
  await write('合计价格', '1130');
  await tap('保存');
  await send('签署');
  await screen.findAllByText('合同编号已存在');
  expect(sent('budget/add/v1')).toMatchObject([
    { partyBId: 's4', materialType: 2, budgetMaterialList: [{ materialName: '周转材料', totalPriceTax: '1130' }] },
  ]);
  expect(sent('budget/add/v1')[0].bankCardNo).toMatch(/04$/);
  expect(screen.getByDisplayValue('新采购合同')).toBeTruthy();

  await tapAll('切换为明细合同', '确定切换');
  await gone('周转材料');
  await send('签署');
  await waitFor(() => expect(sent('budget/add/v1')[1]).toMatchObject({ materialType: 1, budgetMaterialList: [] }));
});

test('with another supplier the former one’s materials and contact go at once; what was chosen by hand stays', async () => {
  const answers: Record<string, unknown> = {};
  const sent = watchRequests(answers);
  await openAbove('ContractRequest', { isSign: true });
  await choose('合同类型', '采购');
  await choose('合同性质', '主合同');
  await write('合同名称', '新采购合同');
  await write('含税金额', '1130');
  await tapAll('选择材料', /^材料库/, '黄砂', /^(确定|选好了|确认)/);
  await screen.findByText('黄砂');
  await tapAll('请选择供应商', '杭州恒固钢材有限公司');
  await screen.findByText('螺纹钢');
  await screen.findByDisplayValue('沈立新');
  answers.bySupplier = new Error('稍后再试');
  await tapAll('杭州恒固钢材有限公司', '浙江海盛商品混凝土有限公司');
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('螺纹钢')).toBeNull();
  expect(screen.queryByDisplayValue('沈立新')).toBeNull();
  expect(screen.getByText('黄砂')).toBeTruthy();

  delete answers.bySupplier;
  await tap('加载失败，点击重试');
  await screen.findByText('商品混凝土');
  await tap('签署');
  await screen.findByText(/^黄砂.*还没有填写数量或单价/);
  await tap('提交');
  await screen.findByText('签署成功');
  expect(sent('budget/add/v1')).toMatchObject([
    { partyBId: 's2', budgetMaterialList: [{ materialName: '黄砂' }, { materialName: '商品混凝土' }] },
  ]);
  // What it adds to the supplier's materials is nothing to the next tests.
  contracts.remove(contracts.rows[0].id);
});

test('another supplier takes the contact of a saved contract; its materials stay until the person drops them', async () => {
  const partyBContactPersonList = [{ name: '孙东', phone: '13500000004' }];
  const { id } = contracts.add({ ...contracts.find('ct9'), id: '', partyBContactPersonList });
  await openAbove('ContractRequest', { id, isSign: true });
  await screen.findByDisplayValue('孙东');
  await screen.findByText('15.9');
  await tapAll('宁波东方线缆销售有限公司', '浙江海盛商品混凝土有限公司', '保留');
  await screen.findByText('商品混凝土');
  expect(screen.getByText('15.9')).toBeTruthy();
  expect(screen.queryByDisplayValue('孙东')).toBeNull();
  await tapAll('浙江海盛商品混凝土有限公司', '杭州恒固钢材有限公司', '清空');
  await screen.findByText('螺纹钢');
  expect(screen.queryByText('15.9')).toBeNull();
  contracts.remove(id);
});

test('a choice of categories is refused when the supplier turns out to have contracts by material', async () => {
  await openAbove('ContractRequest', { isSign: true });
  await choose('合同类型', '采购');
  const letGo = holdNext('materialType/list');
  await tapAll('请选择供应商', '杭州恒固钢材有限公司', '选择材料类目', '周转材料');
  await letGo();
  await tap('确定');
  await screen.findByText('该供应商已有明细合同，请重新选择材料');
  await screen.findByText('螺纹钢');
  expect(screen.queryByText('周转材料')).toBeNull();
});

test('a cost category chosen while the category’s own is on its way stays', async () => {
  await openAbove('ContractRequest', { isSign: true });
  const letGo = holdNext('getByName');
  await choose('合同类型', '采购');
  await tapAll('成本分类', '直接费', '材料费', /混凝土$/);
  await letGo();
  expect(screen.getByText(/混凝土/)).toBeTruthy();
});

test('a waiting supplement whose main contract has no name gets its number on opening, and can be signed', async () => {
  const supplement = { nature: 2, mainContractId: 'ct1', mainContractName: null, contractNumber: null };
  const { id } = contracts.add({ ...contracts.find('ct9'), ...supplement, partyBId: 's22', id: '' });
  const sent = watchRequests();
  await openAbove('ContractRequest', { id, isSign: true });
  await screen.findByText('未命名合同');
  await screen.findByDisplayValue(/^\w+-\d/);
  await send('签署');
  await screen.findByText('签署成功');
  expect(sent('budget/add/v1')).toMatchObject([{ id, mainContractId: 'ct1' }]);
});

test('materials picked from the budget keep what was entered when more are added', async () => {
  await begin('采购', '宁波东方线缆销售有限公司');
  await tapAll('选择材料', /^材料库/, '黄砂', /^(确定|选好了|确认)/, '黄砂');
  await write('数量', '3');
  await write('单价', '128.1');
  await tap('保存');
  await screen.findByText('384.3');
  expect(screen.getByLabelText('超出预算采购价')).toBeTruthy();
  await tapAll('+继续添加', /^材料库/, '螺纹钢', /^(确定|选好了|确认)/);
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'ContractRequest']));
  expect(screen.getByText('384.3')).toBeTruthy();
  expect(screen.getByText('螺纹钢')).toBeTruthy();
});

test('the newest category and supplier win over slower lookups, and each category has its own approvers', async () => {
  const sent = watchRequests();
  await openAbove('ContractRequest');
  await screen.findByText('合同类型');
  expect(screen.queryByText('审批流程')).toBeNull();
  let letGo = holdNext('autoNumber');
  await choose('合同类型', '劳务');
  await fireEventAsync.press(await screen.findByLabelText('移除陈国强'));
  await choose('合同类型', '采购');
  await screen.findByDisplayValue(/^CL-/);
  await letGo();
  expect(screen.getByDisplayValue(/^CL-/)).toBeTruthy();
  expect(screen.getByLabelText('移除陈国强')).toBeTruthy();
  expect(sent('getApprovalUser')).toMatchObject([
    { suitType: 'LABOR_CONTRACT_APPLY' },
    { suitType: 'MATERIAL_CONTRACT_APPLY' },
  ]);

  letGo = holdNext('bySupplier');
  await tapAll('请选择供应商', '杭州恒固钢材有限公司');
  await waitFor(() => expect(sent('bySupplier')).toHaveLength(1));
  await tapAll('杭州恒固钢材有限公司', '浙江海盛商品混凝土有限公司');
  await screen.findByText('商品混凝土');
  await letGo();
  expect(screen.queryByText('螺纹钢')).toBeNull();
});

test('a changed contract keeps its project, and no supplier empties its fixed materials', async () => {
  const { id } = contracts.add({ ...contracts.find('ct2'), id: '', contractNumber: 'X-1', projectId: 'p2' });
  const sent = watchRequests();
  await openAbove('ContractDetail', { id });
  await tapAll('修改', '供应商', '宁波东方线缆销售有限公司');
  await write('合同名称', '改过的合同');
  expect(screen.queryByText('+继续添加')).toBeNull();
  await send();
  await screen.findByText('改过的合同');
  expect(routeNames()).toEqual(['UpdatePage', 'ContractDetail']);
  expect(sent('budget/update/v1')).toMatchObject([
    {
      id,
      projectId: 'p2',
      projectName: '城西实验小学',
      effectiveStatus: 1,
      partyBId: 's4',
      materialType: 1,
      budgetMaterialList: [{ materialName: '商品混凝土' }],
    },
  ]);
  expect(sent('get/origin').at(-1)).toEqual({ projectId: 'p2' });
});

test('a supplement names its main contract; materials found before the category was chosen count', async () => {
  const sent = watchRequests();
  await openAbove('ContractRequest', { isSign: 'false' });
  await tapAll('请选择供应商', '杭州恒固钢材有限公司');
  await waitFor(() => expect(sent('bySupplier')).toHaveLength(1));
  await tapAll('杭州恒固钢材有限公司', '浙江海盛商品混凝土有限公司');
  await waitFor(() => expect(sent('bySupplier')).toHaveLength(2));
  await choose('合同类型', '采购');
  await choose('合同性质', '补充合同');
  await tapAll('所属主合同', '商品混凝土供应合同');
  await write('合同名称', '补充协议');
  await write('含税金额', '100');
  await choose('分类方式', '多个分类');
  await tap('提交合同审批');
  await screen.findAllByText('请完善成本分类和合同金额');
  await choose('分类方式', '单个分类');
  await send();
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ContractResult'));
  expect(sent('budget/add/v1')).toMatchObject([
    { nature: 2, mainContractId: 'ct2', effectiveStatus: 2, budgetMaterialList: [{ materialName: '商品混凝土' }] },
  ]);
});

test('a cost is split over several categories, beginning with the one that the contract has', async () => {
  const sent = watchRequests();
  await openAbove('ContractRequest', { id: 'ct9', isSign: true });
  await screen.findByText(/材料费,钢材/);
  await choose('分类方式', '多个分类');
  await tap('修改');
  await screen.findByText('钢材');
  await write('第1行金额', '6000.1');
  await tapAll('请选择', '直接费', '材料费', /混凝土$/);
  await write('第2行金额', '677.9');
  await tap('确认');
  await write('含税金额', '7000');
  await tap('签署');
  await screen.findAllByText('成本分类金额之和,必须等于合同金额');
  await write('含税金额', '6678');
  await send('签署');
  await screen.findByText('签署成功');
  expect(sent('budget/add/v1')).toMatchObject([
    {
      costCategory: 2,
      costCategoryInfo: [
        { subjectId: 'cs-1-2-1', amount: '6000.1' },
        { subjectId: 'cs-1-2-2', amount: '677.9' },
      ],
    },
  ]);
});

test('sending waits for the new supplier’s materials', async () => {
  const sent = watchRequests();
  await begin('采购', '杭州恒固钢材有限公司', { isSign: true });
  await screen.findByText('螺纹钢');
  const letGo = holdNext('bySupplier');
  await tapAll('杭州恒固钢材有限公司', '浙江海盛商品混凝土有限公司');
  await waitFor(() => expect(sent('bySupplier')).toHaveLength(2));
  await tap('签署');
  await expect(screen.findByText('是否确认提交?', {}, { timeout: 300 })).rejects.toThrow();
  await letGo();
  await tap('提交');
  await screen.findByText('签署成功');
  expect(sent('budget/add/v1')).toMatchObject([{ budgetMaterialList: [{ materialName: '商品混凝土' }] }]);
});

test('the form asks before what was entered is left behind; a double tap has opened it once', async () => {
  await openAbove('ContractDetail', { id: 'ct1' });
  const edit = await screen.findByText('修改');
  await act(async () => {
    fireEvent.press(edit);
    fireEvent.press(edit);
  });
  await screen.findByText(/材料费,钢材/);
  await pressBack();
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'ContractDetail']));

  await tap('修改');
  await write('合同名称', '写了一半');
  await pressBack();
  await screen.findByText(/^离开页面后/);
  await tap('取消');
  expect(screen.getByDisplayValue('写了一半')).toBeTruthy();
});

test('lease items are typed or picked, with extra costs, a deposit and contacts', async () => {
  const sent = watchRequests();
  await begin('租赁', '杭州宏力机械租赁有限公司', { isSign: true });
  await tap('新增');
  await screen.findByText('请先填写租赁信息');
  await fireEventAsync.press((await screen.findAllByText('编辑'))[0]);
  await write('名称', '施工电梯');
  await tap('保存');
  expect(sent('trilateral')).toEqual([]);
  for (const [label, text] of Object.entries({ 数量: '3', 单位: '台', 租金单价: '0.1', 租赁时长: '10' }))
    await write(label, text);
  await choose('元/台/小时', '月');
  await tap('保存');
  await screen.findByText('0.1 元/台/月');
  expect(sent('trilateral')).toEqual([
    { materialList: [{ materialName: '施工电梯', unit: '台', addSource: 2, origin: 1, projectId: 'p1' }] },
  ]);

  await tap('新增');
  await write('金额', '200');
  await tapAll('保存', '日期', '确定');
  await choose('类型', '减扣');
  await write('费用说明', '停工');
  await tapAll('+继续添加', '保存');
  await gone('额外费用填写');
  await tapAll('+从工程预算计划添加', '汽车吊 25吨', '已选择：2项', '确定', '+添加保证金信息');
  await write('保证金类型', '押金');
  await write('期限', '3');
  await choose('请选择', '收货日期');
  await choose('年月日', '月');
  await tap('保存');
  await screen.findByText('收货日期 起 3月');
  await tapAll('+添加我方联系人', '选择', '王建军');
  await screen.findByDisplayValue('王建军');
  await send('签署');
  await screen.findByText('签署成功');

  const [record] = sent('budget/add/v1');
  expect(record).toMatchObject({
    budgetLeaseList: [
      {
        materialName: '施工电梯',
        periodType: 4,
        totalPriceTax: 3,
        allCostsAmount: -200,
        additionalCostsList: [{ type: -1, amount: '200' }],
      },
      { materialName: '汽车吊 25吨', supplierMaterialId: 'm2', cantEdit: true },
    ],
    performanceBondList: [{ marginType: '押金', paymentNode: '收货日期', dateText: '3', dateType: '月' }],
    partyAContactPersonList: [{ name: '王建军', phone: '13800010003' }],
  });
  expect(record).not.toHaveProperty('budgetLeaseList.1.additionalCostsList');
});

test('after a row of the work list is deleted, its place is edited with the row that has moved up', async () => {
  await openAbove('ContractRequest', { id: 'ct5', isSign: true });
  await tapAll('钢筋制作绑扎', '删除');
  await fireEventAsync.press((await screen.findAllByText('编辑'))[0]);
  await screen.findByDisplayValue('模板支拆');
  await write('单价', '50.1');
  await tap('保存');
  await screen.findByText('1603200');
  expect(screen.queryByText('钢筋制作绑扎')).toBeNull();
});

test('typing redraws the field and those that depend on it, not the form', async () => {
  await openAbove('ContractRequest', { id: 'ct9', isSign: true });
  await screen.findByText(/材料费,钢材/);
  await screen.findByText('上传合同');
  const redrawnBy = async (label: string, text: string) => {
    const rows = () => screen.UNSAFE_getAllByType(LabelledRow).map(({ props }) => props);
    const before = new Set(rows());
    await write(label, text);
    return rows().flatMap((props) => (before.has(props) ? [] : props.label));
  };
  expect(await redrawnBy('合同名称', '排水管')).toEqual(['合同名称']);
  expect(await redrawnBy('含税金额', '113')).toEqual(['含税金额', '不含税金额(元)', '税额(元)', '成本分类']);
});
