import { navigate } from '~/navigation/navigate';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { getCostBars, getCostRisks, getCountRisks, getPointTexts } from './shared/figures';

test('the summaries count in 万元, write what is missing as 0, and tell of an excess only when there is one', () => {
  expect(getPointTexts({ budgetPrice: '123456789' }).budget).toContain(
    '此项\u2f6c共有预算材料0种，合计\u2fa6额12,345.68万元',
  );
  expect(getPointTexts({ overBudgetPrice: 0 }).purchase).not.toContain('超预算');
  expect(getPointTexts({ overBudgetPrice: 1234567 }).purchase).toContain('，超预算123.46万元；');
  expect(getCostBars({ budgetPrice: 1234567 })[0].count).toBe(123.4567);
});

test.each([
  [{ procurementCount: '10', budgetCount: '9', stayCorrelate: 0 }, 1, 0],
  [{ procurementCount: 10, stayCorrelate: 2, purchasePriceBudget: 5 }, 1, 0],
  [{ purchasePriceBudget: '100', purchaseCostBudget: '99', purchasePriceNotBudget: 1, notPurchaseCostBudget: 0 }, 0, 2],
])('the risks of %j', (data, ofCounts, ofCosts) => {
  expect([getCountRisks(data).length, getCostRisks(data).length]).toEqual([ofCounts, ofCosts]);
});

test('an abnormality leads to its materials, holds on every tab, and can be reset', async () => {
  const sent = watchRequests();
  await openModule('MaterialBoard');
  await tap(/其中超量/);
  await screen.findByText('商品混凝土');
  expect(screen.queryByText('螺纹钢')).toBeNull();
  await fireEventAsync.press(screen.getByRole('tab', { name: '预算内' }));
  await waitFor(() => expect(sent('procurementPage').at(-1)).toMatchObject({ source: 1, type: 2 }));
  await tap('已筛选');
  await tap('重置');
  await fireEventAsync.press(screen.getByRole('tab', { name: '全部' }));
  expect(await screen.findByText('螺纹钢')).toBeTruthy();
  expect(screen.getByLabelText('筛选')).toBeTruthy();
});

test('a material is linked in the project of its list, as marked, also after a failed confirmation', async () => {
  const answers: Record<string, unknown> = {};
  const sent = watchRequests(answers);
  await openModule('MaterialBudgetOuter', { projectId: 'p2' });
  await fireEventAsync.press((await screen.findAllByText('处理'))[0]);
  await tap('完成关联');
  await screen.findByText('请选择对应材料进行关联');
  await tap('黄砂');
  await tap('完成关联');
  await screen.findByText('请再次确认材料差异');
  await tap(/我已知晓/);

  answers['correlate/operation'] = new Error('没有成功');
  await tap('确认为预算外材料');
  await screen.findByText('没有成功');
  delete answers['correlate/operation'];
  await tap('完成关联');
  await waitFor(() => expect(screen.queryByText('完成关联')).toBeNull());
  const [confirmed, linked] = sent('correlate/operation');
  expect(confirmed).not.toHaveProperty('newSupplierMaterial');
  expect(linked).toMatchObject({ supplierMaterial: 'sm7', newSupplierMaterial: 'sm6', newUnit: '吨', projectId: 'p2' });

  await tap('已处理材料');
  await tap('黄砂');
  expect(await screen.findByText('关联到')).toBeTruthy();
});

test.each([
  ['完成关联', { newSupplierMaterial: 'sm6', newName: '黄砂' }],
  ['确认为预算外材料', {}],
])('%s counts for a row that still names its earlier link', async (button, link) => {
  const sent = watchRequests();
  const facts = { supplierMaterial: 'sm7', name: '安全帽', specificationType: '中砂', unit: '吨' };
  const materialInfo = { ...facts, newSupplierMaterial: 'sm1', newName: null };
  await openModule('ConnectBudgetMaterial', { materialInfo });
  await tap('黄砂');
  await tap(button);
  await waitFor(() => expect(sent('correlate/operation')).toHaveLength(1));
  const { newSupplierMaterial, newName } = sent('correlate/operation')[0];
  expect({ newSupplierMaterial, newName }).toEqual(link);
});

test('a search without a match leaves the decision that a material is beyond the budget, and the counts follow it', async () => {
  await openModule('MaterialBoard');
  await tap('点此去关联');
  const summary = await screen.findByText(/还剩\d+种需要确定/);
  const before = Number(/还剩(\d+)种/.exec(String(summary.props.children))?.[1]);
  await fireEventAsync.press((await screen.findAllByText('处理'))[0]);
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入材料名称'), '没有的');
  await screen.findByText('暂无数据');
  await tap('确认为预算外材料');
  await screen.findByText(new RegExp(`还剩${before - 1}种需要确定`));
});

test('what is marked stays named while a search hides it; an empty budget leaves the decision that nothing matches', async () => {
  const answers: Record<string, unknown> = {};
  const sent = watchRequests(answers);
  const materialInfo = { supplierMaterial: 'sm7', name: '安全帽', specificationType: '中砂', unit: '吨' };
  await openModule('ConnectBudgetMaterial', { materialInfo, projectId: 'p2' });
  await tap('黄砂');
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入材料名称'), '没有的');
  await screen.findByText(/^已选：黄砂/);
  answers['contract/material/summary/online/page/v1'] = { records: [], total: 0 };
  await openModule('ConnectBudgetMaterial', { materialInfo, projectId: 'p2' });
  await tap('确认为预算外材料');
  await waitFor(() =>
    expect(sent('correlate/operation')).toMatchObject([{ supplierMaterial: 'sm7', projectId: 'p2' }]),
  );
});

test("another project's material leads to that project's receipts, suppliers and receivers", async () => {
  const sent = watchRequests({ 'material/order/list': { records: [{ id: 'sm1-1', receiptCount: 5 }], total: 1 } });
  await openModule('MaterialBoardDetail', { supplierMaterial: 'sm1', projectId: 'p2' });
  await tap('收货');
  await tap('5 ');
  await screen.findByText('暂无明细');
  expect(sent('statistical/detail')).toMatchObject([{ projectId: 'p2' }]);
  const asked = jest.mocked(fetch).mock.calls.map(([url]) => String(url));
  for (const path of ['received/supplier', 'signer/list'])
    expect(asked.find((url) => url.includes(path))).toContain('projectId=p2');
});

test('a material shows its documents, and never the figures of the one before', async () => {
  const answers: Record<string, unknown> = {};
  const sent = watchRequests(answers);
  await openModule('MaterialBoardDetail', { supplierMaterial: 'sm1' });
  await screen.findByText('120吨');
  await tap('收货');
  await screen.findByText('56 吨');
  expect(sent('material/order/list')).toMatchObject([{ materialCode: 'sm1', projectId: 'p1' }]);

  answers.materialDetail = new Error('没有成功');
  await act(async () => navigate('MaterialBoardDetail', { supplierMaterial: 'sm2' }));
  await screen.findByText('立即刷新');
  expect(screen.queryByText('螺纹钢')).toBeNull();
});

test('the figures of one project do not stand for those of the next', async () => {
  await openModule('MaterialBoard');
  await screen.findByText('预算材料数');
  watchRequests({ materialKanBan: new Error('没有成功') });
  await act(async () => getRootStore().setProjectId('p2'));
  await screen.findByText('立即刷新');
  expect(screen.queryByText('预算材料数')).toBeNull();
});
