/*
 * Pins down the two pure layout helpers with worked numbers, calling them directly without
 * rendering anything.
 */
import { cardAt } from './anchors';
import { scaleBars } from './axis';

// With the 60 that is added, offset 139 gives a line at 199, short of 200, while 140 gives exactly
// 200, which counts as passed.
test.each([
  ['before the second has reached the strip', 139, [100, 200, 400], 0],
  ['as its top passes the strip', 140, [100, 200, 400], 1],
  ['at the end', 900, [100, 200, 400], 2],
  ['where the next has no place yet', 900, [100, undefined, 400], 0],
])('the card in view %s', (_, offset, tops, index) => {
  expect(cardAt(offset, tops)).toBe(index);
});

const bar = (...values: (number | null)[]) => ({
  title: '',
  children: values.map((value) => ({ value, label: '', color: '' })),
});

// For 25 the top is 9 × 3 = 27, and 25 / 27 of 154 rounds up to 143.
test.each([
  [
    'nothing',
    [bar(0, 0), bar(null, 0)],
    [3, 2, 1, 0],
    [
      [4, 4],
      [4, 4],
    ],
  ],
  ['little', [bar(25)], [27, 18, 9, 0], [[143]]],
  [
    'a whole number of steps',
    [bar(600, 0), bar(100, 100)],
    [600, 400, 200, 0],
    [
      [150, 4],
      [26, 26],
    ],
  ],
  ['much', [bar(4000)], [6000, 4000, 2000, 0], [[103]]],
])('the axis for %s', (_, list, labels, heights) => {
  expect(scaleBars(list, 3)).toEqual({ labels, heights });
});
