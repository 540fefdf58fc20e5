/*
 * Checks the lengths with 20 as the least: at width 60, 0 and 100 become 20 and 120, are halved to
 * 10 and 60, and the 10 is lifted back to 20.
 */
import { barLengths } from './barLengths';

test.each([
  ['those that fit keep their length', [0, 30], 200, [20, 50]],
  ['those that do not are scaled together, the smallest still shows', [0, 100], 60, [20, 60]],
  ['larger ones of a later answer fit as well', [0, 1_000_000], 60, [20, 60]],
  ['missing and negative values count as none', [null, undefined, -5], 60, [20, 20, 20]],
  ['none', [], 60, []],
])('bars: %s', (_, values, width, lengths) => {
  expect(barLengths(values, width)).toEqual(lengths);
});
