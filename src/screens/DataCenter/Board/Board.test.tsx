import { closeScreen } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { largeCompany } from '~/preview/service/data/people';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { costRules, createCostSummary, createIncomeSummaryColumn, incomeRules } from './boardColumns';

test('full screen hides the rows without data, and asks the same again after a failure', async () => {
  const sent = watchRequests();
  await openAbove('CompanyBoard');
  await screen.findByText('保证金退回');
  await fireEventAsync.press(screen.getByText('全屏'));
  await fireEventAsync.press(await screen.findByLabelText('隐藏无数据的行'));
  await waitFor(() => expect(screen.queryByText('保证金退回')).toBeNull());
  expect(sent('account/summary')).toEqual([{ isHidden: false }, { isHidden: true }]);

  watchRequests({ 'account/summary': new Error('没有成功') });
  await fireEventAsync.press(screen.getByLabelText('隐藏无数据的行'));
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('收入合计')).toBeNull();
  jest.restoreAllMocks();
  await tap('加载失败，点击重试');
  await screen.findByText('保证金退回');
  await fireEventAsync.press(screen.getByLabelText('关闭'));
  await screen.findByText('公司看板');
  expect(screen.queryByLabelText('隐藏无数据的行')).toBeNull();
});

test("a project's name reaches its board whole", async () => {
  watchRequests({ constructionProject: { projects: [{ projectId: 'p1', projectName: 'A&B=100%#2' }] } });
  const opened = jest.spyOn(phone, 'open').mockReturnValue(true);
  await openAbove('CompanyBoard');
  await tap('A&B=100%#2');
  expect(opened.mock.calls[0][0]).toContain('companyBoard/projectDetails?projectId=p1&title=A%26B%3D100%25%232');
});

test("a project's dynamics of chosen days open that project's lists", async () => {
  const sent = watchRequests();
  await openAbove('ProjectDetails', { projectId: 'p1', title: '滨江花园三期' });
  await tap('收料单');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('RecevieMaterialRecord'));
  await waitFor(() => expect(sent('receipt')[0]).toMatchObject({ projectId: 'p1' }));
});

test('pending works are narrowed by their type', async () => {
  const sent: string[] = [];
  watchRequests();
  const served = globalThis.fetch;
  globalThis.fetch = async (address, init) => {
    if (String(address).includes('waitWork')) sent.push(String(address).split('?')[1]);
    return served(address, init);
  };
  await openAbove('WaitDealWork');
  await screen.findByText(/^工作\(\d+\)$/);
  await fireEventAsync.press(screen.getByLabelText('筛选'));
  await tap('确定');
  await fireEventAsync.press(screen.getByLabelText('筛选'));
  await tap('采购单');
  await tap('确定');
  await waitFor(() => expect(sent).toHaveLength(2));
  expect(sent[0]).toBe('projectId=p1');
  expect(sent[1]).toMatch(/^projectId=p1&type=\w+$/);
  globalThis.fetch = served;
});

test.each([
  ['已收款', incomeRules, { receiveAmount: 5, contractAmount: 9, outputAmount: 4 }, true],
  ['已收款', incomeRules, { receiveAmount: 5, contractAmount: 9 }, false],
  ['产值', incomeRules, { outputAmount: '1,200.00', contractAmount: '900.00' }, true],
  ['产值未收款', incomeRules, { outputUnReceivedAmount: '-0.5' }, true],
  ['产值收款比例', incomeRules, { outputCompleteRatio: 0.1 }, true],
  ['应付金额', costRules, { settlementAmount: 3, reconciliationAmount: 3, contractAmount: 3 }, false],
  ['付款对账比例', costRules, { settlementContractRatio: 0 }, false],
])('%s is red by its rule', (title, rules, row, isRed) => {
  expect((rules as typeof incomeRules)[title](row as object)).toBe(isRed);
});

test('a row without a level is ordinary among the income and a summary among the costs', () => {
  const row = { contractAmount: 1, outputAmount: 2, reconciliationAmount: 2 };
  // biome-ignore lint/suspicious/noExplicitAny: the cells are plain texts
  const styleOf = (column: any) => column.render(2, row, 0).props.style;
  expect(styleOf(createIncomeSummaryColumn('产值', 'outputAmount'))).toBe(false);
  expect(styleOf(createCostSummary('对账金额', 'reconciliationAmount'))).toContainEqual({ color: '#E80000' });
});

test("after a switch of the company nothing of the former's money stays, and a profit of 0 is one", async () => {
  watchRequests({ 'account/summary': { projectProfit: 0, outputBalance: null } });
  await openAbove('CompanyBoard');
  await tap('全屏');
  await screen.findByText('项目利润(万元)：0');
  expect(screen.getByText('产值结余(万元)：--')).toBeTruthy();
  await fireEventAsync.press(screen.getByLabelText('关闭'));
  jest.restoreAllMocks();

  await fireEventAsync.press(await screen.findByLabelText('更多在建项目总数：'));
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('BuildProject'));
  watchRequests({ 'account/summary': new Error('没有成功') });
  await act(async () => getRootStore().mainStore.switchCompany(largeCompany));
  await act(async () => closeScreen(null));
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('项目利润(万元)')).toBeNull();
});
