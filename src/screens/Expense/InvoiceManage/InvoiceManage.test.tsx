import { closeScreen, navigate } from '~/navigation/navigate';
import { invoices } from '~/preview/service/data/invoices';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const back = () => act(async () => closeScreen(null));
const tick = async (place: number) => fireEventAsync.press((await screen.findAllByRole('checkbox'))[place]);

test('tab and order outlast a search, but not the screen', async () => {
  const sent = watchRequests();
  await openAbove('InvoiceManage');
  await screen.findByText('交易对手(7)');
  await tap('进项发票');
  await screen.findByText('交易对手(6)');
  await tap('排序');
  await tap('按发票额排序');
  await tap('请输入供应商名称进行搜索');
  const input = await screen.findByPlaceholderText('请输入供应商名称进行搜索');
  await screen.findByText('交易对手(7)');
  await act(async () => {
    for (const text of ['海', '海盛']) input.props.onChangeText(text);
  });
  await screen.findByText('交易对手(1)');
  await tap('取消');
  await screen.findByText('交易对手(6)');
  await back();
  await act(async () => navigate('InvoiceManage'));
  await screen.findByText('交易对手(7)');
  expect(sent('page/v3').map((query) => [query?.nature, query?.orderDesc, query?.counterPartyName].join())).toEqual([
    '0,1,',
    '1,1,',
    '1,2,',
    '0,,',
    '0,,海盛',
    '1,2,',
    '0,1,',
  ]);
});

test('a given project holds for statistics, the supplier and new invoices', async () => {
  const sent = watchRequests();
  await openAbove('InvoiceManage', { projectId: 'p2' });
  await tap('统计');
  await screen.findByText('共13张');
  await back();
  await tap('浙江海盛商品混凝土有限公司');
  await tap('批量关联');
  await tap('关联合同');
  await screen.findByText('请选择需要关联合同的发票');
  await tick(1);
  await tap('关联合同');
  await screen.findByText('没有合同可关联');
  await back();
  await tap('新增发票');
  await tap('相册');
  await screen.findByText('确认发票内容（1/2）');
  await screen.findByText('审批流程');
  for (const path of ['total/v1', 'total/v4', 'invoice/page/v1', 'budget/list/v1', 'page/v3']) {
    expect(new Set(sent(path).map((query) => query?.projectId))).toEqual(new Set(['p2']));
  }
  expect(sent('getApprovalUser')).toMatchObject([{ inputData: { invoiceCommit: { projectId: 'p2' } } }]);
});

test("a supplier's invoices are linked together, and its totals and the list follow", async () => {
  const sent = watchRequests();
  await openAbove('InvoiceManage');
  await tap('5张(未关联1)');
  await screen.findByText('所有发票(5)');
  await screen.findByText('¥ 192,100.00');
  await tap('批量关联');
  await tick(1);
  await tick(2);
  await tap('关联合同');
  await tap('螺纹钢采购补充协议');
  await tap('确定');
  await screen.findByText('¥ 134,470.00');
  expect(sent('update/contract')[0]?.budgetInvoiceList).toMatchObject([
    { bindContract: 1, oldBindContract: 0, contractId: 'ct12' },
    { bindContract: 1, oldBindContract: 1, contractId: 'ct12' },
  ]);
  await back();
  await waitFor(() => expect(screen.queryByText('5张(未关联1)')).toBeNull());
});

test('waiting invoices are marked or linked until their counterparty leaves the list', async () => {
  const name = '浙江海盛商品混凝土有限公司';
  const [first, second] = invoices.filter({ projectId: 'p1', counterParty: 's2', bindContract: 0 });
  await openAbove('InvoicePendingCompanyList');
  await tap(name);
  await tap('全选');
  await tap('全选');
  await tap('无关联合同');
  await screen.findByText('请选择无关联合同的发票');
  await tick(1);
  await tap('无关联合同');
  await waitFor(() => expect(screen.queryByText('发票(2）')).toBeNull());
  expect(first).toMatchObject({ bindContract: 1, contractId: undefined });

  await tick(1);
  await tap('关联合同');
  await tap('关联此合同');
  await screen.findByText('暂无数据');
  expect(second).toMatchObject({ bindContract: 1, contractId: 'ct2' });
  await back();
  await screen.findByText('杭州宏力机械租赁有限公司');
  expect(screen.queryByText(name)).toBeNull();
});

test('a refused link keeps the choice of contracts open', async () => {
  const onRefresh = jest.fn();
  watchRequests({ 'update/contract': new Error('合同已结算') });
  await openAbove('SelectContractList', { counterParty: 's1', selectInvoices: [{ id: 'iv7' }], onRefresh });
  await tap('关联此合同');
  await screen.findByText('合同已结算');
  expect(onRefresh).not.toHaveBeenCalled();
  expect(routeNames()).toContain('SelectContractList');
});

test('a counterparty is found by name, and its handled invoice is opened to be deleted', async () => {
  await openAbove('InvoiceEnteredCompanyList');
  await tap('请输入公司名称');
  const input = await screen.findByPlaceholderText('请输入公司名称');
  await fireEventAsync.changeText(input, '置业');
  await fireEventAsync(input, 'submitEditing');
  await tap('杭州滨江置业发展有限公司');
  await tap('购方名称');
  await tap('删除发票');
  await tap('确认');
  await screen.findByText('暂无数据');
});
