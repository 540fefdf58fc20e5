import type { InvoiceRecord } from '~/services/Expense/invoice';
import { actionsOf, buildInvoice, faultOfInvoice, fromRecognition } from './invoiceRules';

const line = (billingAmount: string, taxRate = '') => ({ name: '钢筋', billingAmount, taxRate });
const complete = {
  nature: 1,
  counterPartyName: '恒固',
  contractId: '无',
  counterRegisterNum: '9133',
  type: 1,
  isElectronic: 0,
  invoiceDate: '2026-03-05',
  enterDate: '2026-03-06',
  number: '2433',
  billingAmount: '100',
  taxAmount: '0',
  billingAmountTax: '113',
  invoiceDetailsList: [line('100', '13'), { billingAmount: '5' }],
};
const unequal = '价税合计与发票明细价税合计金额不相等';

test('what is missing is asked for from top to bottom, each with its own field', () => {
  const values: InvoiceRecord = {};
  const asked = Object.keys(complete).map(() => {
    const [field, problem] = faultOfInvoice(values, true) as [keyof typeof complete, string];
    Object.assign(values, { [field]: complete[field] });
    return problem;
  });
  expect(asked.join(' ')).toBe(
    '请选择发票性质 请输入交易方 请选择合同 请输入纳税人识别号 请选择开票类型 请选择发票类型 请选择开票日期 请选择入账日期 ' +
      '请输入发票号码 请输入金额合计 请输入税额合计 请输入价税合计 请先完善发票明细信息',
  );
  expect(faultOfInvoice(values, true)).toBeUndefined();
  expect(faultOfInvoice({ ...values, contractId: undefined }, false)).toBeUndefined();
});

test.each<[InvoiceRecord, string | undefined]>([
  [{ taxAmount: 0 }, '请输入税额合计'],
  [{ billingAmountTax: '113.01' }, unequal],
  [{ billingAmountTax: '113元' }, unequal],
  // 88.50 at 13 % is 11.505, of which the seller has printed 11.50.
  [{ billingAmountTax: '100', invoiceDetailsList: [{ ...line('88.50', '13'), taxAmount: '11.50' }] }, undefined],
  [{ billingAmountTax: '0.3', invoiceDetailsList: [line('0.1'), line('0.2')] }, undefined],
  [{ billingAmountTax: '101.7', invoiceDetailsList: [line('100', '13'), line('-10', '13')] }, undefined],
  [{ invoiceDetailsList: [line('100', '13'), line('')] }, '请先完善发票明细信息'],
])('%j: %s', (changes, problem) => {
  expect(faultOfInvoice({ ...complete, ...changes }, true)?.[1]).toBe(problem);
});

test('the body holds the named lines with their tax, and no contract for 无', () => {
  expect(buildInvoice(complete)).toEqual({
    ...complete,
    contractId: undefined,
    files: [],
    invoiceDetailsList: [{ ...line('100', '13'), taxAmount: '13.00', totalAmount: '113.00' }],
  });
});

test.each([
  ['电子发票(专用发票)', null, undefined, { type: 1, nature: 1, counterPartyName: '卖方' }],
  ['增值税专用发票', '筑安', '筑安', { type: 2, nature: 2, counterPartyName: '买方' }],
])('%s, sold by %s', (type, sellerName, companyName, expected) => {
  const parties = { sellerInfo: { counterPartyName: '卖方' }, purchaserInfo: { counterPartyName: '买方' } };
  expect(fromRecognition({ type, sellerName, ...parties }, companyName)).toMatchObject(expected);
});

test("a seller that wasn't read is not our own company, which stands beside it", () => {
  expect(fromRecognition({ counterPartyName: '筑安' }, '筑安')).toMatchObject({ nature: 1, counterPartyName: '' });
});

test.each<[InvoiceRecord, string]>([
  [{ status: 1, isOwner: true }, 'canSubmit canEdit'],
  [{ status: 4, isOwner: true, processId: 'wf' }, 'canSubmit canEdit'],
  [{ status: 4 }, ''],
  [{ status: 5, isOwner: true, processId: 'wf' }, 'canVoid'],
  [{ status: 5, isOwner: true }, 'canEdit canVoid'],
  [{ status: 5 }, 'canEdit'],
  ...[2, 3, 6].map((status): [InvoiceRecord, string] => [{ status, isOwner: true }, '']),
])('%j offers "%s"', (invoice, offered) => {
  const actions = Object.entries(actionsOf(invoice)).flatMap(([name, isOffered]) => (isOffered ? name : []));
  expect(actions.join(' ')).toBe(offered);
});
