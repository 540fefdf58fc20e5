import { type CompareItem, compare } from './compare';

const limit: CompareItem = { title: '超预算:', key: 'remainingBudgetCount', type: 'super', hasLow: false };
const plan: CompareItem = { title: '比计划:', key: 'remainingPlanCount' };
const rest: CompareItem = { title: '仅剩', key: 'remainingPlanCount', hasLow: false, showTotalNum: true };

const told = (value: unknown, item: CompareItem, reference: unknown, hasLow?: boolean) =>
  compare(value, { [item.key]: reference }, [item], hasLow)
    .map(({ title, arrow = '', text }) => title + arrow + text)
    .join();

test.each([
  ['above a limit', 12, limit, 10, '超预算:2'],
  ['at the limit', '10', limit, 10, ''],
  ['a limit of nothing', 3, limit, 0, '超预算:3'],
  ['thousands above a limit', '12345.5', limit, '10', '超预算:12,335.5'],
  ['hardly above a limit', 10.00001, limit, 10, ''],
  ['hardly above a plan', 10.00001, plan, 10, '比计划:up0.00001'],
  ['without residue', '0.3', plan, 0.1, '比计划:up0.2'],
  ['below the plan', 8, plan, 10, '比计划:down2'],
  ['nothing of the plan', 0, plan, 10, '比计划:down10'],
  ['above what is left', 13, rest, 12, '仅剩12'],
  ['below what is left', 11, rest, 12, ''],
  ['no number', '-', plan, 10, ''],
  ['nothing typed', '', plan, 10, ''],
  ['no figure', 5, plan, null, ''],
])('%s', (_, value, item, reference, text) => {
  expect(told(value, item, reference)).toBe(text);
});

test('a cell may tell low numbers where the figure alone would not', () => {
  expect(told(11, rest, 12, true)).toBe('仅剩down1');
  expect(told(8, limit, 10, true)).toBe('');
});
