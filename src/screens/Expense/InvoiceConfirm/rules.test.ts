import { autorun } from 'mobx';
import { InvoiceDraft } from './InvoiceDraft';
import { balanced, finishedLines, firstLines } from './split';

const line = (amount: number | string) => ({ subjectId: 'cs', subjectName: '钢材', amount });
const read = {
  sellerName: '恒固',
  counterPartyName: '筑安',
  type: '增值税专用发票',
  invoiceDate: '2026年3月5日',
  number: '1',
  billingAmountTax: 113,
};
const photo = 'https://files/a/发票.jpg';

test.each([
  [100, '30.333', 69.67],
  ['0.3', '0.1', 0.2],
  ['1.005', '', 1.01],
  ['没有', '5', -5],
])('of %p, %p leaves %p', (total, typed, rest) => {
  expect(balanced([line(typed), ...firstLines([], total).slice(1)], total)).toEqual([line(typed), { amount: rest }]);
});

test.each([
  [[line('30'), line(70), { amount: 0 }], 2],
  [[{ amount: '0' }, line(100), { amount: 0 }], undefined],
  [[line('60'), line('50'), line(-10)], undefined],
  [[line('1.2.3'), line(100)], undefined],
  [[{ amount: 100 }], undefined],
  [[{ amount: 0 }], undefined],
])('%j hands back %p lines', (lines, count) => {
  expect(finishedLines(lines)?.length).toBe(count);
});

test('a new invoice is checked in order, and names its seller', () => {
  const draft = InvoiceDraft.ofPhoto(photo, read, '筑安');
  expect(draft.problem).toBe('请选择是否已收款');
  draft.change('isPayment', 0);
  expect(draft.problem).toBe('请选择关联合同');
  draft.editInvoiceContractItem({ id: 'ct1', contractName: '钢材合同', contractNumber: 'CL-1' });
  draft.set({ tagsType: 2 });
  expect(draft.problem).toBe('请选择成本分类');
  draft.set({ selectCategoryList: [line('30'), line(83)], photoList: ['https://files/清单.png'] });
  draft.change('billingAmountTax', '10');
  expect(draft.problem).toBe('请完善成本分类和发票金额');
  draft.change('billingAmountTax', '100.5');
  expect(draft.problem).toBeUndefined();
  expect(draft.toRecord()).toEqual({
    nature: 1,
    type: 1,
    isDebits: 1,
    isElectronic: 0,
    isPayment: 0,
    sellerName: '恒固',
    counterPartyName: '恒固',
    invoiceDate: '2026-03-05',
    number: '1',
    billingAmountTax: '100.5',
    invoiceDetailsList: [],
    costCategory: 2,
    costCategoryInfo: [line('30'), line(70.5)],
    contractId: 'ct1',
    contractName: '钢材合同',
    contractNumber: 'CL-1',
    bindContract: 1,
    addType: 2,
    accessoryList: [{ contractAccessoryName: '发票.jpg', contractAccessoryUrl: photo }],
    salesList: [
      {
        contractAccessoryName: '清单.png',
        contractAccessoryUrl: 'https://files/清单.png',
        contractAccessoryRealUrl: 'https://files/清单.png',
      },
    ],
  });

  draft.change('sellerName', '海盛');
  expect(draft.problem).toBe('请选择关联合同');
});

test('an invoice that we issued names its purchaser, and needs no category', () => {
  const draft = InvoiceDraft.ofPhoto(
    photo,
    { ...read, sellerName: '筑安', counterPartyName: '置业', type: null },
    '筑安',
    { isPayment: 1 },
  );
  draft.editInvoiceContractItem({ id: '', contractName: '无' });
  expect(draft.problem).toBeUndefined();
  expect(draft.toRecord()).toMatchObject({ nature: 2, type: 2, isDebits: 0, counterPartyName: '置业', contractId: '' });
});

test("typing in a line brings its amounts along, and doesn't touch another", () => {
  const invoiceDetailsList = [{ quantity: '1', unitPrice: '0.1', taxRate: '13' }, { quantity: '2' }];
  const draft = InvoiceDraft.ofSaved('iv', { invoiceDetailsList });
  const readOther = jest.fn(() => JSON.stringify(draft.invoiceInfo.invoiceDetailsList?.[1]));
  const stop = autorun(readOther);
  draft.editInvoiceInfoItem(0, 'quantity', '3');
  stop();
  expect(draft.toRecord().invoiceDetailsList?.[0]).toMatchObject({
    billingAmount: 0.3,
    taxAmount: '0.04',
    totalAmount: '0.34',
  });
  expect(readOther).toHaveBeenCalledTimes(1);
  expect(invoiceDetailsList[0].quantity).toBe('1');
});
