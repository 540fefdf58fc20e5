import dayjs from 'dayjs';
import { View } from 'react-native';
import { closeScreen, navigate } from '~/navigation/navigate';
import { purchaseOrders } from '~/preview/service/data/purchaseOrders';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { pressBack, tap } from '~/test/tap';
import { DueTag } from './shared/ProcurementListRow';

test('the due tag counts whole days, from ten days before', async () => {
  const days = [11, 10, 0, -1].map((left) => dayjs().add(left, 'day').format('YYYY-MM-DD 00:01'));
  await openAlone(
    <View>
      {days.map((day) => (
        <DueTag key={day} day={day} />
      ))}
    </View>,
  );
  expect(screen.getAllByText(/天/).map(({ props }) => props.children)).toEqual(['仅剩10天', '今天到期', '超期1天']);
});

test('a typed word and a tab switch reach the list as one query, and sorting keeps them', async () => {
  const posted = watchRequests();
  await openAbove('ProcList');
  await screen.findByText('安全帽采购单');
  await screen.findByText('待处理(3)');
  for (const text of ['水', '水泥']) await fireEventAsync.changeText(screen.getByPlaceholderText(/搜索材料/), text);
  await tap(/^已处理/);
  await screen.findByText('普通硅酸盐水泥采购单');
  expect(screen.getByText('已处理(1)')).toBeTruthy();
  expect(posted('purchase/page')).toMatchObject([{ totalStatus: 1 }, { totalStatus: 2, name: '水泥' }]);

  await tap('默认排序');
  await tap('按到场日期排序');
  await screen.findByText('到期优先');
  await waitFor(() => expect(posted('purchase/page')[2]).toMatchObject({ name: '水泥', ascs: ['arrivalDate'] }));
});

test('an edit keeps its project, plan and signed fees; deleting closes both details of the order', async () => {
  const order = purchaseOrders.add({ ...purchaseOrders.find('order6'), id: 'other', status: 0, projectId: 'p2' });
  const posted = watchRequests();
  await openAbove('ProcDetail', { orderId: order.id });
  await tap('修改');
  await fireEventAsync.changeText(await screen.findByDisplayValue('420'), '400');
  await screen.findByText('7400');
  await tap('无发票');
  await tap('确认');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'ProcDetail', 'ProcDetail']));
  const [sent] = posted('purchase/addOrEdit');
  expect(sent).toMatchObject({ id: 'other', projectId: 'p2', purchasePlanId: 'plan5', invoiceType: 0 });
  expect(sent).toMatchObject({ materialTotalPrice: 7125, totalPrice: 7400 });
  expect(sent).not.toHaveProperty('invoiceTaxRate');

  await screen.findByText('删除');
  await tap('删除');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
  expect(purchaseOrders.get('other')).toBeUndefined();
});

test('a stored total stands until the materials change', async () => {
  purchaseOrders.add({ ...purchaseOrders.find('order1'), id: 'rounded', totalPrice: 1099 });
  await openAbove('ProcCreate', { orderId: 'rounded' });
  const count = await screen.findByDisplayValue('50');
  expect(screen.getByText('1099')).toBeTruthy();
  await fireEventAsync.changeText(count, '10');
  await waitFor(() => expect(screen.queryByText('1099')).toBeNull());
});

test('back from a reimbursement, the order no longer offers one', async () => {
  await openAbove('ProcDetail', { orderId: 'order4' });
  await tap('去报销');
  purchaseOrders.change('order4', { status: 5 });
  await act(async () => closeScreen(null));
  await screen.findByText('查看报销单');
  expect(screen.queryByText('去报销')).toBeNull();
});

test('a new order goes through its approval', async () => {
  await openAbove('ProcDetail', { orderId: 'order1' });
  await tap('发起审批');
  await screen.findByText('何志勇');
  await tap('提交审批');
  await tap('确定');
  await screen.findByText('陈国强发起的采购单');
  expect(purchaseOrders.find('order1').status).toBe(1);
});

test('a rejected order is started again from its approval', async () => {
  await openAbove('ApprovalDetail', { processId: 'wf-order3' });
  await screen.findByText('脚手架钢管');
  await tap('重新发起');
  await screen.findByText('重新发起审批');
});

test("the linked plan's name and the date stand when the picker knows only the plan's id", async () => {
  await openAbove('ProcCreate', { orderId: 'order6' });
  await fireEventAsync.press(await screen.findByLabelText('选择材料'));
  await tap(/^确定/);
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'ProcCreate']));
  expect(screen.getByText('临时设施采购计划单')).toBeTruthy();
  expect(screen.getByText(purchaseOrders.find('order6').arrivalDate)).toBeTruthy();
});

test("what couldn't be counted isn't 0", async () => {
  const answers: Record<string, unknown> = { 'purchase/count': new Error('服务繁忙') };
  watchRequests(answers);
  await openAbove('ProcList');
  await screen.findByText('待处理');
  delete answers['purchase/count'];
  await act(async () => navigate('ProcDetail', { orderId: 'order6' }));
  await pressBack();
  await screen.findByText(/^待处理\(\d+\)$/);
});

test('an appointed quote becomes an order with all its materials, also those that it calls by `name`', async () => {
  const quoted = { name: '黄砂', specificationType: '中砂', consumption: 2, price: 120, totalPrice: 240 };
  const quote = { invoiceType: 0, supplierId: 's1', supplierName: '恒固', contactName: '沈', contactPhone: '139' };
  const sent = watchRequests({
    'appoint/get': { ...quote, name: '黄砂', arrivalDate: '2026-12-30', infoList: [quoted] },
    'selected/figures': [],
  });
  await openAlone(<View />);
  await act(async () => navigate('ProcCreate', { appointId: 'q1' }));
  await tap('采购方式');
  await tap('零星采购');
  await tap('确认');
  await tap('确定');
  await waitFor(() => expect(sent('purchase/addOrEdit')).toHaveLength(1));
  expect(sent('purchase/addOrEdit')[0].infoList).toMatchObject([{ materialName: '黄砂', specification: '中砂' }]);
});
