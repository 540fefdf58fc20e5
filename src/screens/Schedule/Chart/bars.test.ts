/*
 * Checks the chart's columns, bars, status texts and filter against a calendar that stands still.
 * One axis, with 20 May 2024 handed in as today, serves the status and bar tests, so their results
 * do not depend on the day of the run. Matters are written as bare days of May: planned start,
 * planned finish, actual start, actual finish. The tests that go through both scales build axes of
 * their own.
 */
import dayjs from 'dayjs';
import { barOf, placeText, statusOf } from './bars';
import { filterScheduleNodes } from './scheduleFilter';
import { getIndex, type Scale, TimeAxis } from './TimeAxis';

const day = (text: string) => dayjs(text);
const today = day('2024-05-20');
const axis = new TimeAxis(1, day('2024-04-25T10:00:00'), day('2024-06-10'), 0, today);
const may = (date?: number) => (date ? day(`2024-05-${String(date).padStart(2, '0')}`).valueOf() : null);
const matter = (start?: number, finish?: number, begun?: number, done?: number) => ({
  startDate: may(start),
  finishDate: may(finish),
  actualStartDate: may(begun),
  actualFinishDate: may(done),
});
const RED = '#FF1515';

// On scale 2 a month has three columns, and counting starts with the month of the first date: 25
// December to 5 January is 3, not 1. The 31st stays in the third column.
test.each([
  ['2024-12-25', '2025-01-05', 1, 11],
  ['2024-12-25', '2025-01-05', 2, 3],
  ['2024-01-01', '2024-02-15', 2, 4],
  ['2024-03-01', '2024-03-10', 2, 0],
  ['2024-03-01', '2024-03-20', 2, 1],
  ['2024-03-01', '2024-03-31', 2, 2],
  ['2024-03-05', '2024-03-04', 1, -1],
] as const)('from %s to %s there are, on scale %i, %i columns', (from, to, scale, columns) => {
  expect(getIndex(day(to), scale, day(from))).toBe(columns);
});

test.each([1, 2] as Scale[])('on scale %i a column is found again by its date, and the months head theirs', (scale) => {
  const chart = new TimeAxis(scale, day('2024-11-25T23:59:00'), day('2025-02-03T08:00:00'));
  for (let index = 0; index < chart.count; index++) expect(chart.indexOf(chart.dateAt(index))).toBe(index);
  expect(chart.months.map(({ label }) => label)).toEqual(['2024年11月', '2024年12月', '2025年01月', '2025年02月']);
  // Scale 1 starts on 25 November itself, so December comes after 6 columns; scale 2 starts with
  // the whole month.
  expect(chart.months.map(({ from }) => from)).toEqual(scale === 1 ? [0, 6, 37, 68] : [0, 3, 6, 9]);
});

// Today is the 20th: a start on the 16th gives 20 - 16 = 4 days. A start or finish that falls on
// today is not late yet.
test.each([
  ['not due', matter(25, 28), undefined, undefined],
  ['to begin today', matter(20, 28), undefined, undefined],
  ['not begun four days after its start', matter(16, 28), '已延期开始4天', RED],
  ['under way', matter(18, 22, 18), '施工中', '#121212'],
  ['to end today', matter(18, 20, 18), '施工中', '#121212'],
  ['begun a day late', matter(18, 22, 19), '延期开始1天', RED],
  ['two days over', matter(10, 18, 10), '延期2天', RED],
  ['done on its last day', matter(1, 8, 1, 8), '正常完成', '#121212'],
  ['done three days late', matter(1, 8, 1, 11), '延期3天完成', '#121212'],
  ['done early', matter(1, 8, 1, 6), '提前完成', '#121212'],
  ['without planned days', matter(undefined, undefined, 18), '施工中', '#121212'],
])('a matter %s reads %s', (_, record, text, outside) => {
  expect(statusOf(record, axis)?.text).toBe(text);
  expect(statusOf(record, axis)?.outside).toBe(outside);
});

test.each([
  [matter(10, 13, 11, 15), '-p rrr oo'],
  [matter(10, 13, 9, 11), 'rrr pp -'],
  [matter(18, 22, 18), '-------- -rrr pp'],
  [matter(10, 13), '-pppp-'],
])('the bar of %j is %s from the 9th on', (record, drawn) => {
  const wanted = drawn.replaceAll(' ', '');
  const first = axis.indexOf(day('2024-05-09'));
  // A column is written as the first letter of its part, or a dash. The third matter has no actual
  // finish and so runs up to today: r from the 18th to the 20th, then p.
  const parts = [...wanted].map((_, at) => barOf(record, axis)?.partAt(first + at)?.[0] ?? '-');
  expect(parts.join('')).toBe(wanted);
});

test('a text moves by ranges that rise, whatever its bar', () => {
  for (const scale of [1, 2] as Scale[]) {
    const chart = new TimeAxis(scale, day('2024-04-25'), day('2024-06-10'), 0, today);
    for (const start of [1, 10, 19])
      for (const length of [0, 1, 4, 12])
        for (const begun of [undefined, start, start + 1, start + 6])
          for (const done of [undefined, begun, begun && begun + 6]) {
            // The latest days reached here are 19 + 12 and 25 + 6, both 31, which May still has.
            const record = matter(start, start + length, begun, done);
            const status = statusOf(record, chart);
            if (!status) continue;
            const { inputRange, outputRange } = placeText(record, status, chart, 390).left;
            expect(inputRange).toHaveLength(outputRange.length);
            expect(inputRange.every((at, i) => !i || at > inputRange[i - 1])).toBe(true);
          }
  }
});

test.each([
  ['', [0, 1, 2, 3, 4]],
  ['1', [1, 3]],
  ['2', [0]],
  ['3', [2, 3]],
])('the filter "%s" lets the matters %j pass', (filter, expected) => {
  // By id: not begun, done late, under way, overdue, done on time.
  const matters = [matter(16, 28), matter(1, 8, 1, 9), matter(18, 20, 18), matter(10, 18, 10), matter(1, 8, 1, 8)].map(
    (one, id) => ({ ...one, id: String(id) }),
  );
  const nodes = [{ name: '空节点', mattersBOS: null }, { mattersBOS: matters }];
  const { list } = filterScheduleNodes(nodes, filter, today);
  expect(list.flatMap(({ data }) => data.map(({ id }) => Number(id)))).toEqual(expected);
  // With a filter the node without matters goes, and the other one is numbered anew from 0.
  expect(list.map(({ index, totalLength }) => [index, totalLength])).toEqual(
    filter
      ? [[0, 1]]
      : [
          [0, 2],
          [1, 2],
        ],
  );
});
