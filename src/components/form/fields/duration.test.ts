import { getDuration } from './duration';

const days = { hiddenHour: true };
const halves = { unitType: 1 };

test.each([
  ['2024-05-10', '2024-05-10', days, 1],
  ['2024-02-28', '2024-03-01', days, 3],
  ['2024-05-10', '2024-05-09', days, undefined],
  ['2024-05-10 上午', '2024-05-10 上午', halves, 0.5],
  ['2024-05-10 下午', '2024-05-12 上午', halves, 2],
  ['2024-05-10 下午', '2024-05-10 上午', halves, undefined],
  ['2024-05-10 08:30', '2024-05-10 18:00', {}, 9.5],
  ['2024-05-10 22:00', '2024-05-11 06:20', {}, 8.3],
  ['2024-05-10 08:30', '2024-05-10 08:30', {}, undefined],
])('from %s to %s with %j: %p', (start, end, unit, duration) => {
  expect(getDuration(start, end, unit)).toBe(duration);
});
