import { dateLabels, getDayData, getHourData, labelsDate } from './calendar';
import { alignWheels } from './wheel';

test.each([
  ['stands at its date', '2024-05-10', '2024-05-10'],
  ['31 January turned to February stands at its last day', '2024-02-31', '2024-02-29'],
  ['the last day of February follows the year', '2023-02-29', '2023-02-28'],
  ['before the first day offered', '2021-01-01', '2022-03-05'],
  ['after the last day offered', '2025-12-31', '2024-06-20'],
  ['without a value at the first rows', '', '2022-03-05'],
])('%s', (_, date, standsAt) => {
  const days = getDayData('2022-03-05', '2024-06-20');
  expect(labelsDate(alignWheels(days, date ? dateLabels(date) : []).picked)).toBe(standsAt);
});

test('columns of their own do not depend on each other, and an empty one stands nowhere', () => {
  const { columns, picked } = alignWheels([getHourData(), []], ['13', '30']);
  expect(columns.map((column) => column.length)).toEqual([24, 0]);
  expect(picked).toEqual(['13', '']);
  expect(alignWheels([], ['甲']).picked).toEqual(['']);
});
