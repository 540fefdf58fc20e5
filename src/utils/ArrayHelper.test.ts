import { groupBy } from './ArrayHelper';

test('groups keep the order of their first rows, also for keys that are numbers or missing', () => {
  const rows = [{ floor: 12 }, { floor: 3 }, { floor: null }, { floor: 12 }];
  expect(groupBy(rows, 'floor').map(({ key, data }) => [key, data.length])).toEqual([
    [12, 2],
    [3, 1],
    [null, 1],
  ]);
  expect(groupBy(null, () => 1)).toEqual([]);
});
