import dayjs from 'dayjs';
import { dayHeading } from './dayHeading';

test.each([
  ['2026-01-03', ['今天']],
  ['2026-01-02', ['昨天']],
  ['2025-12-28', ['28', '/12月']],
  ['2025-12-27', ['27', '/12/25年']],
])('on 3 January %s is %j', (day, label) => {
  expect(dayHeading(day, dayjs('2026-01-03 00:05'))).toEqual(label);
});
