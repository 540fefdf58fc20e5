import { closeScreen, navigate } from '~/navigation/navigate';
import { cashOrders } from '~/preview/service/data/cashOrders';
import { decideApproval, startApproval } from '~/preview/service/workflow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { faultOfPurchase, toOrder } from './cashForm';
import { actionsOf, stateOf } from './status';

test.each([
  [{ status: '0' }, 1],
  [{ status: 2, approvalStatus: '0' }, 2],
  [{ status: '3' }, 3],
  [{ status: '-1' }, 4],
  [{ status: -1, approvalStatus: '2' }, 6],
  [{ status: null }, 0],
])('%j is in state %i', (order, code) => expect(stateOf(order)).toBe(code));

test.each([
  [{ status: 1 }, ''],
  [{ status: 3 }, '重新发起审批 修改'],
  [{ status: -1 }, '修改 发起审批'],
  [{ approvalStatus: 1, settlementMethod: 1 }, '付款申请审批详情'],
  [{ approvalStatus: 3, canEdit: true }, '重新发起报销'],
  [{ approvalStatus: 4, settlementMethod: 1, canEdit: true }, '发起付款申请'],
  [{ cashApprovalOpen: false, status: -1 }, ''],
  [{ cashApprovalOpen: 'false', approvalStatus: 3, canEdit: true }, '重新发起报销 修改'],
  [{ cashApprovalOpen: false, approvalStatus: 4, canEdit: true }, '修改 发起报销'],
  [{ cashApprovalOpen: false, approvalStatus: 4 }, '发起报销'],
])('%j offers "%s"', (order, texts) => {
  expect(
    actionsOf(order)
      .map(([text]) => text)
      .join(' '),
  ).toBe(texts);
});

const named = { callOrderName: '水泥', supplierInfo: { supplierId: 's1' } };
const reachable = { ...named, contactInfo: { supplierContact: '沈', supplierPhone: '139' } };

test.each([
  [reachable, undefined, '请选择结算方式'],
  [named, '0', '请输入联系人'],
  [named, '1', '请输入供应商银行账号'],
  [{ ...reachable, itemsList: [{ tempId: 1 }] }, '0', '请选择材料'],
  [{ ...reachable, itemsList: [{ materialName: '水泥', calledCount: '0', price: 0 }] }, '0', '请填写完整数量和单价'],
])('%j paid by %s is refused with %s', (values, settlement, fault) => {
  expect(faultOfPurchase(values, settlement)?.[1]).toBe(fault);
});

test('an order that is now paid in cash sends no account', () => {
  const account = { cashBank: '工商银行', cashBankAccount: '1202' };
  const order = toOrder(account, { supplierAccount: account, callUserInfo: [{ userId: 'u1' }] }, '0');
  expect([order.cashBank, order.cashBankAccount]).toEqual([undefined, undefined]);
});

test('an edit sends what was changed, with its own date and project', async () => {
  const stored = cashOrders.change('cash6', { projectId: 'p2', projectName: '城西实验小学', calledDate: '2026-01-05' });
  await openAbove('ProcurementCashDetail', { orderId: 'cash6' });
  const posted = watchRequests();
  await tap('修改');
  await write('单据名称', '补料');
  await tap('供应商');
  await tap('宁波东方线缆销售有限公司');
  await write('螺纹钢数量', '4');
  await tap('提交');
  await screen.findByText('请输入供应商银行账号');
  await tap('供应商账户*');
  await write('供方名称', '宁波东方线缆销售有限公司');
  await write('银行账号', '6222 0000 1111');
  await write('开户银行', '宁波银行');
  await tap('保存');
  await tap('提交');
  await tap('确定');
  await screen.findByText('补料采购单');
  expect(posted('cash/update')).toMatchObject([
    {
      id: 'cash6',
      orderId: 'cash6',
      projectId: 'p2',
      calledDate: '2026-01-05',
      supplierId: 's4',
      supplierContact: '郑凯',
      settlementMethod: '1',
      cashBank: '宁波银行',
      cashVoucher: stored.cashVoucher,
      deliveryAllAddress: stored.deliveryAllAddress,
      itemsList: [{ calledCount: '4' }],
    },
  ]);
});

test('an order goes for approval, and is then reimbursed only once', async () => {
  await openAbove('ProcurementCashDetail', { orderId: 'cash1' });
  await tap('发起审批');
  await screen.findByText('审批流程');
  await tap('提交审批');
  await tap('确定');
  await screen.findByText('审批进度');
  expect(screen.queryByText('发起审批')).toBeNull();

  const away = async (meanwhile: () => unknown) => {
    await act(async () => navigate('OrderList'));
    meanwhile();
    await act(async () => closeScreen(null));
  };
  await away(() => decideApproval(cashOrders.find('cash1').selfApprovalId as string, 1));
  await screen.findByText('发起报销');
  await away(() => startApproval({ title: '报销', inputData: { expense: { sporadicList: [{ id: 'cash1' }] } } }));
  await screen.findByText('报销审批详情');
  expect(screen.queryByText('发起报销')).toBeNull();
  await tap('报销审批详情');
  expect(routeNames()?.at(-1)).toBe('ApprovalDetail');
  expect(screen.queryByText('暂无审批记录')).toBeNull();
});

test('the records ask once for each tab, and head each day once', async () => {
  const posted = watchRequests();
  await openAbove('ProcurementCashRecords');
  await screen.findByText('个人现金支付(4)');
  expect(posted('cash/page').map(({ settlementMethod }) => settlementMethod)).toEqual([0, 1]);
  expect(screen.getAllByText('今天')).toHaveLength(1);
  expect(screen.getByText('共2份')).toBeTruthy();
});

test("a new order takes its project's delivery and its first material's name, and gives way to its detail", async () => {
  await openAbove('ProcurementCashCreate');
  const posted = watchRequests();
  await tap('结算方式');
  await tap(/^确[定认]$/);
  await tap('供应商');
  await tap('杭州恒固钢材有限公司');
  await tap('手动输入材料');
  await write('材料名称', '扎丝');
  await write('单位', '捆');
  await write('数量', '3');
  await write('单价(元)', '4.1');
  await tap(/^(保存|确定)$/);
  await screen.findByDisplayValue('扎丝');
  await screen.findByLabelText('扎丝数量');
  await tap('提交');
  await screen.findByText('是否确认提交?');
  await tap('确定');
  await screen.findByText('发起审批');
  expect(routeNames()?.slice(-2)).toEqual(['UpdatePage', 'ProcurementCashDetail']);
  const [body] = posted('cash/create');
  expect(body).toMatchObject({
    callOrderName: '扎丝',
    settlementMethod: '0',
    projectId: 'p1',
    callUserId: 'u1',
    customProjectName: '滨江花园三期',
  });
  expect(body.itemsList).toHaveLength(1);
  expect(body).not.toHaveProperty('supplierInfo');
});
