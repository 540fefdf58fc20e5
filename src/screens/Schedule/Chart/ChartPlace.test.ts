import dayjs from 'dayjs';
import { ChartPlace } from './ChartPlace';
import { COLUMN_WIDTH, type Scale, TimeAxis } from './TimeAxis';

const axis = (scale: Scale, from: string) => new TimeAxis(scale, dayjs(from), dayjs('2024-12-31'));

test('a chart stands at the same date whatever its first column, and at the next visit to the same project', async () => {
  const place = await ChartPlace.recall('p1');
  const first = axis(1, '2024-05-01');
  expect(place.offsetOn(first)).toBe((first.todayIndex - 2) * COLUMN_WIDTH);

  place.follow(3 * COLUMN_WIDTH, first);
  expect(place.offsetOn(first)).toBe((first.todayIndex - 2) * COLUMN_WIDTH);
  place.settle(first);
  place.follow(14.5 * COLUMN_WIDTH, first);
  expect(place.offsetOn(first)).toBe(14.5 * COLUMN_WIDTH);
  expect(place.offsetOn(axis(1, '2024-04-29'))).toBe(16.5 * COLUMN_WIDTH);
  expect(place.offsetOn(axis(2, '2024-04-29'))).toBe(4 * COLUMN_WIDTH);

  // A shorter chart can't stand there, and moves back.
  const shorter = axis(1, '2024-05-20');
  place.follow(0, shorter);
  expect(place.offsetOn(first)).toBe(14.5 * COLUMN_WIDTH);

  await new Promise((resolve) => setTimeout(resolve, 400));
  expect((await ChartPlace.recall('p1')).offsetOn(first)).toBe(14 * COLUMN_WIDTH);
  expect((await ChartPlace.recall('p2')).offsetOn(first)).toBe((first.todayIndex - 2) * COLUMN_WIDTH);
});
