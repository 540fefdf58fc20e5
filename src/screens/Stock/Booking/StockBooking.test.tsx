import { runInAction } from 'mobx';
import { currentNavigator, navigate, push } from '~/navigation/navigate';
import { projects } from '~/preview/service/data/projects';
import { approvals, decideApproval } from '~/preview/service/workflow';
import { getOutMaterialList, type StockItem } from '~/services/Stock/stock';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { post } from '~/utils/ApiClient';
import { sumOf } from '~/utils/amounts';

const type = async (label: string | RegExp, text: string) =>
  fireEventAsync.changeText((await screen.findAllByLabelText(label))[0], text);
const tick = async (row: number) => {
  await waitFor(() => expect(screen.getAllByRole('checkbox').length).toBeGreaterThan(row));
  await fireEventAsync.press(screen.getAllByRole('checkbox')[row]);
};
const submit = async () => {
  await tap('提交');
  await screen.findByText('是否确认提交?');
  await tap(/^确[定认]$/);
};
const goBack = () => act(async () => currentNavigator()?.goBack());
const stockOf = async (id: string) => {
  const { records } = (await getOutMaterialList({ projectId: 'p1' })) as { records: StockItem[] };
  return records.find((row) => row.id === id)?.count;
};

test('a requisition keeps what was typed while materials are chosen again, and lowers the stock once', async () => {
  await openAbove('StockOutChooser');
  await tap('领用出库');
  await tick(1);
  await tap('选好了');
  await type('领用人', '王师傅');
  await type('脚手架钢管出库数量', '30');
  await tap('选择');
  await tick(2);
  await tap('选好了');
  await type('安全帽出库数量', '0');
  await tap('提交');
  await screen.findByText('请填写完整出库数量');
  await type('安全帽出库数量', '2');
  const posted = watchRequests();
  await submit();
  await screen.findByText('出库成功');
  const [body, ...others] = posted('stockOut/recipient/add/v1');
  expect(others).toEqual([]);
  expect(body).toMatchObject({ recipient: '王师傅', amount: 588, itemList: [{ outCount: '30' }, { outCount: '2' }] });
  expect(Object.keys(body).filter((key) => ['id', 'approver', 'photos'].includes(key))).toEqual([]);
  expect(await stockOf('w1-sm4')).toBe(150);
  await tap('知道了');
  expect(routeNames()?.at(-1)).toBe('StockOutChooser');
});

test('an edit keeps its id, warehouse and remark while two new materials join it', async () => {
  await openAbove('InWarehouseDetail', { id: 'in2' });
  await tap('编辑');
  await tap('选择');
  await tap('新增材料');
  await screen.findByText('确认添加新材料');
  for (const [index, name] of ['止水钢板', '对拉螺杆'].entries()) {
    await fireEventAsync.changeText(screen.getAllByLabelText('材料名称')[index], name);
    await fireEventAsync.changeText(screen.getAllByLabelText('计量单位')[index], '件');
  }
  await tap('确认添加新材料');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('DirectInWarehouseSelectMaterial'));
  await tap('选好了');
  await type('止水钢板入库数量', '5');
  await type('对拉螺杆入库数量', '6');
  const posted = watchRequests();
  await submit();
  await screen.findByText('入库成功');
  const [body] = posted('stockIn/direct/add/v1');
  expect(body).toMatchObject({ id: 'in2', stockName: '一号仓库', remarks: '开工前盘存转入' });
  expect(body.itemInfoList.map((row: StockItem) => Number(row.count))).toEqual([300, 40, 6, 5, 6]);
});

test('after a failed question about approval, submitting asks again and sends approvers', async () => {
  // Nothing is booked: it would be all that there is.
  const answers: Record<string, unknown> = { 'isApproval/v1': new Error('稍后再试'), 'wastage/add': { id: 'out9' } };
  const sent = watchRequests(answers);
  await openAbove('StockOutChooser');
  await tap('损耗出库');
  await tick(1);
  await tap('选好了');
  await screen.findByText('稍后再试');
  answers['isApproval/v1'] = 1;
  await submit();
  // Without the selection, which is empty now.
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'StockOutChooser', 'OutWarehouseManage']));
  const [body] = sent('wastage/add/v1') as { amount: number; itemList: StockItem[] }[];
  expect(sent('wastage/add/v1')).toMatchObject([{ isApproval: 1, approver: [{}, {}] }]);
  // No row was touched, and the total is there all the same.
  expect(body.amount).toBeGreaterThan(0);
  expect(body.amount).toBeCloseTo(Number(body.itemList[0].outCount) * Number(body.itemList[0].price));
});

test('a re-submission takes its rows from the approval', async () => {
  await openAbove('UpdatePage');
  const itemInfoVOList = [{ id: 'w1-sm1', stockId: 'w1', materialName: '螺纹钢', count: 3, price: 0.1 }];
  await act(async () => navigate('ReturnOutWarehouseCreate', { approveData: { itemInfoVOList } }));
  await screen.findByText('螺纹钢');
  const posted = watchRequests();
  await submit();
  await screen.findByText('出库成功');
  const [{ id, remarks, amount, itemList }] = posted('stockOut/return/add/v1');
  expect([id, remarks, amount, itemList[0].outCount]).toEqual([undefined, undefined, 0.3, 3]);
});

test('of 2,000 items, ticking one redraws no other row', async () => {
  await openAbove('WastageOutWarehouseSelectMaterial');
  await screen.findByText('脚手架钢管');
  const drawn = new Set<number>();
  const rows = Array.from({ length: 2000 }, (_, index) => ({
    id: `row${index}`,
    get stockName() {
      drawn.add(index);
      return '一号仓库';
    },
  }));
  const list = getRootStore().outWarehouseStore.materialListStore;
  await act(async () => runInAction(() => Object.assign(list, { listPage: { 1: rows } })));
  expect(drawn.size).toBeGreaterThan(3);
  drawn.clear();
  await tick(3);
  expect([...drawn]).toEqual([2]);
});

test.each([
  ['收料单入库', 'w1-sm1', 10],
  ['调拨入库', 'w1-sm8', 60],
  ['退还入库', 'w1-sm7', 12],
])('%s raises the stock, and deleting its document takes that back', async (title, item, count) => {
  const before = Number((await stockOf(item)) ?? 0);
  await openAbove('StockInChooser');
  await tap(title);
  await screen.findByText('确认材料');
  await tick(0);
  await tap('选好了');
  await screen.findByText('材料明细');
  await tap('请选择');
  await tap('一号仓库');
  await tap('确定');
  await submit();
  await tap('查看详情');
  expect(await stockOf(item)).toBe(before + count);
  await tap('删除');
  await tap('确认删除');
  await screen.findByText('删除成功');
  expect((await stockOf(item)) ?? 0).toBe(before);
});

test('where approval is needed, a booking that was revoked starts again and counts once it is approved', async () => {
  const inP2 = async () => {
    const { records } = (await getOutMaterialList({ projectId: 'p2' })) as { records: StockItem[] };
    return sumOf(records, 'count');
  };
  const before = await inP2();
  await openAbove('OutWarehouseManage');
  await act(async () => getRootStore().setProjectId('p2'));
  await act(async () => push('WastageOutWarehouseSelectMaterial', {}));
  await tick(1);
  await tap('选好了');
  await type(/出库数量$/, '2');
  await submit();
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'OutWarehouseManage']));
  expect(await inP2()).toBe(before);

  const { processId } = approvals.rows[0];
  decideApproval(processId, 3);
  await act(async () => navigate('ApprovalDetail', { processId }));
  await tap('重新发起');
  await screen.findByDisplayValue('2');
  await submit();
  await waitFor(() => expect(approvals.rows[0].processId).not.toBe(processId));
  decideApproval(approvals.rows[0].processId, 1);
  expect(await inP2()).toBe(before - 2);
});

test('an edit that was given up leaves neither its rows nor its id to the next document', async () => {
  await openAbove('WastageOutWarehouseSelectMaterial');
  await tick(1);
  await tap('选好了');
  await type(/出库数量$/, '1');
  await submit();
  await tap('查看详情');
  await tap('编辑');
  await screen.findByDisplayValue('1');
  await goBack();
  await goBack();
  await tick(2);
  await tap('选好了');
  await type(/出库数量$/, '2');
  const posted = watchRequests();
  await submit();
  await screen.findByText('出库成功');
  const [{ id, itemList }] = posted('wastage/add/v1');
  expect([id, itemList.length]).toEqual([undefined, 1]);
});

test('a saved document that is edited above a new one changes nothing of it', async () => {
  await openAbove('ReceivingOutWarehouseSelectMaterial');
  await tap('脚手架钢管');
  await tap('选好了');
  await type('领用人', '王师傅');
  await type('脚手架钢管出库数量', '30');
  await act(async () => navigate('OutWarehouseDetail', { id: 'out1' }));
  await tap('编辑');
  await type('安全帽出库数量', '13');
  await submit();
  await tap('查看详情');
  await goBack();
  const posted = watchRequests();
  await submit();
  await screen.findByText('出库成功');
  expect(posted('stockOut/recipient/add/v1')).toMatchObject([{ recipient: '王师傅', itemList: [{ outCount: '30' }] }]);
  expect(posted('stockOut/recipient/add/v1')[0]).not.toHaveProperty('id');
});

test('leaving asks once materials are chosen, and only where the document ends', async () => {
  await openAbove('ReceivingOutWarehouseSelectMaterial');
  await tick(1);
  await tap('选好了');
  await type('领用人', '王师傅');
  await goBack();
  expect(routeNames()?.at(-1)).toBe('ReceivingOutWarehouseSelectMaterial');
  await goBack();
  await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
  await tap('取消');
  await tap('选好了');
  expect(await screen.findByDisplayValue('王师傅')).toBeTruthy();
});

test('the warehouse of a saved document reads by its name while the list is missing, and stays with it', async () => {
  const sent = watchRequests({ 'stock/list/v1': new Error('稍后再试') });
  await openAbove('DirectInWarehouseCreate', { id: 'in2' });
  await screen.findByText('一号仓库');
  await submit();
  await screen.findByText('入库成功');
  expect(sent('stockIn/direct/add/v1')).toMatchObject([{ stockId: 'w1', stockName: '一号仓库' }]);
});

test('an edit stays open while materials are chosen, also above an earlier selection, and ends on its detail', async () => {
  await openAbove('ReceivingOutWarehouseSelectMaterial');
  await act(async () => navigate('OutWarehouseDetail', { id: 'out1' }));
  await tap('编辑');
  await tap('选择');
  expect(routeNames()?.slice(-2)).toEqual(['ReceivingOutWarehouseCreate', 'ReceivingOutWarehouseSelectMaterial']);
  await tap('选好了');
  await type('安全帽出库数量', '13');
  await submit();
  await tap('查看详情');
  await screen.findByText('13');
  expect(routeNames()?.slice(1)).toEqual(['ReceivingOutWarehouseSelectMaterial', 'OutWarehouseDetail']);
});

test('a transfer needs another project, and a refused one can be sent again as it was typed', async () => {
  const answers: Record<string, unknown> = { 'stockOut/allot/add': new Error('库存不足') };
  const sent = watchRequests(answers);
  await openAbove('TransferOutWarehouseSelectMaterial');
  await tick(1);
  await tap('选好了');
  await type(/出库数量$/, '3');
  await type(/单价$/, '0.1');
  await tap('请选择项目');
  await screen.findByText(projects[1].name);
  expect(screen.queryByText(projects[0].name)).toBeNull();
  await tap(projects[1].name);
  await submit();
  await screen.findAllByText('库存不足');
  delete answers['stockOut/allot/add'];
  await submit();
  await screen.findByText('出库成功');
  const [refused, body] = sent('stockOut/allot/add');
  expect(body).toEqual(refused);
  expect(body).toMatchObject({
    projectId: 'p1',
    receiveProject: 'p2',
    receiveProjectName: projects[1].name,
    amount: 0.3,
    itemList: [{ outCount: '3', remark: '' }],
  });
});

test('what a colleague has taken meanwhile is refused, and the selection below shows what is left', async () => {
  await openAbove('WastageOutWarehouseSelectMaterial');
  await tap('安全帽');
  await tap('选好了');
  await screen.findByLabelText('安全帽出库数量');
  const left = Number(await stockOf('w1-sm7')) - 1;
  const itemList = [{ stockId: 'w1', supplierMaterial: 'sm7', materialName: '安全帽', outCount: 1 }];
  await post('/category/app/stockOut/wastage/add/v1', { projectId: 'p1', itemList });
  await submit();
  await screen.findAllByText(`安全帽库存不足，仅剩${left}顶`);
  await goBack();
  await screen.findByText(String(left));
});

test("a returned row's amount is that of what comes back, not of what was given out", async () => {
  const owed = { id: 'r1', materialName: '扣件', count: 100, toReturnCount: 3, price: 0.1, amount: 10 };
  watchRequests({ 'stockOut/item/toReturn/page': { records: [owed], total: 1 } });
  await openAbove('ReturnInWarehouseSelectMaterial');
  await tick(1);
  await tap('选好了');
  expect(await screen.findAllByText(/^0\.30?$/)).toHaveLength(2);
});

test("another project's document is booked in its own", async () => {
  const sent = watchRequests();
  const itemInfoVOList = [{ id: 'w3-sm8', stockId: 'w3', materialName: '模板', count: 3 }];
  await openAbove('OutWastageCreate', { approveData: { projectId: 'p2', itemInfoVOList } });
  await screen.findByText('模板');
  await tap('提交');
  await tap('确定');
  await waitFor(() => expect(sent('wastage/add')).toMatchObject([{ projectId: 'p2' }]));
});

test('what is picked in a search stays in the cart, and the list below shows all warehouses again', async () => {
  const sent = watchRequests();
  await openAbove('ReceivingOutWarehouseSelectMaterial');
  await tap('东门钢筋及周转材料场');
  await tap('请输入材料名称');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入材料名称'), '安全');
  await screen.findByText('材料名称(1)', {}, { timeout: 3000 });
  await waitFor(() => expect(sent('stock/item/page').at(-1)).toMatchObject({ materialName: '安全', budgetType: '20' }));
  await tick(1);
  await tap('取消');
  await screen.findByText('脚手架钢管');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
});

const search = async (text: string) => {
  await tap('请输入材料名称');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入材料名称'), text);
  await screen.findByText('材料名称(1)', {}, { timeout: 3000 });
};

test.each([
  ['领用出库', '安全', ['UpdatePage', 'StockOutChooser']],
  ['收料单入库', '螺纹', ['UpdatePage']],
])(
  'from the form of %s one goes back to the search as it was, and leaves it once all is booked',
  async (title, text, end) => {
    await openAbove(title.endsWith('出库') ? 'StockOutChooser' : 'StockInChooser');
    const isOut = title.endsWith('出库');
    await tap(title);
    await screen.findByText('确认材料');
    await search(text);
    await tick(isOut ? 1 : 0);
    await tap('选好了');
    await screen.findByText('材料明细');
    await goBack();
    expect(screen.getByPlaceholderText('请输入材料名称').props.value).toBe(text);
    expect(screen.getAllByRole('checkbox', { checked: true }).length).toBeGreaterThan(0);
    await tap('选好了');
    if (isOut) await type('领用人', '王师傅');
    else {
      await tap('请选择');
      await tap('一号仓库');
      await tap('确定');
    }
    await submit();
    await tap('知道了');
    expect(routeNames()).toEqual(end);
  },
);

test('a search above the selection of a form leads back to the form', async () => {
  await openAbove('OutWarehouseDetail', { id: 'out1' });
  await tap('编辑');
  await tap('选择');
  await search('安全');
  await tap('选好了');
  await screen.findByText('材料明细');
  expect(routeNames()).toEqual(['UpdatePage', 'OutWarehouseDetail', 'ReceivingOutWarehouseCreate']);
});

test('two lines of one material are ticked one by one; one that was just added shows at its line', async () => {
  const line = (id: string, supplierMaterial: string) => ({ id, supplierMaterial, materialName: '水泥', unit: '吨' });
  const records = [line('a', 'sm5'), line('b', 'sm5')];
  const answers: Record<string, unknown> = { 'online/page': { records, total: 2 } };
  watchRequests(answers);
  await openAbove('DirectInWarehouseSelectMaterial');
  const ticked = () =>
    screen
      .getAllByRole('checkbox')
      .map(({ props }) => props.accessibilityState.checked)
      .slice(1);
  await tick(1);
  expect(ticked()).toEqual([true, false]);
  await tap('新增材料');
  await type('材料名称', '止水钢板');
  await type('计量单位', '件');
  answers['trilateral/list'] = [{ supplierMaterial: 'sm99', materialName: '止水钢板' }];
  answers['online/page'] = { records: [line('c', 'sm99'), ...records], total: 3 };
  await tap('确认添加新材料');
  await waitFor(() => expect(ticked()).toEqual([true, true, false]));
  await tick(1);
  expect(ticked()).toEqual([false, true, false]);
});
