import { phone } from '~/preview/host';
import { callOrders } from '~/preview/service/data/callOrders';
import { me, people } from '~/preview/service/data/people';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { pressBack, tap } from '~/test/tap';
import { faultOfOrder } from './orderForm';

const expectRoutes = (...names: string[]) => waitFor(() => expect(routeNames()?.slice(1)).toEqual(names));

const named = { callOrderName: '砂', supplierInfo: { supplierId: 's1' } };
const reachable = { ...named, contactInfo: { supplierContact: '沈', supplierPhone: '139' } };

test.each([
  [{}, '请先完善单据名称'],
  [{ ...named, supplierInfo: {} }, '请先完善供应商信息'],
  [named, '请输入联系人'],
  [{ ...named, contactInfo: { supplierContact: '沈' } }, '请输入电话'],
  [{ ...reachable, itemsList: [{ tempId: 1 }] }, '请选择材料'],
  [{ ...reachable, itemsList: [{ materialName: '黄砂' }] }, '请先完善材料信息'],
  [{ ...reachable, itemsList: [{ materialName: '黄砂', calledCount: 1 }, { tempId: 1 }] }, undefined],
])('%j is refused with %s', (values, fault) => {
  expect(faultOfOrder(values)?.[1]).toBe(fault);
});

async function pickMaterial(name: string) {
  await fireEventAsync.press(await screen.findByLabelText('选择材料'));
  await tap(/^合同内/);
  await tap(name);
  await tap('确定');
  await expectRoutes(...(routeNames() ?? []).slice(1).filter((one) => one !== 'SelectMaterial'));
}

test('a new order takes contact and name from what is picked, and gives way to its detail', async () => {
  await openAbove('ProcurementCalledCreate', {});
  const sent = watchRequests();
  await tap('点击输入或选择');
  await tap('杭州恒固钢材有限公司');
  await pickMaterial('螺纹钢');
  await write('螺纹钢叫料数量', '20');
  await screen.findByText(/超合同/);
  await tap('确认');
  await screen.findByText('是否确认提交?');
  await tap('确定');
  await expectRoutes('ProcurementCalledDetail');
  await screen.findByText('螺纹钢叫料单');

  const [order] = sent('calledV2/create');
  expect(order).toMatchObject({
    projectId: 'p1',
    callOrderName: '螺纹钢',
    supplierId: 's1',
    supplierContact: '沈立新',
    callUserId: me.userId,
    purchaseUnitContact: me.userName,
    itemsList: [{ supplierMaterial: 'sm1' }],
  });
  for (const key of ['orderId', 'supplierInfo', 'contactInfo', 'purchaseInfo']) expect(order).not.toHaveProperty(key);
});

test('an edit keeps caller, day and contact, sends what is on the screen, and the detail still tells the list', async () => {
  await openAbove('ProcurementCalledList');
  const { callUserId, calledDate } = callOrders.find('called2');
  expect(callUserId).not.toBe(me.userId);
  const sent = watchRequests();
  await tap('商品混凝土');
  await tap('修改');
  await write('单据名称', '底板混凝土');
  await write('备注', '');
  await tap('确认');
  await screen.findByText('是否确认修改?');
  await tap('确定');
  await expectRoutes('ProcurementCalledList', 'ProcurementCalledDetail');
  await screen.findByText('底板混凝土叫料单');
  expect(sent('calledV2/update')).toMatchObject([
    { orderId: 'called2', callUserId, calledDate, supplierContact: '许芳', callOrderName: '底板混凝土', remark: '' },
  ]);

  await tap('删除');
  await tap('确定');
  await expectRoutes('ProcurementCalledList');
  await waitFor(() => expect(screen.queryByText('底板混凝土')).toBeNull());
});

test('another supplier brings its contact and empties the lines, after a question', async () => {
  await openAbove('ProcurementCalledCreate', { orderId: 'called3' });
  await tap(/顺达建筑材料/);
  await tap('不清空');
  expect(screen.getByText('黄砂')).toBeTruthy();
  await tap(/顺达建筑材料/);
  await tap('清空');
  await tap('杭州恒固钢材有限公司');
  await waitFor(() => expect(screen.getByLabelText('联系人').props.value).toBe('沈立新'));
  expect(screen.queryByText('黄砂')).toBeNull();

  const sent = watchRequests();
  await pickMaterial('螺纹钢');
  await write('螺纹钢叫料数量', '1');
  await tap('确认');
  await tap('确定');
  await expectRoutes('ProcurementCalledDetail');
  expect(sent('calledV2/update')).toMatchObject([
    { supplierId: 's1', supplierPhone: '13905710001', itemsList: [{ materialName: '螺纹钢' }] },
  ]);
});

test('the caller and the address are changed in the delivery sheet', async () => {
  await openAbove('ProcurementCalledCreate', { orderId: 'called1' });
  const sent = watchRequests();
  await tap('送货至');
  await write('送货地址', '北门');
  await tap('叫料人');
  await tap(people[2].userName);
  await tap('保存');
  await screen.findByText('北门');
  await tap('确认');
  await tap('确定');
  await expectRoutes('ProcurementCalledDetail');
  expect(sent('calledV2/update')).toMatchObject([
    { deliveryAllAddress: '北门', callUserId: people[2].userId, callUserName: people[2].userName },
  ]);
});

test.each([
  [{ orderId: 'called3' }, false, undefined],
  [{ orderId: 'called3' }, true, '确定放弃本次修改？'],
  [{}, true, '离开页面后当前所填数据将丢失，确定返回吗?'],
])('leaving %j (typed: %s) asks: %s', async (params, isTyped, question) => {
  await openAbove('ProcurementCalledCreate', params);
  await screen.findByText(/工地东门/);
  if (isTyped) await write('备注', '改');
  await pressBack();
  if (question) await screen.findByText(question);
  else await expectRoutes();
});

test('an order that failed to load is not offered as an empty form', async () => {
  watchRequests({ getCalledOrder: new Error('服务繁忙') });
  await openAbove('ProcurementCalledCreate', { orderId: 'called1' });
  await screen.findAllByText('服务繁忙');
  expect(screen.queryByText('确认')).toBeNull();
});

test('a received order can only be shared', async () => {
  await openAbove('ProcurementCalledDetail', { orderId: 'called5', status: 2 });
  await tap('分享');
  expect(phone.asked.at(-1)).toMatchObject({
    args: [
      { title: `来自${me.userName}的分享`, suffixUri: expect.stringContaining('id=called5'), description: '叫料单' },
    ],
  });
  expect(screen.queryByText('修改')).toBeNull();
  expect(screen.queryByText('删除')).toBeNull();
});

test('the proposed address, asked for again after a failure, leaves what was typed', async () => {
  const answers: Record<string, unknown> = { defaultValue: new Error('服务繁忙') };
  watchRequests(answers);
  await openAbove('ProcurementCalledCreate', {});
  await write('单据名称', '底板钢筋');
  delete answers.defaultValue;
  await tap('加载失败，点击重试');
  await screen.findByText(/工地东门/);
  expect(screen.getByLabelText('单据名称').props.value).toBe('底板钢筋');
});
