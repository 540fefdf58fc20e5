import { typedQuantity } from './quantity';

test.each([
  ['', '1', ''],
  ['12.5', '12.', '12.5'],
  ['05', '5', '5'],
  ['0.5', '', '0.5'],
  ['0.55', '0.5', '0.55'],
  ['.5', '0.5', '0.5'],
  // Deleted key by key.
  ['0.0', '0.05', '0.0'],
  ['0.', '0.5', '0.'],
  ['0', '0.', '0'],
  // Typed, or what is left of another figure.
  ['0', '', ''],
  ['0', '10', '10'],
  ['00', '100', '100'],
  ['.', '', ''],
  ['1.2.', '1.2', '1.2'],
  ['-5', '7', '7'],
  ['1,200', '1', '1'],
  ['1e3', '1', '1'],
])('%j typed over %j gives %j', (text, before, result) => {
  expect(typedQuantity(text, before)).toBe(result);
});
