import { currentNavigator, navigate } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import type { InvoiceRow, PurchaseDocument } from '~/services/Expense/reimbursement';
import { act, fireEventAsync, openModule, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const invoices: InvoiceRow[] = [
  { id: 'earlier', number: '1', billingAmountTax: 999.5, invoiceDate: '2026-01-05', counterPartyName: '恒固' },
  { id: 'iv2', number: '2', billingAmountTax: 100 },
];

/** Opens a picker above another screen, as a form does. */
async function open(...[name, params]: Parameters<typeof navigate<'SelectInvoice' | 'SelectPiecemeal'>>) {
  await openModule('UpdatePage');
  await act(async () => navigate(name, params as never));
}
const ticks = () => screen.getAllByRole('checkbox', { checked: true }).length;
const isOpen = (name: string) => currentNavigator()?.getCurrentRoute()?.name === name;

test('chosen invoices count whether listed or not, and come back with what a form keeps', async () => {
  const callBack = jest.fn();
  await open('SelectInvoice', { projectId: 'p1', projectOrCompany: 2, initValue: invoices, callBack });
  expect(await screen.findByText('合计:1,099.50元')).toBeTruthy();
  await screen.findByText('24332000000184538');
  expect(ticks()).toBe(1);

  await tap('24332000000184538');
  await tap('24332000000184575');
  expect(screen.getByText('合计:3,544.70元')).toBeTruthy();
  await fireEventAsync.changeText(screen.getByPlaceholderText('搜索发票号码'), '185315');
  await tap('24332000000185315');
  await tap('确定');
  expect(callBack.mock.calls[0][0]).toEqual([
    invoices[0],
    {
      id: 'iv3',
      number: '24332000000184575',
      billingAmountTax: 2545.2,
      invoiceDate: daysAgo(6),
      counterPartyName: '杭州余杭区良渚街道顺达建筑材料经营部（个体工商户）',
    },
    expect.objectContaining({ number: '24332000000185315' }),
  ]);
  expect(isOpen('SelectInvoice')).toBe(false);
});

test('all loaded invoices are chosen at once, and none after that', async () => {
  const callBack = jest.fn();
  await open('SelectInvoice', { projectOrCompany: 1, initValue: invoices.slice(0, 1), callBack });
  await screen.findByText('24332000000184501');
  await tap('全选');
  expect(ticks()).toBe(14);

  const search = (text: string) => fireEventAsync.changeText(screen.getByPlaceholderText('搜索发票号码'), text);
  await search('没有这张');
  await screen.findByText('暂无数据');
  await tap('全选');
  await search('');
  await screen.findByText('24332000000184501');
  expect(ticks()).toBe(14);
  await tap('全选');
  expect(screen.getByText('合计:0元')).toBeTruthy();
  await tap('确定');
  expect(callBack).toHaveBeenCalledWith([]);
});

test('invoices that are only shown open, but are not chosen', async () => {
  await open('SelectInvoice', { detailList: invoices });
  await tap('恒固');
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(screen.queryByText('确定')).toBeNull();
  await tap('20260105');
  expect(isOpen('InvoiceDetailContent')).toBe(true);
});

describe('purchase documents', () => {
  test('of both kinds are chosen together', async () => {
    const callBack = jest.fn<void, [PurchaseDocument[]]>();
    await open('SelectPiecemeal', { projectId: 'p1', callBack });
    await screen.findByText('零星登记');
    await screen.findAllByText('999.50');
    await fireEventAsync.press(screen.getAllByText('999.50')[0]);
    await tap('零星采购单');
    await tap('1,272.00');
    expect(screen.getByText('合计:2,271.50元')).toBeTruthy();
    await tap('确定');
    expect(callBack.mock.calls[0][0].map(({ id }) => id)).toEqual(['doc2-1', 'order4']);
  });

  test('show only the kinds that the company has', async () => {
    watchRequests({ tenantHasPermission: { piecemeal_create: 'true', inquiry_cashProcurement: true } });
    await open('SelectPiecemeal', {});
    expect(await screen.findByText('零星采购单')).toBeTruthy();
    expect(screen.queryByText('零星登记')).toBeNull();
  });

  test.each([
    [1, 'ProcDetail'],
    [2, 'PiecemealDetail'],
  ])('of type %i open %s', async (type, route) => {
    await open('SelectPiecemeal', { detailList: [{ id: 'd', type, calledDate: '2026-03-01' }] });
    await tap('20260301');
    expect(isOpen(route)).toBe(true);
  });
});
