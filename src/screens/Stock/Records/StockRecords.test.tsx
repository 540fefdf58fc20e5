import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const firstPage = { projectId: 'p1', current: 1, size: 20 };

test('a filter sends empty texts for 全部, and is gone on the way back from a search', async () => {
  const sent = watchRequests();
  await openAbove('InWarehouseManage');
  await screen.findByText('仓库名称(2)');
  await tap('筛选');
  await tap('直接入库');
  await tap('确定');
  await screen.findByText('仓库名称(1)');
  expect(sent('stockIn/page').at(-1)).toEqual({ ...firstPage, type: 3, stockId: '', operator: '' });

  await tap('请输入材料名称');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入'), '没有的');
  await screen.findByText('暂无数据', {}, { timeout: 3000 });
  expect(sent('stockIn/page').at(-1)).toEqual({ ...firstPage, materialName: '没有的', budgetType: '20' });
  await tap('取消');
  await screen.findByText('仓库名称(2)');
  expect(screen.getByText('筛选')).toBeTruthy();
});

test('filter options that failed can be asked for again, and a team is sent by its name', async () => {
  const answers: Record<string, unknown> = { 'team/list': new Error('稍后再试') };
  const sent = watchRequests(answers);
  await openAbove('OutWarehouseManage');
  await tap('筛选');
  await screen.findByText('加载失败，点击重试');
  delete answers['team/list'];
  await tap('加载失败，点击重试');
  await tap('架子班');
  await tap('确定');
  await waitFor(() =>
    expect(sent('stockOut/page').at(-1)).toEqual({
      ...firstPage,
      recipientTeamId: '架子班',
      stockId: '',
      recipient: '',
    }),
  );
});

test('the records offer the everyday kinds of stock-out alone', async () => {
  await openAbove('OutWarehouseManage');
  await tap('出库');
  await screen.findByText('选择材料调拨到其他项目出库');
  for (const kind of ['损耗出库', '退货出库']) expect(screen.queryByText(kind)).toBeNull();
});

test('a refused delete leaves the document on screen', async () => {
  watchRequests({ 'stockOut/remove': new Error('已有退还记录') });
  await openAbove('OutWarehouseDetail', { id: 'out1' });
  await tap('删除');
  await tap('确认删除');
  await screen.findByText('已有退还记录');
  expect(screen.queryByText('删除成功')).toBeNull();
  expect(screen.getByText('吴思远的领用出库单')).toBeTruthy();
});

test('a document that is bound to an approval only leads to it', async () => {
  watchRequests({ 'stockIn/get': { id: 'in9', type: 3, isApproval: 1, processId: 'stock' } });
  await openAbove('InWarehouseDetail', { id: 'in9' });
  await screen.findByText('查看审批详情');
  for (const text of ['删除', '编辑', '失败原因']) expect(screen.queryByText(text)).toBeNull();
});

test('a row that was received leads to its receipt', async () => {
  await openAbove('InWarehouseDetail', { id: 'in1' });
  await tap(/收料单$/);
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('MaterialReceiveDetail'));
});
