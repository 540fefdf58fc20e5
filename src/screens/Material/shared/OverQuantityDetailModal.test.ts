import { getQuantityWarnings } from './OverQuantityDetailModal';

test.each([
  [10, 12, 12, '收货量已超预算量', '合同量已超预算量'],
  [10, 0, 5, '收货量已超合同量', ''],
  [0, 8, 8, '', ''],
  ['100', '90', '100', '收货量已超合同量', ''],
  ['1,000', '1,200', '900', '', '合同量已超预算量'],
  [undefined, null, undefined, '', ''],
])('budget %s, contract %s, received %s', (budgetCount, contractCount, procurementCount, received, contract) => {
  expect(getQuantityWarnings({ budgetCount, contractCount, procurementCount })).toEqual({ received, contract });
});
