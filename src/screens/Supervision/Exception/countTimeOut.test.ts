import { countTimeOut } from './countTimeOut';

test('days are counted by the calendar, also just before midnight', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 23, 59, 30) });
  const counts = ['2026-03-10 00:00:00', '2026-03-11', '2026-03-09 23:59:59', '2026-04-09', null, '尽快'].map(
    countTimeOut,
  );
  expect(counts).toEqual([0, 1, -1, 30, undefined, undefined]);
  jest.useRealTimers();
});
