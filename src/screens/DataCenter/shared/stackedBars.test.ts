import { placeParts } from './stackedBars';

const bar = (...values: (number | string | null)[]) => ({ children: values.map((value) => ({ value })) });

test.each([
  [
    'are scaled to the largest bar',
    [bar(60, '40'), bar(30, 20)],
    [
      [191, 128],
      [96, 64],
    ],
  ],
  ['of nothing still show', [bar(0, 0)], [[4, 4]]],
  ['stay between the smallest and the largest height', [bar(9999, 1)], [[314, 4]]],
  ['without a number are left out', [bar(null, 5), bar('', 'x')], [[314], []]],
])('parts %s', (_, list, heights) => {
  expect(placeParts(list).map((parts) => parts.map(({ height }) => height))).toEqual(heights);
});

test('a line goes around to a callout that is near, and into the side of any other', () => {
  const [[upper, lower]] = placeParts([bar(90, 10)]);
  expect(lower.elbow).toEqual([
    [0, 18],
    [90, 18],
    [90, 98 / 3],
  ]);
  expect(upper.elbow[2]).toEqual([44, expect.closeTo(230.33)]);
});
