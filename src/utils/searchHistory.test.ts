import { addSearchTerm, searchTerms } from './searchHistory';

test.each([
  ['', '钢筋', '钢筋'],
  ['b-a', 'a', 'a-b'],
  ['a', 'c-d', 'c-d-a'],
  ['a', '-', 'a'],
])('the history "%s" with "%s" searched becomes "%s"', (history, text, expected) => {
  expect(addSearchTerm(history, text)).toBe(expected);
});

test('an empty history has no terms', () => {
  expect(searchTerms('')).toEqual([]);
});
