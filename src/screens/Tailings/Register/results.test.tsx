import { push } from '~/navigation/navigate';
import { openAbove, routeNames } from '~/test/flows';
import { act, getRootStore, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const below = ['TailingSellList', 'TailingSellRegister'] as const;
const [list, register] = below;

test.each([
  [1, '出库成功', '完成', [list, register]],
  [1, '出库成功', '查看详情', [list, register, 'TailingRecordDetail']],
  [2, '材料新增成功', '完成', [list]],
  [2, '材料新增成功', '继续添加', [list, register, 'TailingSellCreate']],
  [3, '入库成功', '完成', [list, register, 'TailingSellAddResult', 'TailingRecord']],
  [3, '入库成功', '查看详情', [list, register, 'TailingRecordDetail']],
  [4, '撤销成功', '重新出库', [list, register, 'TailingSellRegisterCreate']],
  [4, '撤销成功', '返回', [list, register, 'TailingSellAddResult', 'TailingRecord']],
  [5, '出库成功', '完成', [list, register, register]],
  [undefined, '出库成功', '查看详情', [list, register, 'TailingRecordDetail']],
])('type %s says %s, and %s leads to %j', async (type, title, button, routes) => {
  await openAbove(list);
  await act(async () => push(register, { backType: 1 }));
  await act(async () => push('TailingSellAddResult', { type, id: type === 4 ? 'to6' : 'to3' }));
  await screen.findByText(title);
  await tap(button);
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', ...routes]));
});

test('a revoked order is taken up again only once its lines are there', async () => {
  const answers: Record<string, unknown> = { 'order/getByProjectId': {} };
  watchRequests(answers);
  await openAbove('TailingSellAddResult', { type: 4, id: 'to6' });
  const { cart } = getRootStore().tailingStore;
  await act(async () => {
    cart.clearSelected();
    cart.setSelectedList({ id: 'tl9' });
  });
  await tap('重新出库');
  await screen.findByText('没有取到调拨单的材料，请稍后再试');
  expect(cart.ids).toEqual(['tl9']);

  const line = { id: 'l1', tailingsId: 'tl1', tailingsName: '方木', number: 1.1 };
  answers['order/getByProjectId'] = {
    buyerProjectId: 'p4',
    projectName: '云栖数据中心',
    tailingsInoutInfoVOS: [line, { ...line, id: 'l2', number: 2.2 }, { ...line, id: 'l3', tailingsId: 'tl2' }],
  };
  await tap('重新出库');
  await screen.findByText('已选2种');
  expect(cart.selectedList).toMatchObject([
    { id: 'tl1', changeNumber: '3.3' },
    { id: 'tl2', changeNumber: '1.1' },
  ]);
  expect(cart.buyerProjectInfo).toMatchObject({ projectId: 'p4', projectName: '云栖数据中心' });
  await act(async () => cart.clearSelected());
});
