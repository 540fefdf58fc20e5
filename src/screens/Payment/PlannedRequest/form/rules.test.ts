import { excessTags } from '../shared/excessTags';
import { consequencesOf, faultOf, initialValuesOf, type RequestValues, toRequest } from './rules';

const split = (...amounts: string[]) => ({
  costCategory: 2,
  costCategoryInfo: amounts.map((amount) => ({ subjectId: 'steel', amount })),
});
const deducting = (advanceDeductionAmount: string) => ({ isDeductionAdvance: 1, advanceDeductionAmount });

test.each<[string, RequestValues, string | undefined]>([
  ['no amount', { applyAmount: '0.' }, '申请支付金额必须大于0'],
  ['cost lines that add up as decimals', { applyAmount: '0.3', ...split('0.1', '0.2') }, undefined],
  ['cost lines that fall short', { applyAmount: '0.3', ...split('0.1', '0.1') }, '成本分类金额之和,必须等于支付金额'],
  ['a cost line without an amount', split('1000', ''), '请完善成本分类和支付金额'],
  ['cost lines over what is left after the deduction', { ...deducting('300'), ...split('600', '100') }, undefined],
  ['cost lines after the deduction was cleared', { ...deducting(''), ...split('600', '400') }, '请输入预付款金额'],
  ['a deduction that is switched off', { advanceDeductionAmount: '9999', ...split('600', '400') }, undefined],
  ['a deduction above both limits', deducting('5000'), '预付金额不能大于预付款余额'],
  ['a deduction above the amount', deducting('1000.01'), '预付金额不能大于申请支付金额'],
])('%s', (_, values, fault) => {
  expect(faultOf({ applyAmount: '1000', ...values }, { contractSurplusAdvanceAmount: 2000 })).toBe(fault);
});

test('the request holds nothing of rows that are hidden, and sums what is payable', () => {
  const account = { bankCardNo: '6222', openBank: '建行' };
  const request = toRequest({
    ...account,
    supplier: { supplierId: 's1', ...account },
    accountObj: account,
    paymentMethod: 2,
    contractInfo: { value: '0', label: '无' },
    applyAmount: '1000',
    isDeductionAdvance: 0,
    advanceDeductionAmount: '300',
    isAdvance: 0,
    entrustSupplier: { supplierId: 's2' },
    reconciliationContractList: [0.1, 0.2].map((payableAmount) => ({ id: 'a', payableAmount, settlementAmount: 9 })),
    costCategoryInfo: [{ subjectId: 'steel' }, { amount: '' }],
  });
  expect({ ...request, reconciliationContractList: undefined }).toEqual({
    supplierId: 's1',
    paymentMethod: 2,
    hasContract: '0',
    contractName: '无',
    applyAmount: '1000',
    isDeductionAdvance: 0,
    isAdvanceDeductionActualAmount: 1000,
    isAdvance: 0,
    reconciliationContractAmount: 0.3,
    costCategoryInfo: [{ subjectId: 'steel' }],
  });
});

test('another supplier takes the account and the sheets with it; the same contract again changes nothing', () => {
  const contractInfo = { value: 'ct1', label: '钢材' };
  expect(consequencesOf({ supplier: { supplierId: 's2' } }, { contractInfo })).toEqual({
    contractInfo: null,
    reconciliationContractList: null,
    laborWageSettlements: null,
    bankCardNo: null,
    bankCardName: null,
    openBank: null,
  });
  expect(consequencesOf({ contractInfo: { ...contractInfo } }, { contractInfo })).toEqual({});
});

test('another contract brings its cost categories, and no amount or deduction of the one before stays', () => {
  const before = { applyAmount: '1000', ...deducting('300') };
  const costs = { costCategory: 1, costCategoryInfo: [{ subjectId: 'concrete' }] };
  const now = { ...before, ...consequencesOf({ contractInfo: { value: 'ct2', label: '混凝土', ...costs } }, before) };
  expect(now).toMatchObject({ applyAmount: '', ...costs });
  expect(faultOf({ ...now, applyAmount: '500' })).toBe('请输入预付款金额');
});

test('a draft comes back without the contract and the account that are no longer offered', () => {
  const draft = { contractId: 'ct1', accountObj: { type: 1, openBank: '建行', bankCardNo: '6222' } };
  expect(
    initialValuesOf(draft, [{ id: 'ct2' }], [{ openBank: '工行', accountList: [draft.accountObj] }]),
  ).toMatchObject({
    contractInfo: null,
    outBankType: 1,
    outOpenBank: undefined,
    accountObj: undefined,
  });
});

const planDetail = {
  accumulatePaymentAmount: 600,
  accumulateSettlementAmount: 1000,
  contractAmount: 1200,
  contractInvoiceAmount: 900,
};

test.each([
  ['500', {}, ['超对账', '超发票', '超合同预警值']],
  ['400.', {}, ['超发票']],
  ['500', { isAdvance: 1 }, []],
  ['500.5.3', {}, []],
  ['0.2', { planDetail: { accumulatePaymentAmount: 0.1, accumulateSettlementAmount: 0.3, contractAmount: 0 } }, []],
])('%s with %j is tagged %j', (amount, more, tags) => {
  expect(excessTags(amount, { planDetail, earlyWarningAmount: 1000, ...more })).toEqual(tags);
});
