import { costTotalOf, withLibraryItem } from './fields/leaseLines';
import { productOf } from './fields/lines';
import { faultOfCosts, initialValuesOf, recordOf, taxesOf } from './record';

const split = (...amounts: string[]) => amounts.map((amount) => ({ subjectId: 'a', amount }));

test.each([
  [[], 1, '1000', '请完善成本分类信息'],
  [[{ amount: '1000' }], 2, '1000', '请完善成本分类信息'],
  [split('300', ''), 2, '1000', '请完善成本分类和合同金额'],
  [split('300', '600'), 2, '1000', '成本分类金额之和,必须等于合同金额'],
  [split('100.1', '200.2'), 2, '300.3', undefined],
  [split('1'), 1, '1000', undefined],
])('cost lines %j, classification %i, amount %s: %s', (lines, costCategory, amountTaxIncluded, problem) => {
  expect(faultOfCosts(lines, { costCategory, amountTaxIncluded })).toBe(problem);
});

test('products, extra costs and taxes are exact', () => {
  expect(productOf('0.1', 3, '1.1')).toBe(0.33);
  expect(productOf('1,200.5', '2台')).toBe(2401);
  expect(productOf('2', '')).toBeUndefined();
  expect(costTotalOf([{ type: 1, amount: '0.3' }, { type: -1, amount: 0.1 }, {}])).toBe(0.2);
  expect(taxesOf({ amountTaxIncluded: '100', taxRate: '13' })).toEqual({ amountTaxFree: 88.5, taxAmount: 11.5 });
  expect(taxesOf({ amountTaxIncluded: '100', taxRate: 0 })).toEqual({ amountTaxFree: 100, taxAmount: 0 });
});

test('a lease line keeps its identity until it is renamed', () => {
  const before = { id: 'old', materialName: '塔吊', unit: '台' };
  expect(withLibraryItem({ ...before, quantity: '2' }, before, { id: 'new' }).id).toBe('old');
  expect(withLibraryItem({ ...before, materialName: '电梯' }, before, { id: 'new' }).id).toBe('new');
});

test('blank lines are not sent, and an untouched contract keeps its supplier and those it replaces', () => {
  const replacementContract = { contractIdList: ['a', 'b'], contractNameList: ['甲', '乙'] };
  expect(
    recordOf(initialValuesOf({ category: 1, partyBId: 's5', partyBUnit: '宏力', replacementContract }), {}),
  ).toMatchObject({
    categoryText: '租赁',
    partyBId: 's5',
    partyBUnit: '宏力',
    replacementContract,
    budgetLeaseList: [],
    budgetWorkContentList: [],
    performanceBondList: [],
    partyBContactPersonList: [],
  });
});
