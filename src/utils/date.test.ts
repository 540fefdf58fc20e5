import dayjs from 'dayjs';
import { formatDate, formatSpecialDate, getWeekDay } from './date';

test.each<[Parameters<typeof formatDate>[0], string | undefined, unknown]>([
  ['2026-01-31 08:05:00', undefined, '2026-01-31'],
  ['2026-01-31 08:05:00', 'YYYY年MM月DD日 HH:mm', '2026年01月31日 08:05'],
  [new Date(2026, 0, 31, 8, 5).getTime(), 'MM-DD HH:mm:ss', '01-31 08:05:00'],
  [undefined, undefined, undefined],
  ['', undefined, ''],
  [0, undefined, 0],
  ['待定', undefined, '待定'],
])('%p by the pattern %p reads %p', (value, pattern, text) => {
  expect(formatDate(value, pattern)).toBe(text);
});

test('the day of the week is named in Chinese', () => {
  expect(getWeekDay('2024-05-20')).toBe('星期一');
});

test.each([
  ['2024-03-01 00:10', '00:10'],
  ['2024-02-29 23:50', '昨天'],
  ['2024-02-28 00:00', '前天'],
  ['2024-02-27 12:00', '02-27'],
])('on 1 March %p reads %p', (value, text) => {
  jest.useFakeTimers({ now: dayjs('2024-03-01 08:00').toDate() });
  expect(formatSpecialDate(value)).toBe(text);
  jest.useRealTimers();
});
