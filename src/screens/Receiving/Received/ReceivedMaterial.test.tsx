import { navigate } from '~/navigation/navigate';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { addDate } from '~/utils/calendar';

const pipes = { id: 'sm4', materialName: '脚手架钢管', unit: '米', receiptCount: 300 };
const filter = () => fireEventAsync.press(screen.getByLabelText('筛选'));

test('a receipt tells what was over-received, what it cost besides, and who audited it', async () => {
  await openAbove('ReceivingOrderDetail', { id: 'receipt5' });
  await screen.findByText('已审核');
  expect(screen.getByText('1.材料额外费用')).toBeTruthy();
  await fireEventAsync.press(screen.getByLabelText('说明'));
  expect(screen.getByText('280米')).toBeTruthy();
  await fireEventAsync.press(screen.getByLabelText('关闭提示'));
  await tap('查看详情');
  await screen.findByText('数量与送货单一致');
});

test('whether a receipt can be changed is its own answer, not that of the one before', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('ReceivingOrderDetail', { id: 'receipt5' });
  await screen.findByText('编辑');
  answers['receipt/relation'] = new Error('网络不给力');
  await act(async () => navigate('ReceivingOrderDetail', { id: 'receipt8' }));
  await screen.findByText('待审核');
  expect(screen.queryByText('编辑')).toBeNull();
  answers['receipt/relation'] = 'true';
  await tap('加载失败，点击重试');
  await screen.findByText('编辑');
});

test('each button of a receipt needs its right', async () => {
  watchRequests({ 'resource/tree': [{ scheme: 'material-receiving-delete' }] });
  await openAbove('ReceivingOrderDetail', { id: 'receipt5' });
  await screen.findByText('删除');
  expect(screen.queryByText('编辑')).toBeNull();
});

test('receipts stand under their months and are filtered by the name of a supplier', async () => {
  const lines = ['2024-03-30', '2024-03-02', '2024-02-28'].map((signTime, i) => ({ id: `r${i}`, signTime }));
  const sent = watchRequests({ 'statistical/detail': lines });
  await openAbove('AllMaterialDetail', { record: pipes });
  const months = await screen.findAllByText(/年\d+月$/);
  expect(months.map(({ props }) => props.children)).toEqual(['2024年03月', '2024年02月']);

  await filter();
  await tap('杭州恒固钢材有限公司');
  await tap('陈国强');
  await tap('确定');
  await filter();
  await tap('重置');
  const all = { id: 'sm4', projectId: 'p1' };
  const narrowed = { supplierName: '杭州恒固钢材有限公司', signerId: 'u1', signTimeStart: addDate(new Date(), -30) };
  await waitFor(() => expect(sent('statistical/detail')).toEqual([all, { ...all, ...narrowed }, all]));
});

test('the receipts of a material, and their total, follow an edit and a delete', async () => {
  const sent = watchRequests();
  await openAbove('AllMaterialDetail', { record: pipes });
  await tap(/顺达建筑材料/);
  await tap('编辑');
  await fireEventAsync.changeText(await screen.findByLabelText('脚手架钢管收料数量'), '275');
  await tap('保存');
  await screen.findByText('275米');
  expect(screen.getByText('275')).toBeTruthy();

  await tap(/顺达建筑材料/);
  await tap('删除');
  await tap('我再想想');
  expect(sent('delete/order')).toEqual([]);
  await tap('删除');
  await tap('确认删除');
  await tap('知道了');
  await screen.findByText('暂无明细');
  expect(sent('delete/order?id=receipt5&status=2')).toHaveLength(1);
  expect(routeNames()).toEqual(['UpdatePage', 'AllMaterialDetail']);
});

test("audits are offered by the receipt's project, not by the current one", async () => {
  const sent = watchRequests();
  await openAbove('ReceivingOrderDetail', { id: 'receipt7' });
  await screen.findByText('编辑');
  await waitFor(() => expect(sent('isExist?projectId=p2')).toHaveLength(1));
  expect(screen.queryByText('审核记录')).toBeNull();
});
