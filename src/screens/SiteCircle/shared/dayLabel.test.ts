import dayjs from 'dayjs';
import { dayLabel, getDate } from './dayLabel';

test.each([
  ['2026-01-03 08:00', '今天', '01-03 08:00'],
  ['2026-01-02 23:59', '昨天', '01-02 23:59'],
  ['2025-12-30 09:00', '12月30日', '12-30 09:00'],
  ['2025-12-20 09:00', '2025年12月20日', '2025-12-20'],
  [undefined, undefined, ''],
])('%s stands under %s and reads %s', (time, heading, label) => {
  const today = dayjs('2026-01-03 12:00');
  expect(dayLabel(time, today)).toBe(heading);
  expect(getDate(time, today)).toBe(label);
});
