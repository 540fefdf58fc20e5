import { formatNumber, formatThousandNumber } from './number';

test.each<[unknown, string | undefined, string | undefined, string]>([
  [12345.5, undefined, undefined, '12,345.50'],
  ['1,234.5', undefined, undefined, '1,234.50'],
  [1.005, undefined, undefined, '1.01'],
  [-0.001, undefined, undefined, '0.00'],
  [-1234567, undefined, undefined, '-1,234,567.00'],
  [0, undefined, '/', '0.00'],
  [Number.NaN, undefined, '/', '/'],
  [Number.NaN, undefined, undefined, ''],
  [null, undefined, '/', '/'],
  ['', undefined, undefined, ''],
  ['面议', undefined, undefined, '面议'],
  [3, '0,0.[0000]', undefined, '3'],
  [1.5, '0,0.[0000]', undefined, '1.5'],
  [1234.123456, '0,0.[0000]', undefined, '1,234.1235'],
  [1234.5, '0,0.00[0000]', undefined, '1,234.50'],
  [1234.5678, '0,0.00[0000]', undefined, '1,234.5678'],
  [1234.5, '0,00', undefined, '1,235'],
  [1234.5, '$0,0.00', undefined, '¥1,234.50'],
  [7.5, '00.00', undefined, '07.50'],
])('%p by the pattern %p, else %p, reads %p', (value, pattern, fallback, text) => {
  expect(formatNumber(value, pattern, fallback)).toBe(text);
});

test.each([
  [123456, '12.35'],
  [0, '0.00'],
  [123456789012, '12,345,678.90'],
])('%p in ten thousands reads %p', (value, text) => {
  expect(formatThousandNumber(value)).toBe(text);
});

test.each([
  ['0,0%', '46%'],
  ['0.00%', '45.67%'],
])('%s writes hundredths', (pattern, text) => {
  expect(formatNumber(0.4567, pattern)).toBe(text);
});
