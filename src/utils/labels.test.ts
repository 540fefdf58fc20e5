import { approvalBgStates, findLabel } from './labels';

test.each([
  ['inGroupStates', 2, '离组'],
  [[{ value: 5, label: '甲' }], 5, '甲'],
  ['inGroupStates', '2', undefined],
  ['noSuchTable', 2, undefined],
  [undefined, 2, undefined],
])('in %p the code %p is %p', (table, value, label) => {
  expect(findLabel(table as 'wageTypes', value)?.label).toBe(label);
});

test('filled approval states show white on the colour of the state', () => {
  expect(approvalBgStates[2]).toEqual({ value: 2, label: '已驳回', color: '#fff', backgroundColor: '#FF3b30' });
});
