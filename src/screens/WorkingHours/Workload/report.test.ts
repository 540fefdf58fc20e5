/*
 * Checks that a report's table keeps one column for each worker even where names repeat, and which
 * days a report may end on.
 */
import { faultOfReportEnd, reportTable } from './report';

test('two workers of one name keep their own hours, and a day of two years both of them', () => {
  const { names, rows } = reportTable({
    workerVOS: [
      { name: '王伟', dateVOS: [{ date: '2026-03-01', workload: 8 }] },
      {
        name: '王伟',
        dateVOS: [
          { date: '2026-03-01', workload: '缺勤' },
          { date: '2026-03-02', workload: 4.5 },
          { date: '2025-03-01', workload: 6 },
        ],
      },
      { name: null, dateVOS: null },
    ],
  });
  expect(names).toEqual(['王伟', '王伟', '-']);
  // Rows stand in the order in which their days are first met, worker by worker, and not by the
  // calendar: 2025 comes last here.
  expect(rows).toEqual([
    { date: '2026-03-01', day: '03-01', cells: [8, '缺勤', undefined] },
    { date: '2026-03-02', day: '03-02', cells: [undefined, 4.5, undefined] },
    { date: '2025-03-01', day: '03-01', cells: [undefined, 6, undefined] },
  ]);
});

// The start day itself fails, as the end must lie after it, while the latest day still passes.
test.each([
  ['2026-12-10', '结束时间不能小于或等于开始时间'],
  ['2026-12-11', undefined],
  ['2026-12-16', undefined],
  ['2026-12-17', '结束时间不能大于2026-12-16'],
])('a report from the 10th may end on %s: %s', (end, fault) => {
  expect(faultOfReportEnd(end, '2026-12-10', '2026-12-16')).toBe(fault);
});
