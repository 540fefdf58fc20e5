import {
  changeInvoiceFormAmount,
  changeInvoiceFormItemInfo,
  changeInvoiceFormItemList,
  sentAmount,
} from './invoiceItems';

test.each([
  ['1,200.50', '1200.50'],
  ['.5', '0.5'],
  ['-.5', '-0.5'],
  ['3..5', '3.5'],
  ['￥-12.', '-12'],
  ['-', ''],
  [38420, 38420],
  [null, null],
])('the amount %j goes out as %j', (amount, sent) => expect(sentAmount(amount)).toBe(sent));

test.each([
  [
    { quantity: '3', unitPrice: '0.1', taxRate: '13' },
    { billingAmount: 0.3, taxAmount: '0.04', totalAmount: '0.34' },
  ],
  [
    { unitPrice: 5, taxAmount: '1.00', totalAmount: '6.00' },
    { billingAmount: 0, taxAmount: '1.00', totalAmount: '6.00' },
  ],
  [
    { quantity: 2, unitPrice: 50 },
    { billingAmount: 100, taxAmount: 0, totalAmount: '100.00' },
  ],
  [
    { quantity: 1, unitPrice: 53.5, taxRate: 5 },
    { billingAmount: 53.5, taxAmount: '2.68', totalAmount: '56.18' },
  ],
])('quantity and price of %j', (item, amounts) => {
  expect(changeInvoiceFormItemInfo(item)).toEqual({ ...item, ...amounts });
});

test.each([
  [
    { billingAmount: '100', taxRate: 6 },
    { billingAmount: '100', taxAmount: '6.00', totalAmount: '106.00' },
  ],
  [
    { billingAmount: 100, taxRate: '免税', taxAmount: '3.5' },
    { taxAmount: '3.5', totalAmount: '103.50' },
  ],
  [
    { billingAmount: -100, taxRate: '13%' },
    { taxAmount: '-13.00', totalAmount: '-113.00' },
  ],
  [{ name: '扣件' }, { billingAmount: 0, taxAmount: '0.00', totalAmount: '0.00' }],
])('amount of %j', (item, amounts) => {
  expect(changeInvoiceFormAmount(item)).toEqual({ ...item, ...amounts });
  expect(changeInvoiceFormItemList([item])).toEqual([{ ...item, ...amounts }]);
});

test('no items stay none', () => {
  expect(changeInvoiceFormItemList([])).toBeUndefined();
});
