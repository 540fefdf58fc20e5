import { totalOf, toUpdateList, withChange } from './changes';

const day = '2026-03-05';

test('a change carries both kinds of hours', () => {
  const first = withChange({}, day, 'overtimeWorkload', 1.5);
  expect(first).toEqual({ [day]: { date: day, normalWorkload: 0, overtimeWorkload: 1.5 } });
  expect(withChange(first, day, 'normalWorkload', 8)[day]).toMatchObject({ normalWorkload: 8, overtimeWorkload: 1.5 });
  expect(withChange(first, day, 'overtimeWorkload', 1.5)).toBe(first);
});

test('of a single worker the hours that were not picked stay as recorded', () => {
  const recorded = { date: day, normalWorkload: '8', overtimeWorkload: null };
  expect(withChange({}, day, 'overtimeWorkload', 2, recorded)[day]).toMatchObject({
    normalWorkload: 8,
    overtimeWorkload: 2,
  });
});

test('totals are exact, and hours travel as texts', () => {
  expect(totalOf({ normalWorkload: 0.1, overtimeWorkload: 0.2 })).toBe(0.3);
  expect(totalOf({ normalWorkload: '7.333', overtimeWorkload: null })).toBe(7.33);
  const changes = withChange({}, day, 'normalWorkload', 0.5);
  expect(toUpdateList(changes, (date) => date.replaceAll('-', ''))).toEqual([
    { date: '20260305', normalWorkload: '0.5', overtimeWorkload: '0' },
  ]);
});
