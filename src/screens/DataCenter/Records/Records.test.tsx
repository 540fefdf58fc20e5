/*
 * Runs the record screens through the app's navigation and checks the requests they send along
 * with what they show. The helper returned by watchRequests lists the requests sent to an address,
 * oldest first, and can be given answers to serve.
 */
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test('the flow is narrowed to expenditure of that project, and "重置" asks for all again', async () => {
  const sent = watchRequests({ earliestDate: { date: '2019-03-15' } });
  await openAbove('BalanceRecord', { projectId: 'p2' });
  await screen.findByText('累计收入');
  await fireEventAsync.press(screen.getByLabelText('筛选'));
  await tap('支出');
  await tap('确定');
  // The income sum vanishing is the sign that the narrowed answer has arrived; the next choice
  // waits for it, so the requests keep their order.
  await waitFor(() => expect(screen.queryByText('累计收入')).toBeNull());
  await fireEventAsync.press(screen.getByLabelText('筛选'));
  await tap('收入');
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('累计支出')).toBeNull());
  await fireEventAsync.press(screen.getByLabelText('筛选'));
  await tap('重置');
  await screen.findByText('累计支出');
  // The whole list is compared, so a request too many would fail as well. The first day,
  // 2019-03-15, arrives as the month "2019-03", and the reset at the end carries neither type nor
  // months.
  expect(sent('costIncome/flow')).toEqual([
    { projectId: 'p2', type: 0 },
    { projectId: 'p2', type: 2, costType: 0, startDate: '2019-03', endDate: '' },
    { projectId: 'p2', type: 1, startDate: '2019-03', endDate: '' },
    { projectId: 'p2' },
  ]);
});

test('what is tapped in the filter outlives a late answer about the first month', async () => {
  const sent = watchRequests({ earliestDate: { date: '2019-03-15' } });
  // Set before the screen opens, so that the answer about the first month is still open when "支出"
  // is tapped. It is let go between that tap and the confirmation.
  const release = holdAnswers('earliestDate');
  await openAbove('BalanceRecord', { projectId: 'p2' });
  await screen.findByText('累计收入');
  await fireEventAsync.press(screen.getByLabelText('筛选'));
  await tap('支出');
  await act(async () => release());
  await tap('确定');
  await waitFor(() => expect(sent('costIncome/flow').at(-1)).toMatchObject({ type: 2 }));
});

test('the filter of invoices counts for the list and its totals, and not for a search', async () => {
  const sent = watchRequests();
  await openAbove('DataCenterInvoiceList');
  await fireEventAsync.press(await screen.findByLabelText('筛选'));
  await tap('销项发票');
  await tap('增值税专票');
  await tap('确定');
  // The screen itself doesn't set bindContract, so it must be added on the way to the service. The
  // empty dates are what RecordFilter gives for months left unset.
  const filter = { projectId: 'p1', bindContract: 1, nature: 2, type: 1, startDate: '', endDate: '' };
  await waitFor(() => expect(sent('invoice/app/page/v1').at(-1)).toEqual({ ...filter, current: 1, size: 20 }));
  // The totals get the same filter, but without the page and its size.
  expect(sent('invoice/total/v1').at(-1)).toEqual(filter);

  await tap('请输入供应商名称');
  const field = await screen.findByPlaceholderText('请输入供应商名称');
  await fireEventAsync.changeText(field, '钢材');
  await fireEventAsync(field, 'submitEditing', { nativeEvent: { text: '钢材' } });
  // An exact comparison: nature, type or dates slipping from the filter into the search would fail
  // here.
  await waitFor(() =>
    expect(sent('invoice/app/page/v1').at(-1)).toEqual({
      projectId: 'p1',
      bindContract: 1,
      counterPartyName: '钢材',
      current: 1,
      size: 20,
    }),
  );
});

test('an invoice says what it knows, and leads to its contract', async () => {
  // Category 6 has to be turned into "工程发票" by the label lookup. The amount of 0 is there to show
  // that zero reads "0.00" and is not taken for a missing value.
  watchRequests({
    'invoice/get/v1': { id: 'a', category: 6, contractId: 'ct1', contractName: '总包', billingAmountTax: 0 },
  });
  await openAbove('DataCenterInvoiceDetail', { id: 'a' });
  await screen.findByText('工程发票');
  // This finds a single match because the other two sums are absent from the answer and read "--".
  expect(screen.getByText('0.00')).toBeTruthy();
  await tap('总包');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ContractDetail'));
});
