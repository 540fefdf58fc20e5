import { PlanEdits } from './PlanEdits';
import { creationRuleOf, yearAbove } from './rules';
import { ratioText } from './shared/figures';

test.each([
  [0.123456, '12.34%'],
  [0.07, '7%'],
  [0.29, '29%'],
  [0.99999, '99.99%'],
  [0.00001, '- -'],
  [null, '- -'],
])('the ratio %s reads %s', (ratio, text) => expect(ratioText(ratio)).toBe(text));

test('plans make themselves on a day, or at the end of the month', () => {
  expect(creationRuleOf({ deadline: 15 })).toBe('每月15日自动生成上月排款计划');
  expect(creationRuleOf({ deadline: -1 })).toBe('每月底自动生成上月排款计划');
});

test('a band stands above the first plan and wherever the year changes', () => {
  const plans = ['2024-02-01', '2024-01-01', '2023-12-01'].map((month) => ({ id: month, month }));
  expect(plans.map((_, index) => yearAbove(plans, index))).toEqual(['2024年', undefined, '2023年']);
});

test('changes are reckoned as decimals, and dropped for a line that comes back with another amount', () => {
  const [a, b] = [0.1, 2000].map((planAmount, index) => ({ id: `line${index}`, planAmount }));
  const edits = new PlanEdits();
  edits.takeTotal(2000.1);
  edits.type(a, '0.3');
  edits.type(b, '');
  expect(edits.asNumbers()).toEqual([
    { id: 'line0', planAmount: 0.3, changeAmount: 0.2 },
    { id: 'line1', planAmount: 0, changeAmount: -2000 },
  ]);
  expect(edits.total).toBe(0.3);

  edits.takeLines([a, { ...b, planAmount: 900 }]);
  expect(edits.asTyped()).toEqual([{ id: 'line0', planAmount: '0.3' }]);
});
