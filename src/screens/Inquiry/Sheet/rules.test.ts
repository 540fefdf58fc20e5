import { faultOfQuote, faultOfSheet } from './rules';

const quote = {
  supplierName: '甲',
  contactInfo: { contactName: '王', contactPhone: '139' },
  invoiceType: 1,
  invoiceTaxRate: '13',
  infoList: [{ quotePrice: '5' }, {}],
  totalPrice: 5,
};

test.each([
  [{}, undefined],
  [{ supplierName: '', contactInfo: {} }, '请先完善供应商名称'],
  [{ infoList: undefined, contactInfo: {} }, '请选择材料'],
  [{ contactInfo: undefined }, '请输入联系人'],
  [{ contactInfo: { contactName: '王' } }, '请输入联系人电话'],
  [{ invoiceType: null }, '请选择发票类型'],
  [{ invoiceType: 2, invoiceTaxRate: '' }, '请输入发票税率'],
  [{ invoiceType: 0, invoiceTaxRate: '' }, undefined],
  [{ infoList: [{ quotePrice: '0' }, { quotePrice: '' }] }, '最少填写一个报价'],
  [{ totalPrice: -1 }, '当前单据总金额为负，不可提交。'],
])('a quote with %j is refused with %s', (changes, message) => {
  expect(faultOfQuote({ ...quote, ...changes })?.[1]).toBe(message);
});

test.each([
  [[{ materialName: '砂', consumption: '2' }, { index: 1 }], undefined],
  [[{ index: 0 }], '请选择材料'],
  [[{ materialName: '砂', consumption: '0' }], '请填写完整数量'],
])('a sheet with the rows %j is refused with %s', (infoList, message) => {
  expect(faultOfSheet({ name: '砂', arrivalDate: '2026-01-01', infoList })?.[1]).toBe(message);
});
