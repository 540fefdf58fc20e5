import { push } from '~/navigation/navigate';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test('a filtered sheet leads to its contracts and their costs', async () => {
  const posted = watchRequests();
  await openAbove('SettlementManage');
  await screen.findByText('供应商名称(17)');
  await fireEventAsync.press(screen.getByLabelText('筛选'));
  await tap('机械');
  await tap('确定');
  await screen.findByText('供应商名称(4)');
  expect(posted('settlement/page/v1').at(-1)).toMatchObject({ projectId: 'p1', type: 3 });
  await tap('96,000.00');
  await screen.findByText('结算单附件');
  await tap('有');
  await screen.findByText('合同1');
  expect(screen.getByText('多分类')).toBeTruthy();
  expect(screen.getByText('74,800.00')).toBeTruthy();
});

test('a search sends its keyword and leaves the list below as it was', async () => {
  await openAbove('SettlementManage');
  await tap('请输入供应商名称');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入供应商名称'), '线缆');
  await screen.findByText('供应商名称(1)');
  await tap('取消');
  await screen.findByText('供应商名称(17)');
});

test('a sheet without contract lines leads nowhere, and one that fails to load shows no other', async () => {
  watchRequests({ 'settlement/get': { id: 'a', hasContract: 1, multiContract: [], supplierName: '甲' } });
  await openAbove('SettlementDetail', { id: 'a' });
  await tap('有');
  expect(routeNames()?.at(-1)).toBe('SettlementDetail');
  expect(screen.queryByText('结算单附件')).toBeNull();

  jest.restoreAllMocks();
  await act(async () => push('SettlementDetail', { id: 'gone' }));
  await screen.findAllByText('结算单不存在或已被删除');
  await waitFor(() => expect(screen.queryByText('甲')).toBeNull());
});

test.each([
  ['SettlementManage', true],
  ['SettlementSearch', false],
] as const)('%s shows the code of an unknown type: %s', async (name, isShown) => {
  watchRequests({ 'settlement/page': { records: [{ id: 'a', supplierName: '甲', type: 9 }], total: 1, pages: 1 } });
  await openAbove(name);
  await screen.findByText('甲');
  expect(Boolean(screen.queryByText('9'))).toBe(isShown);
});
