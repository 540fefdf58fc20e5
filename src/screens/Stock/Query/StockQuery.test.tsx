import { closeScreen, currentNavigator, push } from '~/navigation/navigate';
import { addDirectOrderInWarehouse } from '~/services/Stock/stock';
import { openAbove } from '~/test/flows';
import { act, fireEventAsync, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test('a warehouse narrows the stock, a search leaves that as it is, and an item brings all of it back', async () => {
  await openAbove('StockQuery');
  await screen.findByText('材料名称(4)');
  expect(screen.getAllByText('螺纹钢')).toHaveLength(2);
  await fireEventAsync.press(await screen.findByRole('button', { name: '一号仓库' }));
  await screen.findByText('材料名称(3)');
  await tap('请输入材料名称');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入材料名称'), '螺纹');
  await screen.findByText('材料名称(2)', {}, { timeout: 3000 });
  await tap('取消');
  await screen.findByText('材料名称(3)');
  await tap('安全帽');
  await screen.findByText('基本信息');
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('材料名称(4)');
});

test('the stock is current when one comes back from booking', async () => {
  await openAbove('StockQuery');
  await screen.findByText('材料名称(4)');
  await act(async () => push('UpdatePage'));
  const itemList = [{ supplierMaterial: 'sm9', materialName: '止水钢板', unit: '米', inCount: 5 }];
  await addDirectOrderInWarehouse({ projectId: 'p1', stockId: 'w1', itemList });
  await act(async () => closeScreen(null));
  await screen.findByText('止水钢板');
});

test('movements are filtered by direction, and 重置 applies at once', async () => {
  const sent = watchRequests();
  const openFilter = async () => fireEventAsync.press(await screen.findByLabelText('筛选'));
  const everything = { id: 'w1-sm4', type: '', recipient: '', operator: '', beginDate: '', endDate: '' };
  await openAbove('WarehouseQueryDetail', { id: 'w1-sm4' });
  await screen.findByText('领用出库');
  await openFilter();
  await tap('入库');
  await tap('确定');
  await screen.findByText('直接入库');
  expect(screen.queryByText('领用出库')).toBeNull();
  await openFilter();
  await tap('重置');
  await screen.findByText('领用出库');
  expect(sent('item/detail')).toEqual([{ id: 'w1-sm4' }, { ...everything, type: 1 }, everything]);
});

test('what is owed back tells who holds it', async () => {
  await openAbove('ReturnMaterial');
  await tap('安全帽');
  await screen.findByText('赵大勇');
  await tap('查看更多');
  expect(await screen.findByText('28顶')).toBeTruthy();
});
