import { getDayWindow, getMonthsToLoad } from './dayStrip';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 9) });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['today', '2026-05-20', '2026-04-21', '2026-05-20', ['4月 0', '5月 10']],
  ['20 days ago', '2026-04-30', '2026-04-16', '2026-05-15', ['4月 0', '5月 15']],
  ['a day to come', '2026-08-01', '2026-04-21', '2026-05-20', ['4月 0', '5月 10']],
  ['no day', undefined, '2026-04-21', '2026-05-20', ['4月 0', '5月 10']],
  ['February', '2026-02-14', '2026-01-31', '2026-03-01', ['1月 0', '2月 1', '3月 29']],
])('the window around %s', (_, anchor, first, last, labels) => {
  const { days, months } = getDayWindow(anchor);
  expect([days.length, days[0].dateString, days[29].dateString]).toEqual([30, first, last]);
  expect(months.map(({ label, index }) => `${label} ${index}`)).toEqual(labels);
});

test('days are named, and the present one is 今天', () => {
  expect(
    getDayWindow()
      .days.slice(-2)
      .map((day) => day.weekDay),
  ).toEqual(['周二', '今天']);
});

test('asks for the months around, but neither for those to come nor for loaded ones', () => {
  expect(getMonthsToLoad(['2026-04-21', '2026-05-01'], new Set())).toEqual(['2026-03', '2026-04', '2026-05']);
  expect(getMonthsToLoad(['2026-02-01'], new Set(['2026-02', '2026-01']))).toEqual(['2026-03']);
  expect(getMonthsToLoad(['', 'x'], new Set())).toEqual([]);
});
