import { get, post } from '~/utils/ApiClient';
import { approvedLines, factsOf, waitingOf } from './data/applications';
import { contracts } from './data/contracts';
import { invoices } from './data/invoices';
import { payments, payRequests, settlements } from './data/payments';
import { decideApproval } from './workflow';

// What is done at one desk shows at the next.

const invoiced = (contractId?: string | null) => contracts.find(contractId).contractInvoiceAmount;

test('what a purchase order asks for waits no longer, until the order is refused', async () => {
  const [line] = approvedLines('p1', 'sm3');
  const waiting = waitingOf(line);
  const id = await post('/contract/material/purchase/addOrEdit', {
    projectId: 'p1',
    type: 2,
    name: '砌块',
    infoList: [{ ...factsOf(3), consumption: 400, price: 3 }],
  });
  const processId = await post<string>('/contract/material/purchase/start/process', { id });
  expect(waitingOf(line)).toBe(waiting - 400);
  decideApproval(processId, 2);
  expect(waitingOf(line)).toBe(waiting);
});

test('a piecemeal order is paid at what came of it, and what was missing can be called again', async () => {
  const row = { ...factsOf(8), orderId: 'order4', calledCount: 80, price: 15.9 };
  const about = { projectId: 'p1', supplierId: 's3', supplierName: '顺达' };
  const calledOrderId = await post('/category/procurement/calledV2/create', { ...about, itemsList: [row] });
  const itemInfoList = [{ ...row, receiptCount: 50 }];
  const settled = settlements.rows.length;
  await post('/category/procurement/receipt/v5/create', { ...about, calledOrderId, itemInfoList });
  expect(settlements.rows).toHaveLength(settled);

  const payable = await post<{ id: string }[]>('/contract/material/purchase/applyList', about);
  expect(payable).toContainEqual(expect.objectContaining({ id: 'order4', totalPrice: 795 }));
  const { callOrders } = await post<{ callOrders: object[] }>('/contract/material/select/list/v1', about);
  expect(callOrders).toContainEqual(
    expect.objectContaining({ orderId: 'order4', items: [expect.objectContaining({ count: 30 })] }),
  );
});

test('an invoice counts in its contract from its approval until it is voided', async () => {
  const [{ id, processId, contractId, billingAmountTax }] = invoices.filter({ status: 3, contractId: Boolean });
  const before = invoiced(contractId);
  decideApproval(processId as string, 1);
  expect(invoiced(contractId)).toBeCloseTo(before + billingAmountTax);
  await get('/contract/budget/invoice/obsolete/v2', { id });
  expect(invoiced(contractId)).toBeCloseTo(before);
});

test('an approved request is paid after a while, and its contract knows', () => {
  jest.useFakeTimers();
  const request = payRequests.find('pay2');
  const contract = contracts.find(request.contractId);
  const paid = contract.contractPaidAmount;
  decideApproval(request.processId as string, 1);
  expect(payments.filter({ applyOrderNo: 'pay2' })).toEqual([]);
  jest.runAllTimers();
  expect(payments.filter({ applyOrderNo: 'pay2' })).toMatchObject([{ amount: 30000 }]);
  expect(contract.contractPaidAmount).toBe(paid + 30000);
  expect(request.auditStatus).toBe(5);
  jest.useRealTimers();
});
