import { contracts } from '~/preview/service/data/contracts';
import { figuresOf } from '~/preview/service/data/payments';
import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const textsOf = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.children);

test('the payments of a request are asked for by its number, and numbered', async () => {
  const posted = watchRequests();
  await openAbove('PaymentShowList');
  await tap('26.53');
  await screen.findByText('陈国强提交的付款审批单');
  expect(posted('payment/list/v2')).toEqual([{ applyOrderNo: 'pay5' }]);
  expect(textsOf(/^付款记录\(/)).toEqual(['付款记录(1)', '付款记录(2)', '付款记录(3)']);
  await tap('商品混凝土供应合同');
  expect(routeNames()?.at(-1)).toBe('ContractDetail');
});

test('a payment without a request is its own one block', async () => {
  await openAbove('PaymentDetail', { id: 'paid1', source: '1', projectName: '别的项目' });
  await screen.findByText('现场急用，事后补办手续');
  expect(textsOf(/^(别的项目|付款.*信息|付款记录.*|图片.*)$/)).toEqual([
    '别的项目',
    '付款记录',
    '图片1.jpg',
    '图片2.jpg',
  ]);
});

test('a search asks once typing pauses, and leaves the list below as it was', async () => {
  const posted = watchRequests();
  await openAbove('PaymentShowList');
  await screen.findByText('付款单名称(10)');
  await tap('请输入');
  const field = await screen.findByPlaceholderText('请输入供应商名称');
  for (const text of ['海', '海盛']) await fireEventAsync.changeText(field, text);
  await screen.findByText('付款单名称(1)');
  await fireEventAsync.changeText(field, '恒固');
  await tap('取消');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'PaymentShowList']));
  await screen.findByText('付款单名称(10)');
  expect(posted('cost/payment/page/v1').filter((query) => query.supplierName)).toEqual([
    { supplierName: '海盛', budgetType: '20', projectId: 'p1', current: 1, size: 20 },
  ]);
});

test.each([
  [2, '已拒绝', false],
  [4, '付款中', true],
  [9, '未知状态', true],
])('a batch in state %s reads %s', async (auditStatus, label, hasPayments) => {
  const line = { applyAmount: 0.1, contractPaidAmount: 0.2, accumulateSettlementAmount: 0.3, paymentRatio: 0.25605 };
  const list = [{ ...line, applyAmount: 0.11, hasInvoiceText: '专票' }, line];
  const sent = watchRequests({ 'batch/get': { auditStatus, list } });
  await openAbove('PaymentRequestDetails', { id: 'b1' });
  await screen.findByText(label);
  expect(sent('batch/get')).toEqual([{ applyUuid: 'b1' }]);
  expect(screen.getAllByText('0.00')).toHaveLength(4);
  expect(screen.getByText('专票')).toBeTruthy();
  expect(Boolean(screen.queryByText('已付款金额'))).toBe(hasPayments);
  expect(screen.getAllByLabelText('超对账金额')).toHaveLength(1);
  await tap('查看资金详情');
  await screen.findByText('25.61%');
});

test('the sample settlements and payments add up to the figures of each contract', () => {
  for (const contract of contracts.filter({ effectiveStatus: 1, status: [1, 3, 4] })) {
    const { id: contractId, projectId, partyBId: supplierId } = contract;
    expect({ contractId, ...figuresOf({ projectId, supplierId, contractId }) }).toMatchObject({
      contractId,
      accumulateSettlementAmount: contract.reconciliationSettlementAmount,
      accumulatePayableAmount: contract.payableAmount,
      accumulatePaymentAmount: contract.contractPaidAmount,
    });
  }
});
