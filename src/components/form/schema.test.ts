import { getFormData, getFormKey } from './schema';

const a = { id: 'a' };
const b = { id: 'b', dataKey: 'B' };
const opener = { id: 'g', group: true };
const suite = { id: 's', comType: 'suite' };
const rows = { id: 'r', type: 'cardArray' };
const card = (hasBg: boolean, ...children: object[]) => ({ hasBg, children });

test.each([
  [[a, b, opener, a], false, [card(true, a, b), card(false, opener, a)]],
  [[opener, a], true, [card(true, opener, a)]],
  [[a, suite, rows, b], false, [card(true, a), card(false, suite), card(false, rows), card(false, b)]],
  [[null, a], true, [card(true, a)]],
  [[], true, []],
  [undefined, true, undefined],
])('%j with a last card %p', (items, isLastCard, groups) => {
  expect(getFormData(items as Parameters<typeof getFormData>[0], isLastCard)).toEqual(groups);
});

test('a key joins the names that are there', () => {
  expect(getFormKey(b, 's')).toBe('s.B');
  expect(getFormKey(a)).toBe('a');
  expect(getFormKey({}, 's')).toBe('s');
});
