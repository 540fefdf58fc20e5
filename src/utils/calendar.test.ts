import {
  addDate,
  addMonth,
  dayValue,
  formatDay,
  formatMonth,
  formatYear,
  getDayData,
  getDaysWithMonth,
  getFormatDate,
  getHourData,
  getMinuteData,
  getMonthData,
  getTimestamp,
  getTimeTextData,
  getWorkData,
  getWorkHourData,
  monthValue,
  type PickerOption,
  yearValue,
} from './calendar';

const labels = (options: PickerOption[]) => options.map((option) => option.label);

test.each([
  ['yyyy-MM-dd', '2026-01-31'],
  ['yyyy年MM月dd日', '2026年01月31日'],
  ['yyyyMM', '202601'],
  ['hh:mm', '20:05'],
])('a date by the pattern %p reads %p', (pattern, text) => {
  expect(getFormatDate('2026-01-31 20:05:09', pattern)).toBe(text);
});

test.each([
  [addDate('2024-02-28', 1), '2024-02-29'],
  [addDate('2024-03-01', -30), '2024-01-31'],
  [addMonth('2024-01-31', 1), '2024年02月'],
  [addMonth('2024年01月', -1), '2023年12月'],
  [addMonth(addMonth(new Date(2024, 11, 31), 1), 0), '2025年01月'],
])('moved dates: %p', (moved, expected) => {
  expect(moved).toBe(expected);
});

test('labels of the date columns turn back into values that join to a date', () => {
  const date = [yearValue(formatYear(2026)), monthValue(formatMonth(1)), dayValue(formatDay(9))];
  expect(date.join('-')).toBe('2026-01-09');
});

test('the day columns hold every day from the first date to the last and no other', () => {
  const years = getDayData('2023-11-29', '2024-02-02');
  const dates = years.flatMap((year) =>
    (year.children ?? []).flatMap((month) =>
      (month.children ?? []).map((day) =>
        [yearValue(year.value), monthValue(month.value), dayValue(day.value)].join('-'),
      ),
    ),
  );
  expect(dates).toHaveLength(2 + 31 + 31 + 2);
  expect([dates[0], dates[2], dates.at(-1)]).toEqual(['2023-11-29', '2023-12-01', '2024-02-02']);
});

test.each([
  [labels(getMonthData(2010, 2028)), 19, '2010年', '2028年'],
  [labels(getMonthData(2010, 2028)[0].children ?? []), 12, '1月', '12月'],
  [labels(getHourData()), 24, '00', '23'],
  [labels(getMinuteData()), 60, '00', '59'],
  [labels(getTimeTextData()[0]), 24, '00时', '23时'],
  [labels(getTimeTextData()[1]), 60, '00分', '59分'],
  [labels(getWorkHourData(0.5, 24)), 48, '0.5小时', '24小时'],
  [labels(getWorkHourData(0, 24, 1)), 25, '0小时', '24小时'],
  [labels(getWorkData(0, 3)), 7, '0工', '3工'],
  [getDaysWithMonth(2).map(String), 29, '1', '29'],
  [getDaysWithMonth(4).map(String), 30, '1', '30'],
  [getDaysWithMonth(12).map(String), 31, '1', '31'],
])('picker column %# begins, ends and counts as it should', (column, length, first, last) => {
  expect([column.length, column[0], column.at(-1)]).toEqual([length, first, last]);
});

test("the service's date and time is read as local time", () => {
  expect(getTimestamp('2026-01-31 08:30:00')).toBe(new Date(2026, 0, 31, 8, 30).getTime());
});
