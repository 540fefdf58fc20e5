import { closeScreen, openRoute } from '~/navigation/navigate';
import { contracts } from '~/preview/service/data/contracts';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { formatDate } from '~/utils/date';

async function tapAll(...texts: string[]) {
  for (const text of texts) await tap(text);
}
const gone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());
const goBack = () => act(async () => closeScreen(null));
async function enter(closing: string, amount: string) {
  await tap(closing);
  await fireEventAsync.changeText(await screen.findByLabelText(`${closing}合同金额`), amount);
  await tap('保存');
}

test('from the ledger a contract is sent for audit, then settled past both warnings', async () => {
  const sent = watchRequests();
  await openAbove('ContractLedger');
  await tapAll('卡片风格', '商品混凝土供应合同');
  await enter('送审', '');
  await screen.findByText('请输入金额');
  await tap('取消');
  await enter('送审', '600000.5');
  await waitFor(() => expect(screen.getAllByText('已送审')).toHaveLength(2));
  expect(routeNames()).toEqual(['UpdatePage', 'ContractLedger']);

  await tap('商品混凝土供应合同');
  await screen.findByText('600,000.50元');
  await enter('结算', '590000');
  await screen.findByText(/^该合同收货量未达到合同量/);
  await tap('继续');
  await screen.findByText(/^该合同存在末付款/);
  expect(sent('operation')).toHaveLength(1);
  await tap('继续');
  await waitFor(() => expect(screen.getAllByText('已结算')).toHaveLength(2));
  expect(sent('operation')).toEqual([
    { id: 'ct2', status: 3, submitAmount: '600000.5' },
    { id: 'ct2', status: 4, submitAmount: '590000' },
  ]);
});

test('open delivery notes stop the settling of materials; other contracts are not checked', async () => {
  contracts.change('ct3', { status: 3 });
  const sent = watchRequests();
  await openAbove('ContractDetail', { id: 'ct3' });
  await enter('结算', '1');
  await screen.findByText('该合同存在未对账送货单，无法进行结算');
  await act(async () => openRoute('ContractDetail', { id: 'ct6' }));
  await screen.findByText('地下室防水工程分包合同');
  await enter('结算', '2');
  await screen.findByText('结算成功');
  expect(sent('operation')).toMatchObject([{ id: 'ct6' }]);
  expect(sent('settleRemind')).toHaveLength(1);
});

test('a contract that was left while it was being checked is not settled', async () => {
  const sent = watchRequests({ settleRemind: true });
  const release = holdAnswers('settleRemind');
  contracts.change('ct3', { status: 3 });
  await openAbove('ContractDetail', { id: 'ct3' });
  await enter('结算', '1');
  await waitFor(() => expect(routeNames()).toContain('ContractDetail'));
  await goBack();
  release();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.queryByText('继续')).toBeNull();
  expect(sent('operation')).toEqual([]);
});

test('detail, records and history keep their own contract after another was opened from them', async () => {
  await openAbove('ContractDetail', { id: 'ct1' });
  await tapAll('操作记录', '查看原合同');
  await screen.findByText('合同额 360000');
  expect(screen.queryByText('送审')).toBeNull();
  await goBack();
  await screen.findByText('陈国强 修改合同');
  await goBack();
  await tapAll('补充合同', '螺纹钢采购补充协议');
  await screen.findByText('合同额 37950');
  // A supplement is in force, unlike an earlier version.
  await screen.findByText('送审');
  await goBack();
  await screen.findByText('螺纹钢采购补充协议');
  await goBack();
  await screen.findByText('合同额 417450');

  await act(async () => openRoute('ContractDetail', { id: 'missing' }));
  await screen.findByText('立即刷新');
  expect(screen.queryByText('送审')).toBeNull();
});

test('what is done to a supplement shows in its main contract and in the ledger', async () => {
  await openAbove('ContractLedger');
  await tapAll('螺纹钢采购合同', '补充合同', '螺纹钢采购补充协议');
  contracts.change('ct12', { amountTaxIncluded: 137950 });
  await enter('送审', '137950');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('HistoryContract'));
  await goBack();
  await screen.findByText('合同额 517450');
  await goBack();
  await screen.findByText('517,450');
});

test('extra costs that a form has sent are added up with their signs', async () => {
  await openAbove('ContractDetail', { id: 'ct4' });
  await screen.findByText('28000');
});

test('the ledger filters and searches in its own project', async () => {
  const sent = watchRequests();
  await openAbove('ContractLedger', { projectId: 'p2' });
  await screen.findByText('教学楼钢材采购合同');
  await tapAll('合同类型', '劳务合同');
  expect(sent('page/v6')).toMatchObject([{ projectId: 'p2', category: -1, inVoided: [-1], effectiveStatus: 1 }]);
  await tapAll('签署日期', '确认');
  await screen.findByText('无结果');
  const today = String(formatDate(new Date()));
  expect(sent('page/v6')[1]).toMatchObject({ category: 3, inVoided: [], startDate: today, endDate: today });
  await tapAll('合同状态', '重置');
  await screen.findByText('教学楼钢材采购合同');
  expect(sent('page/v6')[2]).toEqual({
    projectId: 'p2',
    category: -1,
    inVoided: [],
    effectiveStatus: 1,
    nature: 1,
    current: 1,
    size: 20,
  });

  await tap('搜索合同');
  const input = await screen.findByPlaceholderText('搜索合同');
  await fireEventAsync.changeText(input, '钢');
  await fireEventAsync(input, 'submitEditing');
  await waitFor(() => expect(sent('page/v6').at(-1)).toMatchObject({ projectId: 'p2', conditions: '钢' }));
});

test('a client’s contract is not signed here; one deleted in the search leaves results and list', async () => {
  const sent = watchRequests();
  await openAbove('ContractSignList');
  await tap('室外景观工程施工合同');
  await screen.findByText('请前往电脑端进行处理');
  await tap('请输入合同名称/合同编号/交易方名称');
  await fireEventAsync.changeText(await screen.findByPlaceholderText(/^请输入合同名称/), '二次');
  await gone('PVC 排水管采购合同');
  await tapAll('删除', '删除', '确定');
  await screen.findByText('无数据');
  expect(sent('budget/remove')).toEqual([{ id: 'ct11' }]);
  await tap('取消');
  await screen.findByText('PVC 排水管采购合同');
  expect(screen.queryByText('二次结构劳务合同')).toBeNull();

  await tapAll('新增', '新增合同签署');
  await screen.findByText('合同签署');
});

test('the project picker leads to the expenditure contracts, where voided ones come only when asked for', async () => {
  const sent = watchRequests();
  await openAbove('ContractProjectSelect', { type: '2' });
  await tap('滨江花园三期');
  await screen.findByText('塔吊租赁合同');
  await tapAll('合同类型', '材料合同', '签署状态');
  expect(screen.queryByText('已作废')).toBeNull();
  await tapAll('是', '已作废', '确定');
  await screen.findByText('五金劳保用品框架合同');
  expect(sent('page/v6')).toMatchObject([
    { projectId: 'p1', type: '2', category: '', inVoided: ['-1'] },
    { category: '4', inVoided: ['-1'] },
    { category: '4', inVoided: ['6'] },
  ]);
});

test.each([
  ['合同.PDF', 'PreviewPdf'],
  ['合同.docx', 'PreviewPdf'],
  ['合同.jpg', 'PreviewImage'],
])('the attachment %s opens in %s', async (name, route) => {
  await openAbove('ContractAttachments', {
    items: [{ name: '正文', realUrl: `https://files.vorrim.example/${name}?sign=1` }],
  });
  await tap('正文');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe(route));
});

test('a sub-contract offers its attachments, or says that it has none', async () => {
  contracts.change('ct14', { contractAccessoryList: null });
  await openAbove('SubContractDetail', { id: 'ct14' });
  await tap('查看附件');
  await screen.findByText('当前合同没有附件');
  await act(async () => openRoute('SubContractDetail', { id: 'ct12' }));
  await screen.findByText('竣工日期起1年');
  await tap('查看附件');
  await fireEventAsync.press((await screen.findAllByText('查看'))[0]);
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('PreviewPdf'));
});
